import { Pressable, type PressableProps } from 'react-native';

import { useOwnTaps } from './useOwnTaps';

/** Ground that a finger may hit beside a control. Screen readers and the keyboard reach the control itself. */
export const TapArea = ({ onPress, ...props }: PressableProps) => (
  <Pressable accessible={false} tabIndex={-1} {...props} onPress={useOwnTaps({ onPress })} />
);
