/*
 * Shows a window with a padlock, one text and one button. Going back and pressing the button both
 * call `onLeave`, and the panel is told to have no header. It keeps no state: the owner opens and
 * closes it through `visible`.
 */
import { Image, StyleSheet, View } from 'react-native';

import padlock from '@/assets/img/padlock.png';
import { Button } from '@/components/buttons/Button';
import { BodyText } from '@/components/typography/texts';
import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { windowStyles } from '@/components/windows/windowStyles';
import { fontFamily, height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Says that withdrawals of the coin are switched off. The only way on is out of the form. */
export function TechnicalWorkOnServerModal({ visible, onLeave }: { visible: boolean; onLeave: () => void }) {
  const t = useTranslate();
  // Serves as the window's label too, so that a screen reader names the window by the text it
  // shows.
  const text = t('sendTransacrion.technicalWorkOnServer');

  return (
    <Modal visible={visible} onBack={onLeave} label={text} styleBody={windowStyles.bounds}>
      <WindowPanel noHeader>
        <View style={[windowStyles.body, styles.body]}>
          <Image source={padlock} aria-hidden style={styles.padlock} />
          <BodyText style={styles.text}>{text}</BodyText>
          <Button title={t('sendTransacrion.intoWallet')} onPress={onLeave} />
        </View>
      </WindowPanel>
    </Modal>
  );
}

/**
 * The padlock is sized with `sp`, as the text is, so the two scale by the same rule.
 */
const styles = StyleSheet.create({
  body: { gap: height(24), paddingTop: height(32) },
  padlock: { alignSelf: 'center', width: sp(75), height: sp(75) },
  text: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(18), lineHeight: sp(25) },
});
