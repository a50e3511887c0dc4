import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { ChartFrameProps } from './chartFrameTypes';

/** JSON in which nothing can end a script or a line. */
const asScript = (value: object) =>
  JSON.stringify(value).replace(/[<\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

export function ChartFrame({ ref, html, title, onMessage }: ChartFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    send: (message) => view.current?.injectJavaScript(`receive(${asScript(message)}); true;`),
  }));

  // A system that is short of memory ends the page's process and leaves the view blank.
  const [life, setLife] = useState(0);
  const revive = () => setLife(life + 1);

  return (
    <WebView
      key={life}
      ref={view}
      aria-label={title}
      source={{ html }}
      // An address outside this list would be opened in the phone's browser; inside it, it is refused.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      setSupportMultipleWindows={false}
      allowsLinkPreview={false}
      cacheEnabled={false}
      scrollEnabled={false}
      overScrollMode="never"
      textZoom={100}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
});
