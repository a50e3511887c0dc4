import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { windowStyles } from '@/components/windows/windowStyles';
import { height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { copyText } from '@/platform/clipboard';

/** Hands over the link of a hidden offer that has just been created. */
export function ModalCopy({ offerLink, onClose }: { offerLink: string; onClose: () => void }) {
  const t = useTranslate();
  const [isCopied, setCopied] = useState(false);

  return (
    <Modal closeModal={onClose} label={t('createOffer.link')} styleBody={windowStyles.bounds}>
      <WindowPanel closeModal={onClose}>
        <View style={[windowStyles.body, styles.body]}>
          <BodyText style={styles.text}>
            {t('createOffer.copyTheLinkToTheOfferAndGiveItToTheUserYouWantToMakeDeal')}
          </BodyText>
          <InputField disabled title={t('createOffer.link')} value={offerLink} />
          <Button
            title={t(isCopied ? 'createOffer.linkCopied' : 'createOffer.toCopy')}
            disabled={isCopied}
            onPress={() => copyText(offerLink).then(setCopied)}
            style={isCopied && styles.copied}
            styleText={isCopied && styles.copiedTitle}
          />
        </View>
      </WindowPanel>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { gap: height(20) },
  text: { textAlign: 'center', lineHeight: sp(20) },
  // A disabled button hides its border.
  copied: { boxShadow: `0 0 0 1px ${Colors.GREEN}` },
  copiedTitle: { color: Colors.GREEN },
});
