import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { isSwitchedOn } from '../../rules/offerLife';
import type { P2POffer } from '../../state/offerRecords';

export type StatusActionsProps = {
  offer: P2POffer;
  isBusy: boolean;
  onOpenStatusModal: () => void;
  onActivateOffer: () => void;
  onCancelOffer: () => void;
};

export function StatusActions({ offer, isBusy, ...handlers }: StatusActionsProps) {
  const t = useTranslate();

  const cell = (title: string, color: string, onPress: () => void) => (
    <Touchable
      adjoins
      // "Stop" comes up in the place of "Activate", and takes no tap that was meant for it.
      key={title}
      disabled={isBusy}
      onPress={() => onPress()}
      style={[styles.cell, isBusy && styles.busy]}
    >
      <Card style={styles.card}>
        <Text style={[styles.title, { color }]}>{title}</Text>
      </Card>
    </Touchable>
  );

  return (
    <View style={styles.row}>
      {isSwitchedOn(offer)
        ? cell(t('muOfferDetail.stop'), '#FF9913', handlers.onOpenStatusModal)
        : cell(t('muOfferDetail.activate'), '#03A7E7', handlers.onActivateOffer)}
      {cell(t('muOfferDetail.cancel'), '#FE3131', handlers.onCancelOffer)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: width(8) },
  cell: { flex: 1 },
  busy: { opacity: 0.5 },
  card: { alignItems: 'center', justifyContent: 'center', minHeight: Math.max(44, height(73)), padding: width(8) },
  title: { fontFamily: fontFamily.Roboto500, fontSize: sp(16) },
});
