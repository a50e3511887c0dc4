import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ChatInputBar } from '@/components/chat/ChatInputBar';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import type { TextInputRef } from '@/components/inputs/TextInput';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import { ChatRoom } from './ChatRoom';
import { exchangeChatStyles as styles } from './exchangeChatStyles';
import { RoomBar, type RoomChoice } from './RoomBar';

type Props = RoomChoice & {
  isAuthorized: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
};

export function ExchangeChat({ isAuthorized, text, onChangeText, onSend, ...choice }: Props) {
  const t = useTranslate();
  const inputRef = useRef<TextInputRef>(null);
  const [isLocked, setIsLocked] = useState(true);

  const address = (name: string) => {
    onChangeText(`${name}, `);
    inputRef.current?.focus();
  };

  const foot = (
    <>
      <RoomBar {...choice} isLocked={isLocked} onToggleLock={() => setIsLocked(!isLocked)} />
      {isAuthorized ? (
        <ChatInputBar
          inputRef={inputRef}
          value={text}
          onChangeText={onChangeText}
          onSend={onSend}
          isSendDisabled={!text.trim()}
        />
      ) : (
        <Button title={t('signIn.login')} onPress={() => navigate('Auth')} />
      )}
    </>
  );

  return (
    <View style={styles.screen}>
      <HeaderContainer isBack title={t('exchangeDetail.exchangeChat')} />
      <AboveKeyboard isBar foot={foot}>
        <ChatRoom key={choice.room} room={choice.room} isLocked={isLocked} onAddress={address} />
      </AboveKeyboard>
    </View>
  );
}
