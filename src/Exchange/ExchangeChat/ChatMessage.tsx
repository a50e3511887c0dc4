import { useState } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ChatBubble } from '@/components/chat/ChatBubble';
import { LinkedText } from '@/components/chat/LinkedText';
import { AppIcon } from '@/components/icons/AppIcon';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { selectOwnName } from '@/Profile/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAccountId } from '@/store/selectors';

import { sendMessageToSpam } from '../state/exchangeChat/exchangeChatActions';
import type { ExchangeChatMessage } from '../state/records';
import { exchangeChatStyles as styles } from './exchangeChatStyles';

type Props = { message: ExchangeChatMessage; onAddress: (name: string) => void };

export function ChatMessage({ message, onAddress }: Props) {
  const { id, user_id, user_name, message: text, create_time, support, online } = message;
  const userId = useAppSelector(selectAccountId);
  const ownName = useAppSelector(selectOwnName);
  const isAuthorized = Boolean(userId);

  if (user_id === userId) {
    return (
      <ChatBubble tone="own" time={create_time}>
        <LinkedText text={text} />
      </ChatBubble>
    );
  }

  const isToUser = isAuthorized && Boolean(ownName) && text.includes(`${ownName}, `);

  return (
    <ChatBubble
      tone={support ? 'staff' : 'other'}
      time={create_time}
      author={user_name}
      authorColor={support ? Colors.YELLOW : undefined}
      beforeAuthor={isToUser && <AppIcon name="right_short" style={styles.toUser} />}
      afterTime={isAuthorized && <OnlineMark isOnline={online} />}
      aside={isAuthorized && !support ? <SpamButton messageId={id} /> : <View style={styles.spam} />}
      onPress={isAuthorized ? () => onAddress(user_name) : undefined}
    >
      <LinkedText text={text} />
    </ChatBubble>
  );
}

function SpamButton({ messageId }: { messageId: number }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);

  const report = async () => {
    setIsSending(true);
    await dispatch(sendMessageToSpam(messageId));
    setIsSending(false);
  };

  return (
    <Touchable disabled={isSending} onPress={() => void report()} style={styles.spam}>
      <AppIcon name="x-small" style={styles.spamIcon} />
      <Caption style={styles.spamText}>{t('chat.inSpam')}</Caption>
    </Touchable>
  );
}
