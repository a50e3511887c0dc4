import { useTranslate } from '@/core/localeService';

import { PanelContentWaiting } from './PanelContentWaiting';

type Props = {
  /** The service's own words, in place of the general ones. */
  reason?: string;
  onRetry?: () => void;
  /** The retry is under way. */
  isLoading?: boolean;
  darkMode?: boolean;
};

/** Stands in place of data that could not be loaded. */
export function ErrorPanel({ reason, onRetry, isLoading, darkMode }: Props) {
  const t = useTranslate();
  return (
    <PanelContentWaiting
      isIcon
      title={reason ?? t('apiService.serverError')}
      subTitle={reason ? undefined : t('noInternet.tryAgainLater')}
      buttonTitle={t('noInternet.toRetry')}
      onPress={onRetry}
      isLoading={isLoading}
      disabled={isLoading}
      darkMode={darkMode}
    />
  );
}
