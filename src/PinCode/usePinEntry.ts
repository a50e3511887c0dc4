import { useEffect, useState } from 'react';

import { useForgetting } from '@/components/hooks/useForgetting';

export const PIN_LENGTH = 6;
const MISMATCH_MS = 1500;

const empty = { first: '', pin: '' };

/** The digits being typed. Unless `havingPIN` they are typed twice, and `onPin` gets them only when both are equal. */
export function usePinEntry(havingPIN: boolean, onPin: (pin: string) => void) {
  const [{ first, pin }, setEntries] = useState(empty);
  // Every other full entry is handed on or becomes the first one.
  const isMismatch = pin.length === PIN_LENGTH;

  useEffect(() => {
    if (!isMismatch) return;
    const timer = setTimeout(() => setEntries(empty), MISMATCH_MS);
    return () => clearTimeout(timer);
  }, [isMismatch]);

  const cleanState = () => setEntries(empty);
  useForgetting(first + pin, cleanState);

  const typeDigit = (digit: string) => {
    if (isMismatch) return;
    const next = pin + digit;
    if (next.length < PIN_LENGTH) setEntries({ first, pin: next });
    else if (havingPIN || next === first) {
      setEntries(empty);
      onPin(next);
    } else setEntries(first ? { first, pin: next } : { first: next, pin: '' });
  };

  const deletePinCode = () => {
    if (!isMismatch) setEntries({ first, pin: pin.slice(0, -1) });
  };

  return {
    length: pin.length,
    isRepeat: first !== '',
    isMismatch,
    typeDigit,
    deletePinCode,
    cleanState,
  };
}
