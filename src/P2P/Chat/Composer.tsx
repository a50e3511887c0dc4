import { useState } from 'react';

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

  const send = async () => {
    setTyped('');
    if (!(await onSendText(text))) setTyped((typedMeanwhile) => typedMeanwhile || text);
  };

  return (
    <ChatInputBar
      value={typed}
      onChangeText={setTyped}
      onSend={() => void send()}
      isSendDisabled={!text}
      left={<AttachButton disabled={isSendingPicture} onPicked={onSendPicture} />}
    />
  );
}
