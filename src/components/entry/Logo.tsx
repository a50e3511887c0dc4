import { Image, type ImageStyle, type StyleProp } from 'react-native';

import logo from '@/assets/img/logo.png';
import logoDark from '@/assets/img/logo_dark.png';

type Props = {
  height?: number;
  /** The logo is white unless it stands on a light ground. */
  isOnLight?: boolean;
  style?: StyleProp<ImageStyle>;
};

const PROPORTION = 235 / 52;

export function Logo({ height = 52, isOnLight = false, style }: Props) {
  return (
    <Image
      accessible
      role="img"
      aria-label="VORDA.pro"
      source={isOnLight ? logoDark : logo}
      resizeMode="contain"
      style={[{ width: height * PROPORTION, maxWidth: '100%', height, alignSelf: 'center' }, style]}
    />
  );
}
