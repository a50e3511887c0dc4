/*
 * Joins an icon button to a bubble and owns the one state between them, whether the bubble is
 * open. A press on the button sets it and the bubble's `onClose` clears it. Props not used here
 * pass on to the bubble; `isDarkMode` goes to the button as well, so that both keep the same look.
 */
import { useState } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { IconButton } from '../buttons/IconButton';
import type { IconName } from '../icons/AppIcon';
import { TooltipBubble, type BubbleProps } from './TooltipBubble';

type Props = BubbleProps & {
  disabled?: boolean;
  iconName?: IconName;
  styleIcon?: StyleProp<TextStyle>;
};

/** A small glyph that opens an explanation. */
export function Tooltip({ disabled, iconName = 'info_app', styleIcon, ...bubble }: Props) {
  const t = useTranslate();
  const [isOpen, setOpen] = useState(false);

  // As the bubble's child, the button is also what the bubble measures and points at.
  return (
    <TooltipBubble {...bubble} visible={isOpen} onClose={() => setOpen(false)}>
      <IconButton
        iconName={iconName}
        label={t('added.moreInfo')}
        disabled={disabled}
        darkMode={bubble.isDarkMode}
        onPress={() => setOpen(true)}
        iconStyle={[styles.glyph, styleIcon]}
      />
    </TooltipBubble>
  );
}

const styles = StyleSheet.create({
  glyph: { fontSize: sp(16) },
});
