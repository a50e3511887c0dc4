import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import type { BubbleTone } from '@/components/chat/bubbleTones';
import { ChatBubble } from '@/components/chat/ChatBubble';
import { ChatInputBar } from '@/components/chat/ChatInputBar';
import { DayLine } from '@/components/chat/DayLine';
import { LinkedText } from '@/components/chat/LinkedText';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { toServiceDate } from '@/core/dates';
import { useTranslate } from '@/core/localeService';

import { chineseText, longWord } from '../sampleTexts';

type Message = { tone: BubbleTone; time: string; text: string };

const samples: Message[] = [
  { tone: 'other', time: '2024-03-01 23:58:00', text: 'See https://example.com/Receipt or http://example.org today' },
  { tone: 'own', time: '2024-03-01 23:59:00', text: longWord },
  { tone: 'staff', time: '2024-03-02 09:00:00', text: 'The rules: https://example.com/rules' },
  { tone: 'info', time: '2024-03-02 09:01:00', text: chineseText },
  { tone: 'success', time: '2024-03-02 09:02:00', text: 'Paid' },
  { tone: 'danger', time: '2024-03-02 09:03:00', text: 'Cancelled' },
];

export function ChatSection() {
  const t = useTranslate();
  const [messages, setMessages] = useState(samples);
  const [typed, setTyped] = useState('');

  const send = () => {
    setMessages([...messages, { tone: 'own', time: toServiceDate(Date.now()), text: typed }]);
    setTyped('');
  };
  const remove = (message: Message) => setMessages(messages.filter((other) => other !== message));

  const clip = (
    <IconButton iconName="clip" size={24} label={t('added.attachPicture')} onPress={() => setTyped(longWord)} />
  );
  const bar = (
    <ChatInputBar value={typed} onChangeText={setTyped} onSend={send} isSendDisabled={!typed.trim()} left={clip} />
  );

  return (
    <AboveKeyboard isBar foot={bar}>
      <ScrollArea contentContainerStyle={styles.messages}>
        {messages.map((message, index) => (
          <View key={index}>
            <DayLine time={message.time} previousTime={messages[index - 1]?.time} />
            <ChatBubble
              tone={message.tone}
              time={message.time}
              author={message.tone}
              authorColor={message.tone === 'staff' ? Colors.YELLOW : undefined}
              {...(message.tone === 'other' && {
                afterTime: <OnlineMark isOnline />,
                aside: <IconButton iconName="x-small" label={t('added.delete')} onPress={() => remove(message)} />,
                onPress: () => setTyped('other, '),
              })}
            >
              <LinkedText text={message.text} />
            </ChatBubble>
          </View>
        ))}
      </ScrollArea>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  messages: { paddingHorizontal: 16, paddingVertical: 8 },
});
