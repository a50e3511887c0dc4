import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { isOutcomeUnknown } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { getPersonalData } from '@/Profile/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAccountId, selectLang } from '@/store/selectors';

import { sendMessage } from '../state/exchangeChat/exchangeChatActions';
import type { ExchangeChatMessage } from '../state/records';
import { selectChatLanguages, selectChatMessages, selectCountOnline, selectHasArrived } from '../state/selectors';
import { ExchangeChat } from './ExchangeChat';
import { holdsAddress } from './holdsAddress';
import { useCountOnline } from './useChatRoom';

/** The chat opens in the room of the application's language. */
export function ExchangeChatScreen() {
  const language = useAppSelector(selectLang) || 'en';
  return <ExchangeChatContainer key={language} language={language} />;
}

function ExchangeChatContainer({ language }: { language: string }) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectAccountId);
  const chatLanguages = useAppSelector(selectChatLanguages);
  const countOnline = useAppSelector(selectCountOnline);
  const [room, setRoom] = useState(language);
  const [text, setText] = useState('');
  useCountOnline();

  // A text whose answer was lost waits in the field to be sent again, unless it has arrived after all.
  const messages = useAppSelector(selectChatMessages);
  const [unanswered, setUnanswered] = useState<{ text: string; earlier: ExchangeChatMessage[] }>();
  const hasArrived = useAppSelector(
    (state) => unanswered && selectHasArrived(state, unanswered.text, unanswered.earlier),
  );
  if (unanswered && hasArrived) {
    setUnanswered(undefined);
    setText((held) => (held === unanswered.text ? '' : held));
  }

  // For the user's own name, by which others address them. A profile opened meanwhile has displaced it.
  useLoadOnFocus((reason) => reason === 'focus' && userId && dispatch(getPersonalData(userId)), String(userId));

  const send = async () => {
    if (holdsAddress(text)) {
      Toast.show({ message: translate('chat.youCanNotSendLinksToThirdPartySites'), type: 'error' });
      return;
    }
    setText('');
    const answer = await dispatch(sendMessage(room, text));
    if (answer.kind !== 'success') setText((typedSince) => typedSince || text);
    if (isOutcomeUnknown(answer)) setUnanswered({ text, earlier: messages });
  };

  return (
    <ExchangeChat
      isAuthorized={Boolean(userId)}
      room={room}
      chatLanguages={chatLanguages}
      countOnline={countOnline}
      text={text}
      onChangeRoom={setRoom}
      onChangeText={setText}
      onSend={() => void send()}
    />
  );
}
