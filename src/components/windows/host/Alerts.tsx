import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Button } from '../../buttons/Button';
import { Colors } from '../../theme/Colors';
import { darkModeStyles } from '../../theme/darkModeStyles';
import { useDarkLook } from '../../theme/useDarkLook';
import { pendingAlerts } from '../showAlert';
import { windowStyles } from '../windowStyles';
import { HostedWindow } from './HostedWindow';
import { useSignal } from './signal';

/** The browser's stand-in for the system's alert; one at a time. */
export function Alerts() {
  const t = useTranslate();
  const isDark = useDarkLook();
  const [alert] = useSignal(pendingAlerts);
  const [answered, setAnswered] = useState<typeof alert>();
  if (!alert) return null;

  const answer = () => setAnswered(alert);
  const goOn = () => {
    pendingAlerts.set(pendingAlerts.get().slice(1));
    alert.onClosed();
  };
  const darkText = isDark && darkModeStyles.textWhiteColor;

  return (
    <HostedWindow
      isUrgent
      fades
      visible={alert !== answered}
      label={alert.title || alert.text}
      onDismiss={answer}
      onClosed={goOn}
      layerStyle={styles.layer}
      bodyStyle={[styles.box, isDark && darkModeStyles.backgroundFillColor]}
    >
      <ScrollView contentContainerStyle={styles.texts}>
        {alert.title ? (
          <Text role="heading" style={[windowStyles.title, darkText]}>
            {alert.title}
          </Text>
        ) : null}
        <Text style={[windowStyles.text, styles.text, darkText]}>{alert.text}</Text>
      </ScrollView>
      <Button title={t('added.ok')} onPress={answer} />
    </HostedWindow>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'center', alignItems: 'center' },
  box: {
    width: width(320),
    maxHeight: '80%',
    gap: height(24),
    padding: width(24),
    borderRadius: width(12),
    backgroundColor: Colors.WHITE,
  },
  texts: { gap: height(10) },
  text: { lineHeight: sp(20) },
});
