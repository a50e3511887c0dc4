import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View, type ViewStyle } from 'react-native';

import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useInsets } from '@/components/windows/useInsets';
import { useTranslate } from '@/core/localeService';

import { ExchangeGraph, type ExchangeGraphProps } from './ExchangeGraph';

type Props = Omit<ExchangeGraphProps, 'isModalOpen'> & { visible: boolean };

// The frame is turned, not the chart inside it, which would misread where a finger is.
const landscapeIn = ({ width, height }: LayoutRectangle): ViewStyle =>
  width >= height
    ? { width, height }
    : {
        width: height,
        height: width,
        left: (width - height) / 2,
        top: (height - width) / 2,
        transform: [{ rotate: '90deg' }],
      };

/** A second price chart, lying along the whole screen. */
export function ExchangeGraphModal({ visible, ...graph }: Props) {
  const t = useTranslate();
  const { top, bottom } = useInsets();
  const [room, setRoom] = useState<LayoutRectangle>();

  return (
    <FullScreenModal visible={visible} label={t('added.fullScreen')} onBack={() => graph.setModalOpen(false)}>
      <View
        style={[styles.room, { marginTop: top, marginBottom: bottom }]}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      >
        {room && (
          <View style={[styles.frame, landscapeIn(room)]}>
            <ExchangeGraph {...graph} isModalOpen />
          </View>
        )}
      </View>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  frame: { position: 'absolute' },
});
