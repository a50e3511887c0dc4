import { Fragment } from 'react';

import { DayLine } from '@/components/chat/DayLine';
import { useFollowEnd } from '@/components/chat/useFollowEnd';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { selectChatMessages } from '../state/selectors';
import { ChatMessage } from './ChatMessage';
import { exchangeChatStyles as styles } from './exchangeChatStyles';
import { useChatRoom } from './useChatRoom';

type Props = { room: string; isLocked: boolean; onAddress: (name: string) => void };

/** The messages of one room. It is keyed by the room, so that each starts with its spinner and at its end. */
export function ChatRoom({ room, isLocked, onAddress }: Props) {
  const t = useTranslate();
  const messages = useAppSelector(selectChatMessages);
  const { isLoading, hasFailed, reload } = useChatRoom(room);
  const following = useFollowEnd(isLocked);

  if (isLoading) return <PanelContentWaiting isLoadingFullScreen />;
  if (messages.length === 0) {
    return hasFailed ? <ErrorPanel onRetry={reload} /> : <PanelContentWaiting title={t('chat.noMessages')} />;
  }

  return (
    <ScrollArea {...following} testID="chat-room" contentContainerStyle={styles.messages}>
      {messages.map((message, index) => (
        <Fragment key={message.id}>
          <DayLine time={message.create_time} previousTime={messages[index - 1]?.create_time} />
          <ChatMessage message={message} onAddress={onAddress} />
        </Fragment>
      ))}
    </ScrollArea>
  );
}
