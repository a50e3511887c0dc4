/*
 * Shows the authenticator's activation key as a picture and as a line of text with a copy button.
 * Either value may be empty: without a picture address the picture is left out, and without a
 * secret the button is disabled. The picture tracks its own loading, and its failure leaves the
 * text and the button in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { copyWithNotice } from '@/components/copyWithNotice';
import { RemoteImage } from '@/components/RemoteImage';
import { Spinner } from '@/components/Spinner';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { OneLine } from '@/components/typography/OneLine';
import { Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

/** The key in its two forms: to scan, and to copy. */
export function ActivationKeyView({ secret, qrCode }: { secret: string; qrCode: string }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  // The address is also the key, so a new picture mounts a fresh `KeyPicture` that starts at
  // `loading`. Without that, one failed picture would hide the next one too, since nothing leads
  // out of `failed`. The text may be shortened in the middle, but the button copies the whole
  // secret.
  return (
    <>
      {qrCode ? <KeyPicture key={qrCode} uri={qrCode} /> : null}
      <View style={[styles.keyRow, isDark && darkModeStyles.darkBlueLineBottom]}>
        <View style={styles.key}>
          <Caption>{t('ga.activationKey')}</Caption>
          <OneLine
            text={secret}
            ellipsizeMode="middle"
            style={[styles.secret, isDark && darkModeStyles.textWhiteColor]}
          />
        </View>
        <Button
          title={t('app.copy')}
          disabled={!secret}
          onPress={() => copyWithNotice(secret)}
          style={styles.copy}
          styleText={styles.copyTitle}
        />
      </View>
    </>
  );
}

function KeyPicture({ uri }: { uri: string }) {
  const t = useTranslate();
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // The text below it serves as well.
  if (status === 'failed') return null;

  // The image is mounted from the start with the spinner laid over it, because only the image's
  // own `onLoad` or `onError` ends the loading state. Showing it only after loading would leave
  // the spinner turning for good.
  return (
    <View style={styles.pictureBox}>
      <RemoteImage
        accessibilityLabel={t('added.qrCode')}
        source={{ uri }}
        // The picture holds the secret, which must not stay on the disk.
        cachePolicy="none"
        contentFit="contain"
        onLoad={() => setStatus('shown')}
        onError={() => setStatus('failed')}
        style={StyleSheet.absoluteFill}
      />
      {status === 'loading' && <Spinner size="small" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/**
 * In the row, `flex: 1` gives the key the width the button leaves, and `minWidth: 0` lets a long
 * secret shrink and be shortened instead of pushing the button out.
 */
const styles = StyleSheet.create({
  // A scanner needs a light ground, which the picture may not bring along.
  pictureBox: { alignSelf: 'center', width: width(120), height: width(120), backgroundColor: Colors.WHITE },
  keyRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    paddingBottom: width(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.BORDER_BOTTOM_COLOR,
  },
  key: { flex: 1, minWidth: 0, gap: width(4) },
  secret: { ...Font.font, fontFamily: fontFamily.Roboto700 },
  copy: { paddingHorizontal: width(14), paddingVertical: width(7) },
  copyTitle: { fontSize: sp(12) },
});
