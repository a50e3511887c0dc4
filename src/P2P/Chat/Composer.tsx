import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ChatInputBar } from '@/components/chat/ChatInputBar';
import type { PickedPicture } from '@/platform/pickPicture';

import { AttachButton } from './AttachButton';

export type Sending = {
  onSendText: (text: string) => void;
  /** What the service did not take comes back into the input, which tells so by `onTakeUnsent`. */
  unsentText: string | undefined;
  onTakeUnsent: () => void;
  onSendPicture: (picture: PickedPicture) => void;
  isSendingPicture: boolean;
};

/** Holds what is being typed, so that a letter redraws no message. */
export function Composer({ onSendText, unsentText, onTakeUnsent, onSendPicture, isSendingPicture }: Sending) {
  const [typed, setTyped] = useState('');
  const text = typed.trim();
  // A second tap may come before the emptied input is drawn.
  const isTaken = useRef(false);

  const type = (value: string) => {
    isTaken.current = false;
    setTyped(value);
  };

  const send = () => {
    if (isTaken.current) return;
    isTaken.current = true;
    setTyped('');
    onSendText(text);
  };

  const takeBack = useEffectEvent((unsent: string) => {
    type(typed ? `${unsent} ${typed}` : unsent);
    onTakeUnsent();
  });
  useEffect(() => {
    if (unsentText) takeBack(unsentText);
  }, [unsentText]);

  return (
    <ChatInputBar
      value={typed}
      onChangeText={type}
      onSend={send}
      isSendDisabled={!text}
      left={<AttachButton disabled={isSendingPicture} onPicked={onSendPicture} />}
    />
  );
}
