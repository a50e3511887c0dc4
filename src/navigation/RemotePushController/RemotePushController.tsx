import { useEffect } from 'react';

import { RootToast } from '@/core/toast';
import { listenToPushes, requestPushToken } from '@/platform/push';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { takePushToken } from '@/store/remotePushController/pushActions';
import { selectIsAuthorized } from '@/store/selectors';

import { openFromOutside } from '../gate';
import { destinationOfPush } from './destinationOfPush';

/** Draws nothing: keeps the device's push token in the store, and hands a tapped push to the gate. */
export function RemotePushController() {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);

  useEffect(
    () =>
      listenToPushes({
        onTap: (data) => {
          const destination = destinationOfPush(data);
          if (destination) void dispatch(openFromOutside(destination));
        },
        onToken: (token) => dispatch(takePushToken(token)),
        onText: (message) => RootToast.show({ message, type: 'success' }),
      }),
    [dispatch],
  );

  // Again at each sign-in and sign-out, so that a start without a network does not leave the device without a token.
  useEffect(() => {
    void requestPushToken().then((token) => token && dispatch(takePushToken(token)));
  }, [dispatch, isAuthorized]);

  return null;
}
