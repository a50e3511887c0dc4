import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TextButton } from '@/components/buttons/TextButton';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

type Draw<Filters> = (draft: Filters, change: (changes: Partial<Filters>) => void) => ReactNode;

type Props<Filters> = {
  isOpen: boolean;
  closeModal: () => void;
  title: string;
  /** The list's own record, which each opening starts from. */
  filters: Filters;
  /** What "Reset" lays over the working copy. */
  cleared: Partial<Filters>;
  onApply: (filters: Filters) => void;
  /** With it "Reset" also closes the sheet and hands over the cleared record. */
  onReset?: (filters: Filters) => void;
  /** Stands at the left of "Reset". */
  besideReset?: Draw<Filters>;
  /** The fields. */
  children: Draw<Filters>;
};

/** The sheet in which a list's filter is edited. It works on a copy, which only "Apply" hands back. */
export function FilterSheet<Filters extends object>(props: Props<Filters>) {
  const { isOpen, closeModal, filters, cleared, onApply, onReset } = props;
  const t = useTranslate();
  const [draft, setDraft] = useState(filters);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setDraft(filters);
  }

  const change = (changes: Partial<Filters>) => setDraft((held) => ({ ...held, ...changes }));
  const apply = () => {
    closeModal();
    onApply(draft);
  };
  const reset = () => {
    if (!onReset) return change(cleared);
    closeModal();
    onReset({ ...draft, ...cleared });
  };

  return (
    <BottomSheetModal
      isOpen={isOpen}
      closeModal={closeModal}
      title={props.title}
      modalBodyStyle={styles.body}
      footer={<Button title={t('tradingOffers.apply')} onPress={apply} />}
    >
      {props.children(draft, change)}
      <View style={styles.resetRow}>
        <View>{props.besideReset?.(draft, change)}</View>
        <TextButton title={t('tradingOffers.reset')} onPress={reset} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: height(16), paddingBottom: height(20) },
  resetRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: width(16),
    marginTop: height(4),
  },
});
