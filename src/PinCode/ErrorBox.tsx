import { Text, View } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';

import { pinCodeStyles as styles } from './pinCodeStyles';

/** Keeps its place while it is empty, so that the keys do not move under the finger. */
export const ErrorBox = ({ text }: { text?: string }) => (
  <View style={styles.errorPlace}>
    {text !== undefined && (
      <View accessible role="alert" style={styles.errorBox}>
        <AppIcon name="info_app" style={styles.errorIcon} />
        <Text style={styles.errorText}>{text}</Text>
      </View>
    )}
  </View>
);
