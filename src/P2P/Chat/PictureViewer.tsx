import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { RemoteImage } from '@/components/RemoteImage';
import { Spinner } from '@/components/Spinner';
import { BodyText } from '@/components/typography/texts';
import { Modal } from '@/components/windows/Modal';
import { apiClient } from '@/core/api/apiClient';
import { domain } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { updateToken } from '../state/chat/updateToken';

type Props = { address: string; isOpen: boolean; onClose: () => void };

/** Only the query is taken from a message's address: the token must go to no other host than the service's. */
const sourceOf = (address: string, token: string | undefined) => ({
  uri: `${domain}/v2/mobile/chat/file?${address.split('?')[1] ?? ''}`,
  headers: { Token: `Bearer ${token ?? ''}` },
});

/** A message's picture over the whole screen. In all its life it renews the token once, for a picture that fails. */
export function PictureViewer({ address, isOpen, onClose }: Props) {
  const t = useTranslate();
  const mayRenew = useRef(true);

  const renewToken = async (onRenewed: (token: string) => void) => {
    if (!mayRenew.current) return false;
    const isRenewed = await updateToken(onRenewed);
    if (isRenewed) mayRenew.current = false;
    return isRenewed;
  };

  return (
    <Modal
      fades
      visible={isOpen}
      closeModal={onClose}
      label={t('chat.screenshot')}
      styleModal={styles.layer}
      styleBody={styles.body}
    >
      <Touchable adjoins label={t('added.close')} onPress={onClose} style={styles.frame} pressedStyle={null}>
        <Picture key={address} address={address} renewToken={renewToken} />
      </Touchable>
    </Modal>
  );
}

type PictureProps = { address: string; renewToken: (onRenewed: (token: string) => void) => Promise<boolean> };

function Picture({ address, renewToken }: PictureProps) {
  const t = useTranslate();
  // In the state, since a browser fetches the picture again for each new source object.
  const [source, setSource] = useState<ReturnType<typeof sourceOf>>();
  const [outcome, setOutcome] = useState<'shown' | 'failed'>();

  useEffect(() => {
    void apiClient.accessToken().then((token) => setSource(sourceOf(address, token)));
  }, [address]);

  const retry = async () => {
    if (!(await renewToken((token) => setSource(sourceOf(address, token))))) setOutcome('failed');
  };

  if (outcome === 'failed') {
    return (
      <Card role="alert">
        <BodyText>{t('chat.imageLoadingError')}</BodyText>
      </Card>
    );
  }

  return (
    <>
      {!outcome && <Spinner />}
      {source && (
        <RemoteImage
          key={source.headers.Token}
          testID="chat-picture"
          source={source}
          // On a phone, what is kept on its disk would outlive the sign-out.
          cachePolicy="memory"
          contentFit="contain"
          onLoad={() => setOutcome('shown')}
          onError={() => void retry()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  body: { flex: 1, alignSelf: 'stretch' },
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
