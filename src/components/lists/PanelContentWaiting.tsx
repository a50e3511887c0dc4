import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { Button } from '../buttons/Button';
import { AppIcon } from '../icons/AppIcon';
import { Spinner } from '../Spinner';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

export type PanelContentWaitingProps = {
  title?: string;
  subTitle?: string;
  /** Shows the warning glyph. */
  isIcon?: boolean;
  /** Adds the retry button. */
  onPress?: () => void;
  buttonTitle?: string;
  disabled?: boolean;
  isLoading?: boolean;
  /** A spinner and nothing else. */
  isLoadingFullScreen?: boolean;
  darkMode?: boolean;
};

/** Fills an area whose data is loading, is empty or could not be loaded. */
export const PanelContentWaiting = memo(function PanelContentWaiting(props: PanelContentWaitingProps) {
  const { title, subTitle, isIcon, onPress, buttonTitle, disabled, isLoading, isLoadingFullScreen } = props;
  const isDark = useDarkLook(props.darkMode);
  const color = isDark ? darkModeStyles.textWhiteColor : styles.lightText;

  if (isLoadingFullScreen) return <Spinner isDarkMode={isDark} style={styles.panel} />;

  return (
    <View style={styles.panel}>
      {isIcon && <AppIcon name="attention" size={sp(50)} style={color} />}
      {title ? <Text style={[styles.title, color]}>{title}</Text> : null}
      {subTitle ? <Text style={[styles.subTitle, color]}>{subTitle}</Text> : null}
      {onPress ? (
        <Button
          title={buttonTitle}
          onPress={onPress}
          disabled={disabled}
          darkMode={isDark}
          isLoading={isLoading}
          noBorder={isLoading}
          transparent={isLoading}
          style={styles.button}
        />
      ) : (
        isLoading && <Spinner isDarkMode={isDark} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: width(16) },
  lightText: { color: Colors.TEXT_COLOR },
  title: {
    maxWidth: '100%',
    marginVertical: height(10),
    fontFamily: fontFamily.Roboto700,
    fontSize: sp(17),
    textAlign: 'center',
  },
  subTitle: { ...Font.font, maxWidth: '100%', marginBottom: height(15), textAlign: 'center' },
  button: { minWidth: width(160), maxWidth: '100%', paddingHorizontal: width(24) },
});
