import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './webPageTypes';

const userAgent = Platform.OS === 'ios' ? 'Mozilla/5.0 Safari/537.36' : 'Mozilla/5.0 Chrome/91.0.4472.124';

/** Whether the page stands in a frame of the browser, which hides its history and which a site may refuse. */
export const isFramed: boolean = false;

export function WebPage({ ref, url, title, onLoadStart, onProgress, onError }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => {
      onLoadStart();
      view.current?.reload();
    },
  }));

  return (
    <WebView
      ref={view}
      aria-label={title}
      source={{ uri: url }}
      userAgent={userAgent}
      // Who signs in at a site must not be found signed in there by the next user of the phone, whom no PIN holds back.
      incognito
      androidLayerType="software"
      startInLoadingState
      // Android also reports a start for its own error page, after the error and with `loading` off.
      onLoadStart={({ nativeEvent }) => (Platform.OS !== 'android' || nativeEvent.loading) && onLoadStart()}
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onError={onError}
    />
  );
}
