import { useWindowDimensions } from 'react-native';

/** By how much the phone's settings enlarge all texts. What has a size of its own must grow with them. */
export const useFontScale = (): number => Math.max(1, useWindowDimensions().fontScale);
