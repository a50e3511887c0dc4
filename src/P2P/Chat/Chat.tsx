import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { dealStatusText, isDealCanceled } from '../rules/dealStatus';
import { Composer, type Sending } from './Composer';
import { type Conversation, Messages } from './Messages';
import { PictureViewer } from './PictureViewer';

type Props = {
  dealId: number;
  status: number;
  conversation: Conversation;
  sending: Sending;
};

export function Chat({ dealId, status, conversation, sending }: Props) {
  const t = useTranslate();
  // The chat of a cancelled deal can only be read.
  const isClosed = isDealCanceled(status);
  // The address stays while the viewer fades.
  const [viewer, setViewer] = useState({ address: '', isOpen: false });

  const openPicture = (address: string) => {
    Keyboard.dismiss();
    setViewer({ address, isOpen: true });
  };

  return (
    <View style={styles.screen}>
      <HeaderContainer isBack title={`${t('chat.chat')} (${t('chat.order')} ${dealId})`} />
      <AboveKeyboard
        isBar
        foot={
          isClosed ? (
            <BodyText role="status" style={styles.closed}>
              {dealStatusText(t, status)}
            </BodyText>
          ) : (
            <Composer {...sending} />
          )
        }
      >
        <Messages {...conversation} canPull={!isClosed} onOpenPicture={openPicture} />
      </AboveKeyboard>
      <PictureViewer {...viewer} onClose={() => setViewer({ ...viewer, isOpen: false })} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  closed: { textAlign: 'center' },
});
