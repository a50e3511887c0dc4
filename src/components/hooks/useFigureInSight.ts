import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/store/types';

/**
 * Like `useAppSelector`, for a figure that changes often: on a screen out of sight, such as a tab that is kept, it rests
 * until the screen is shown. `select` gives a plain value or what the store holds, nothing that it makes anew.
 */
export function useFigureInSight<Value>(select: (state: RootState) => Value): Value {
  const store = useStore<RootState>();
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();

  return useSyncExternalStore(
    (redraw) => {
      const stops = [
        navigation.addListener('focus', redraw),
        // A swipe back on iOS shows the screen before it has the focus.
        navigation.addListener('transitionStart', redraw),
        store.subscribe(() => navigation.isFocused() && redraw()),
      ];
      return () => stops.forEach((stop) => stop());
    },
    () => select(store.getState()),
  );
}
