import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SplitButton } from '@/components/buttons/SplitButton';
import { Colors } from '@/components/theme/Colors';
import { useTranslate } from '@/core/localeService';

import type { DealStep } from './rules/dealPlan';

const TITLES = {
  agree: 'dealDetail.toHaveDeal',
  reportPayment: 'dealDetail.reportPayment',
  release: 'dealDetail.confirmReceiptPayment',
  cancel: 'dealDetail.cancelDeal',
} as const;

type Props = {
  steps: readonly DealStep[];
  isBarred: (step: DealStep) => boolean;
  onPress: (step: DealStep) => void;
};

const buttonsOf = (steps: readonly DealStep[]) => steps.filter((step) => step !== 'appeal');

export const hasButtons = (steps: readonly DealStep[]) => buttonsOf(steps).length > 0;

/** The buttons of the steps on offer. The appeal has a card of its own. */
export function DealFooter({ steps, isBarred, onPress }: Props) {
  const t = useTranslate();
  const [first, second] = buttonsOf(steps);
  if (!first) return null;

  const buttonOf = (step: keyof typeof TITLES) => ({
    title: t(TITLES[step]),
    disabled: isBarred(step),
    onPress: () => onPress(step),
  });

  if (first === 'cancel') {
    return <Button {...buttonOf(first)} style={styles.cancel} styleText={!isBarred(first) && styles.cancelTitle} />;
  }
  return <SplitButton primary={buttonOf(first)} secondary={second && buttonOf(second)} style={styles.pair} />;
}

const styles = StyleSheet.create({
  pair: { marginHorizontal: 0 },
  cancel: { borderColor: Colors.ERROR },
  cancelTitle: { color: Colors.ERROR },
});
