import { StyleSheet, View } from 'react-native';

import { Logo } from '@/components/entry/Logo';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BulletPoint } from '@/components/typography/BulletPoint';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { device } from '@/platform/device';
import { useIsDarkMode } from '@/store/hooks';

import { menuStyles } from '../components/Menu';

// The catalogs have no fourth.
const features = [
  'One',
  'Two',
  'Three',
  'Five',
  'Six',
  'Seven',
  'Eight',
  'Nine',
  'Ten',
  'Eleven',
  'Twelve',
  'Thirteen',
  'Fourteen',
] as const;

export const AboutAppScreen = () => <AboutApp />;

function AboutApp() {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('aboutApp.aboutApp')} />
      <ScrollArea contentContainerStyle={styles.page}>
        <View style={styles.group}>
          <Logo height={width(55)} isOnLight={!isDark} />
          <Caption style={styles.version}>{`${t('aboutApp.applicationVersion')} ${device.appVersion}`}</Caption>
        </View>
        <BodyText style={styles.text}>{t('aboutApp.description')}</BodyText>
        <View style={styles.group}>
          <BodyText style={[styles.text, styles.listTitle]}>{t('aboutApp.aboutAppListTitle')}</BodyText>
          {features.map((number) => (
            <BulletPoint key={number}>{t(`aboutApp.aboutAppList${number}`)}</BulletPoint>
          ))}
        </View>
        <BodyText style={[styles.slogan, isDark && darkModeStyles.blueColor]}>{t('aboutApp.slogan')}</BodyText>
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: width(20), padding: width(24) },
  group: { gap: width(8) },
  version: { fontSize: sp(14), textAlign: 'center' },
  text: { lineHeight: sp(20) },
  listTitle: { fontFamily: fontFamily.Roboto700 },
  slogan: {
    fontFamily: fontFamily.Roboto900,
    fontSize: sp(16),
    lineHeight: sp(22),
    textAlign: 'center',
    color: Colors.BLUE,
  },
});
