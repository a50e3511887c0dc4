import { StyleSheet } from 'react-native';

import { SplitButton } from '@/components/buttons/SplitButton';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { WarningBox } from '@/components/warnings/WarningBox';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

type Props = {
  isChange: boolean;
  isStopped: boolean | undefined;
  canSend: boolean;
  isLoading: boolean;
  isLoadingCreateTemplate: boolean;
  isTradingAvailable: boolean;
  createOffer: () => void;
  vCreateTemplate: () => void;
};

export function Footer({ isChange, canSend, isLoading, isLoadingCreateTemplate, ...props }: Props) {
  const t = useTranslate();
  if (!props.isTradingAvailable) return <TradingNotAvailableWarning />;

  const send = {
    title: t(isChange ? 'createOffer.change' : 'createOffer.create'),
    onPress: props.createOffer,
    disabled: !canSend || isLoading,
    isLoading,
  };
  const saveTemplate = {
    title: t('createOffer.saveTemplate'),
    onPress: props.vCreateTemplate,
    disabled: isLoadingCreateTemplate,
    isLoading: isLoadingCreateTemplate,
  };
  return (
    <>
      {props.isStopped && <WarningBox warningText={t('added.changeRestartsOffer')} />}
      <SplitButton primary={send} secondary={isChange ? undefined : saveTemplate} style={styles.buttons} />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { marginHorizontal: 0, marginTop: width(8) },
});
