import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// Only the connection matters here, so the library need not call a third party's server.
NetInfo.configure({ reachabilityShouldRun: () => false });

// A state that is not known yet must not cover the application with the no-network screen.
const hasConnection = (state: NetInfoState): boolean => state.isConnected !== false;

export const isOnline = (): Promise<boolean> => NetInfo.refresh().then(hasConnection, () => true);

/** Tells the present state and each change. Gives the function that ends the watch. */
export const watchNetwork = (listener: (online: boolean) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(hasConnection(state)));

/** Calls when the phone has come back to a network, or to one of another kind. */
export const onNewNetwork = (listener: () => void): void => {
  let former: string | undefined;
  NetInfo.addEventListener((state) => {
    if (state.type === 'unknown') return;
    const present = hasConnection(state) ? state.type : 'none';
    const isNew = former !== undefined && former !== present && present !== 'none';
    former = present;
    if (isNew) listener();
  });
};
