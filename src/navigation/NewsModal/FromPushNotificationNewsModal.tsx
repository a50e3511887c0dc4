/*
 * Shows a news text in a bottom sheet and makes the links in it tappable. splitAtLinks cuts the
 * text into pieces of lead, link and tail, and each piece is drawn as a Text of its own. No state
 * is kept here: visibility and both texts come in as props, and closing and link presses go back
 * out through callbacks.
 */
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { splitAtLinks } from '@/components/chat/splitAtLinks';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fontFamily, height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

type Props = {
  visible: boolean;
  notificationText: string;
  newsText: string;
  closeModal: () => void;
  onOpenLink: (url: string) => void;
};

/**
 * With an empty notificationText the title falls back to the translated 'settings.news', and
 * noHeader is set as well.
 */
export function FromPushNotificationNewsModal({ visible, notificationText, newsText, closeModal, onOpenLink }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  // An empty list means that there was nothing to cut, so newsText is then drawn whole; otherwise
  // it would not appear at all.
  const lines = splitAtLinks(newsText);
  const textStyle = [styles.text, isDark && darkModeStyles.textWhiteColor];

  return (
    <BottomSheetModal
      isOpen={visible}
      closeModal={closeModal}
      title={notificationText || t('settings.news')}
      noHeader={!notificationText}
    >
      {lines.length === 0 && (
        <Text selectable style={textStyle}>
          {newsText}
        </Text>
      )}
      {lines.map(({ before, link, after }, place) => (
        <Text key={place} selectable style={textStyle}>
          {before}
          <TextLink onPress={() => onOpenLink(link)} style={styles.link}>
            {link}
          </TextLink>
          {after}
        </Text>
      ))}
      <Button title={t('app.clear')} onPress={closeModal} style={styles.button} />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: fontFamily.Roboto, fontSize: sp(16), lineHeight: sp(24), color: Colors.TEXT_COLOR },
  link: { fontFamily: fontFamily.RobotoItalic, textDecorationLine: 'underline' },
  button: { marginTop: height(24) },
});
