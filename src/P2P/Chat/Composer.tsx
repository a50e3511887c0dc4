import { useEffect, useRef, useState } from 'react';

import { ChatInputBar } from '@/components/chat/ChatInputBar';
import type { PickedPicture } from '@/platform/pickPicture';

import { AttachButton } from './AttachButton';

export type Sending = {
  onSendText: (text: string) => void;
  /** What the service did not take stands in the input again, which holds it from the next letter on. */
  unsentText: string | undefined;
  onTakeUnsent: () => void;
  onSendPicture: (picture: PickedPicture) => void;
  isSendingPicture: boolean;
};

/** Holds what is being typed, so that a letter redraws no message. */
export function Composer({ onSendText, unsentText = '', onTakeUnsent, onSendPicture, isSendingPicture }: Sending) {
  const [typed, setTyped] = useState('');
  const draft = unsentText && typed ? `${unsentText} ${typed}` : unsentText || typed;
  const text = draft.trim();

  // A second tap may come before the emptied input is drawn.
  const isTaken = useRef(false);
  useEffect(() => {
    isTaken.current = false;
  }, [draft]);

  const type = (value: string) => {
    setTyped(value);
    if (unsentText) onTakeUnsent();
  };

  const send = () => {
    if (isTaken.current) return;
    isTaken.current = true;
    type('');
    onSendText(text);
  };

  return (
    <ChatInputBar
      value={draft}
      onChangeText={type}
      onSend={send}
      isSendDisabled={!text}
      left={<AttachButton disabled={isSendingPicture} onPicked={onSendPicture} />}
    />
  );
}
