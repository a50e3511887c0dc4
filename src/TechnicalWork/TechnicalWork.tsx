import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import facebook from '@/assets/img/facebook.png';
import telegram from '@/assets/img/telegram.png';
import twitter from '@/assets/img/twitter.png';
import youtube from '@/assets/img/youtube.png';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { Backdrop } from '@/components/entry/Backdrop';
import { Colors } from '@/components/theme/Colors';
import { useInsets } from '@/components/windows/useInsets';
import { fontFamily, height, socialPages, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

const pages = [
  { name: 'Twitter', picture: twitter, url: socialPages.twitter },
  { name: 'YouTube', picture: youtube, url: socialPages.youtube },
  { name: 'Facebook', picture: facebook, url: socialPages.facebook },
  { name: 'Telegram', picture: telegram, url: socialPages.telegram },
];

type Props = { disabled: boolean; onCheck: () => void; onOpenPage: (url: string) => void };

export function TechnicalWork({ disabled, onCheck, onOpenPage }: Props) {
  const t = useTranslate();
  const { bottom } = useInsets();

  return (
    <Backdrop picture="technicalWork">
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingBottom: bottom + height(32) }]}>
        <Button title={t('technicalWork.goToP2P')} disabled={disabled} onPress={onCheck} />
        <Text style={[styles.text, styles.apology]}>{t('technicalWork.technicalWorkInProgress')}</Text>
        <Text style={styles.text}>{t('technicalWork.weWillKeepYouInformedAboutEvents')}</Text>
        <View style={styles.pages}>
          {pages.map(({ name, picture, url }) => (
            <Touchable key={name} role="link" label={name} onPress={() => onOpenPage(url)}>
              <Image aria-hidden source={picture} style={styles.picture} />
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: height(16), paddingTop: height(540), paddingHorizontal: width(30) },
  text: {
    textAlign: 'center',
    fontFamily: fontFamily.Roboto,
    fontSize: sp(16),
    lineHeight: sp(22),
    color: Colors.WHITE,
  },
  apology: { flexGrow: 1 },
  pages: { flexDirection: 'row', justifyContent: 'center', gap: width(20) },
  picture: { width: width(48), height: width(48) },
});
