import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/components/theme/Colors';
import { useLatest } from '@/components/useLatest';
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

/** One opening of the scanner: it asks for the camera and reports one code at most. */
export function ScannerView({ onRead, onRefused, onClose }: Props) {
  const t = useTranslate();
  const insets = useInsets();
  const [access, setAccess] = useState<CameraAccess>();
  const isOver = useRef(false);
  // The browser's camera keeps the handler that it started with.
  const onReadRef = useLatest(onRead);

  const answered = useEffectEvent((answer: CameraAccess) => (answer === 'denied' ? onRefused() : setAccess(answer)));
  useEffect(() => {
    let isOpen = true;
    void askForCamera().then((answer) => isOpen && answered(answer));
    return () => {
      isOpen = false;
    };
  }, []);

  // The camera goes on reporting while the window fades out.
  const readOnce = (text: string) => {
    if (isOver.current) return;
    isOver.current = true;
    onReadRef.current(text);
  };
  const close = () => {
    isOver.current = true;
    onClose();
  };

  const spinner = <ActivityIndicator aria-label={t('added.loading')} size="large" color={Colors.WHITE} />;

  return (
    <View style={styles.window}>
      <View style={[styles.stage, { paddingTop: insets.top }]}>
        {access === undefined && spinner}
        {access === 'absent' && <CodeTextForm onSubmit={readOnce} />}
        {access === 'granted' && (
          <Suspense fallback={spinner}>
            <QrCamera onRead={readOnce} onFail={() => setAccess('absent')} />
            <View style={styles.viewfinder} />
          </Suspense>
        )}
      </View>
      <Touchable adjoins onPress={close} style={[styles.closeButton, { paddingBottom: insets.bottom }]}>
        <Text style={styles.closeTitle}>{t('sendTransacrion.close')}</Text>
      </Touchable>
    </View>
  );
}
