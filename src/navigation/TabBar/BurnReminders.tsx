/*
 * Keeps at most one of two address windows open. Selectors tell which coins need a reminder, local
 * state holds the user's responses and the coin that was due last, and dueReminder makes one
 * choice out of them. The windows answer through handlers that write into the responses, so that
 * the next render may choose the other coin.
 */
import { useState } from 'react';

import { useReading } from '@/components/hooks/useReading';
import { useAppSelector } from '@/store/hooks';
import { selectIsReducedMode } from '@/store/selectors';
import { getZizAndZorAddress } from '@/store/settings/actions/storageAddresses';
import type { RootState } from '@/store/types';

import { ZizBurningModal, ZorBurningModal } from '../lazyScreens';
import { useScreenInFront } from '../useScreenInFront';
import { type BurnCoin, dueReminder, needsReminder, type ReminderResponses } from './dueReminder';

const selectNeedsZiz = ({ settings, persisted }: RootState) =>
  needsReminder(settings.zizAddress, persisted.isReadZizBurningModal);
const selectNeedsZor = ({ settings, persisted }: RootState) =>
  needsReminder(settings.zorAddress, persisted.isReadZorBurningModal);

/** Reads the storage addresses of the user who has just signed in, and asks for those that are missing. */
export function BurnReminders() {
  const isUnprotected = { ZIZ: useAppSelector(selectNeedsZiz), ZOR: useAppSelector(selectNeedsZor) };
  const isReducedMode = useAppSelector(selectIsReducedMode);
  const isNewsShown = useAppSelector((state) => state.app.visiblePushNotificationNewsModal);
  const screen = useScreenInFront();
  const [responses, setResponses] = useState<ReminderResponses>({});
  const [last, setLast] = useState<BurnCoin>();

  useReading(getZizAndZorAddress);

  // After the news, a reminder that was merely closed comes again.
  if (isNewsShown && Object.values(responses).includes('closed')) {
    // Setting state while rendering makes React render again at once. The emptied responses no
    // longer include 'closed', so this does not repeat.
    setResponses({});
    setLast(undefined);
  }

  const due = dueReminder({ isUnprotected, responses, last, isReducedMode, isNewsShown, screen });
  // The comparison ends the repeated renders. When nothing is due, last is kept, so a ZOR window
  // hidden by another screen returns before ZIZ.
  if (due && due !== last) setLast(due);
  const respond = (coin: BurnCoin, response: ReminderResponses[BurnCoin]) => () =>
    setResponses((former) => ({ ...former, [coin]: response }));
  // Any call of setIsVisibleModal counts as 'saved', whatever it is given.
  const propsOf = (coin: BurnCoin) => ({
    isVisible: due === coin,
    setIsVisibleModal: respond(coin, 'saved'),
    closeHandler: respond(coin, 'closed'),
  });

  return (
    <>
      <ZizBurningModal canDecline {...propsOf('ZIZ')} />
      <ZorBurningModal canDecline {...propsOf('ZOR')} />
    </>
  );
}
