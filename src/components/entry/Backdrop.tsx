import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StatusBar, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import landing from '@/assets/img/backdrops/landing.png';
import landingDark from '@/assets/img/backdrops/landingDark.png';
import noInternet from '@/assets/img/backdrops/noInternet.png';
import noInternetDark from '@/assets/img/backdrops/noInternetDark.png';
import plain from '@/assets/img/backdrops/plain.png';
import plainDark from '@/assets/img/backdrops/plainDark.png';
import technicalWork from '@/assets/img/backdrops/technicalWork.png';
import technicalWorkDark from '@/assets/img/backdrops/technicalWorkDark.png';
import welcome1 from '@/assets/img/backdrops/welcome1.png';
import welcome1Dark from '@/assets/img/backdrops/welcome1Dark.png';
import welcome2 from '@/assets/img/backdrops/welcome2.png';
import welcome2Dark from '@/assets/img/backdrops/welcome2Dark.png';
import welcome3 from '@/assets/img/backdrops/welcome3.png';
import welcome3Dark from '@/assets/img/backdrops/welcome3Dark.png';
import { prefetchPicture } from '@/platform/prefetchPicture';
import { useIsDarkMode } from '@/store/hooks';

const gradients = { light: ['#00C6FF', '#0072FF'], dark: ['#20568A', '#013B71'] } as const;

const pictures = {
  plain: { light: plain, dark: plainDark },
  landing: { light: landing, dark: landingDark },
  noInternet: { light: noInternet, dark: noInternetDark },
  technicalWork: { light: technicalWork, dark: technicalWorkDark },
  welcome1: { light: welcome1, dark: welcome1Dark },
  welcome2: { light: welcome2, dark: welcome2Dark },
  welcome3: { light: welcome3, dark: welcome3Dark },
};

export type BackdropPicture = keyof typeof pictures;

export const prefetchBackdrop = (picture: BackdropPicture, isDark: boolean): void =>
  prefetchPicture(pictures[picture][isDark ? 'dark' : 'light']);

type Props = {
  picture?: BackdropPicture;
  /** The picture has loaded or has failed to. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ground of the entry screens. It reaches under the status bar, so its children mind the safe area. */
export function Backdrop({ picture = 'plain', onLoadEnd, style, children }: Props) {
  const theme = useIsDarkMode() ? 'dark' : 'light';

  return (
    <LinearGradient
      colors={gradients[theme]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.ground, style]}
    >
      <StatusBar barStyle="light-content" />
      <Image
        aria-hidden
        source={pictures[picture][theme]}
        resizeMode="cover"
        onLoadEnd={onLoadEnd}
        style={styles.picture}
      />
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  // Without a size of its own a bundled picture takes that of its file.
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
