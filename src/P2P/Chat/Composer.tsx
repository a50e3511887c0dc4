import { useRef, useState } from 'react';

import { ChatInputBar } from '@/components/chat/ChatInputBar';
import type { PickedPicture } from '@/platform/pickPicture';

import { AttachButton } from './AttachButton';

export type Sending = {
  /** Tells whether the service has taken the text. */
  onSendText: (text: string) => Promise<boolean>;
  onSendPicture: (picture: PickedPicture) => void;
  isSendingPicture: boolean;
};

/** Holds what is being typed, so that a letter redraws no message. */
export function Composer({ onSendText, onSendPicture, isSendingPicture }: Sending) {
  const [typed, setTyped] = useState('');
  const text = typed.trim();
  // A second tap may come before the emptied input is drawn.
  const isTaken = useRef(false);

  const type = (value: string) => {
    isTaken.current = false;
    setTyped(value);
  };

  const send = async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    setTyped('');
    if (await onSendText(text)) return;
    isTaken.current = false;
    setTyped((typedMeanwhile) => typedMeanwhile || text);
  };

  return (
    <ChatInputBar
      value={typed}
      onChangeText={type}
      onSend={() => void send()}
      isSendDisabled={!text}
      left={<AttachButton disabled={isSendingPicture} onPicked={onSendPicture} />}
    />
  );
}
