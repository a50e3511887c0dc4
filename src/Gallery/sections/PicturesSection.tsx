/*
 * Draws the logo, every known coin and every glyph, each picture with its name below it. Both
 * grids are built from the app's own tables, so a new ticker or glyph appears without a change
 * here. The colours follow the dark mode setting in the store.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CoinCircle } from '@/components/coins/CoinIcon';
import { knownTickers } from '@/components/coins/cryptoCurrencyHelpers';
import { Logo } from '@/components/entry/Logo';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { glyphCodes } from '@/components/icons/glyphCodes';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useIsDarkMode } from '@/store/hooks';

import { Sample } from '../Sample';

/**
 * Object.keys is typed as plain strings, so the glyph names are cast back to IconName. That holds
 * as long as the keys of glyphCodes are exactly the icon names.
 */
export function PicturesSection() {
  const isDark = useIsDarkMode();
  // Shared by both grids. In light mode the second entry is false, which React Native skips; in
  // dark mode it comes later and so overrides the colour.
  const caption = [styles.caption, isDark && darkModeStyles.secondaryTextColor];

  return (
    <>
      <Sample title="Logo">
        <Logo isOnLight={!isDark} />
      </Sample>
      <Sample title="Coins">
        <View style={styles.grid}>
          {knownTickers.map((ticker) => (
            <View key={ticker} style={styles.cell}>
              <CoinCircle ticker={ticker} />
              <Text style={caption}>{ticker}</Text>
            </View>
          ))}
        </View>
      </Sample>
      <Sample title="Glyphs">
        <View style={styles.grid}>
          {(Object.keys(glyphCodes) as IconName[]).map((name) => (
            <View key={name} style={styles.cell}>
              <AppIcon name={name} style={[styles.glyph, isDark && darkModeStyles.iconMainColor]} />
              <Text numberOfLines={1} style={caption}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
}

/**
 * Cells of 20% put five in a row. Only rowGap is set, because a gap between columns would push the
 * fifth cell onto the next line. The caption's maxWidth keeps a long glyph name within its cell,
 * where it is cut to one line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '20%', alignItems: 'center', gap: 4 },
  glyph: { fontSize: 26, color: Colors.TEXT_COLOR },
  caption: { ...Font.fieldFont, fontSize: 10, maxWidth: '100%' },
});
