/*
 * Asks for the camera once it is mounted and shows what the answer calls for: a spinner until
 * then, the camera with its viewfinder when granted, or a text form when there is no camera. A
 * camera that fails later falls back to the same form. Scanned and typed text both leave through
 * `onRead`.
 */
import { Suspense, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/components/theme/Colors';
import { useInsets } from '@/components/windows/useInsets';
import { translate, useTranslate } from '@/core/localeService';
import { requestCamera } from '@/platform/camera/cameraAccess';
import type { CameraAccess } from '@/platform/camera/cameraTypes';
import { QrCamera } from '@/platform/camera/QrCamera';

import { CodeTextForm } from './CodeTextForm';
import { scannerStyles as styles } from './scannerStyles';

type Props = { onRead: (text: string) => void; onRefused: () => void; onClose: () => void };

const askForCamera = () =>
  requestCamera({
    title: translate('sendTransacrion.permissionToUseCamera'),
    message: translate('sendTransacrion.weNeedYourPermissionToUseYourCamera'),
    buttonPositive: translate('sendTransacrion.ok'),
  });

/** One opening of the scanner: it asks for the camera, and reports the codes in sight. */
export function ScannerView({ onRead, onRefused, onClose }: Props) {
  const t = useTranslate();
  const insets = useInsets();
  const [access, setAccess] = useState<CameraAccess>();

  // As an effect event it calls the `onRefused` of the latest render, though the effect runs only
  // on mounting. A denial isn't stored: `access` stays undefined, and the spinner remains until
  // the owner closes the window.
  const answered = useEffectEvent((answer: CameraAccess) => (answer === 'denied' ? onRefused() : setAccess(answer)));
  useEffect(() => {
    // The question may be answered after the window has gone. The cleanup clears this flag, so a
    // late answer neither sets state nor reports a refusal.
    let isOpen = true;
    void askForCamera().then((answer) => isOpen && answered(answer));
    return () => {
      isOpen = false;
    };
  }, []);

  const spinner = <ActivityIndicator aria-label={t('added.loading')} size="large" color={Colors.WHITE} />;

  return (
    <View style={styles.window}>
      <View style={[styles.stage, { paddingTop: insets.top }]}>
        {access === undefined && spinner}
        {access === 'absent' && <CodeTextForm onSubmit={onRead} />}
        {access === 'granted' && (
          <Suspense fallback={spinner}>
            <QrCamera onRead={onRead} onFail={() => setAccess('absent')} />
            <View style={styles.viewfinder} />
          </Suspense>
        )}
      </View>
      <Touchable adjoins onPress={onClose} style={[styles.closeButton, { paddingBottom: insets.bottom }]}>
        <Text style={styles.closeTitle}>{t('sendTransacrion.close')}</Text>
      </Touchable>
    </View>
  );
}
