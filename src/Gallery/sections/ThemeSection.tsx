/*
 * Shows the app's typefaces and colour palettes as they are defined in code. The palettes are
 * walked entry by entry, so a new colour appears by itself, while a new face has to be added to
 * the list by hand.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkMode, fontFamily, lightMode } from '@/core/config';

import { Sample } from '../Sample';
import { SampleText } from '../SampleText';

/**
 * The const assertion keeps the literal names, so each is checked as a key of fontFamily.
 */
const faces = [
  'Roboto',
  'RobotoItalic',
  'Roboto500',
  'Roboto700',
  'Roboto900',
  'Inter',
  'Inter500',
  'Inter600',
  'Inter700',
  'Montserrat500',
  'Montserrat600',
  'Montserrat700',
] as const;

/**
 * The sample line mixes Latin, Cyrillic, an accented letter, Chinese and the rouble sign, which
 * shows where a face has to fall back on another font.
 */
export function ThemeSection() {
  return (
    <>
      <Sample title="Faces">
        {faces.map((face) => (
          <SampleText key={face} style={{ fontFamily: fontFamily[face] }}>
            {face} · Кошелёк · Año · 錢包 · 1,234.5 ₽
          </SampleText>
        ))}
      </Sample>
      {Object.entries({ Colors, lightMode, darkMode }).map(([title, palette]) => (
        <Sample key={title} title={title}>
          {Object.entries<string>(palette).map(([name, backgroundColor]) => (
            <View key={name} style={styles.row}>
              <View style={[styles.swatch, { backgroundColor }]} />
              <SampleText>{name}</SampleText>
            </View>
          ))}
        </Sample>
      ))}
    </>
  );
}

/**
 * The border keeps a swatch visible when its colour equals the background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  swatch: { width: 24, height: 24, borderRadius: 6, borderWidth: 1, borderColor: Colors.ICON_COLOR },
});
