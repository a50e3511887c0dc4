import { useTranslate } from '@/core/localeService';

import { PanelContentWaiting } from './PanelContentWaiting';

type Props = {
  onRetry?: () => void;
  /** The retry is under way. */
  isLoading?: boolean;
  darkMode?: boolean;
};

/** Stands in place of data that could not be loaded. */
export function ErrorPanel({ onRetry, isLoading, darkMode }: Props) {
  const t = useTranslate();
  return (
    <PanelContentWaiting
      isIcon
      title={t('apiService.serverError')}
      subTitle={t('noInternet.tryAgainLater')}
      buttonTitle={t('noInternet.toRetry')}
      onPress={onRetry}
      isLoading={isLoading}
      disabled={isLoading}
      darkMode={darkMode}
    />
  );
}
