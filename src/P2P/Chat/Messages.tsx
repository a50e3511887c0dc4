import { StyleSheet } from 'react-native';

import { useFollowEnd } from '@/components/chat/useFollowEnd';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { ChatMessage } from '../state/chat/chatRecords';
import { type Author, Message } from './Message';

export type Conversation = {
  messages: ChatMessage[];
  authorOf: (message: ChatMessage) => Author;
  isLoading: boolean;
  hasFailed: boolean;
  onReload: () => void;
};

type Props = Conversation & { canPull: boolean; onOpenPicture: (address: string) => void };

export function Messages({ messages, authorOf, isLoading, hasFailed, onReload, canPull, onOpenPicture }: Props) {
  const t = useTranslate();
  const following = useFollowEnd(false);

  if (isLoading) return <PanelContentWaiting isLoadingFullScreen />;
  if (hasFailed && messages.length === 0) return <ErrorPanel onRetry={onReload} />;

  return (
    <ScrollArea
      {...following}
      testID="deal-chat"
      onRefresh={canPull ? onReload : undefined}
      contentContainerStyle={styles.messages}
    >
      {messages.length === 0 && <PanelContentWaiting title={t('chat.noMessages')} />}
      {messages.map((message, index) => (
        <Message
          key={index}
          message={message}
          author={authorOf(message)}
          previousTime={messages[index - 1]?.chat_create_time}
          onOpenPicture={onOpenPicture}
        />
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  messages: { paddingHorizontal: width(16), paddingVertical: width(8) },
});
