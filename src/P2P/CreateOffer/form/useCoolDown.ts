import { useState } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { OfferType } from '../../state/offerRecords';
import { canCreateOfferAction } from '../../state/tradingOffers/tradingOffersActions';
import { selectCreationRefusal } from '../../state/tradingOffers/tradingOffersSelectors';

export type CoolDown = { endsAt: number | undefined; onEnd: () => void };

/** The last second is shown in full, so that a wait of 00:00:00 asks again only a second later. */
const instantIn = (seconds: number) => Date.now() + (seconds + 1) * 1000 - 1;

function endOfWait(refusal: string): number | undefined {
  const [, hours, minutes, seconds] = /(\d+):(\d+):(\d+)/.exec(refusal) ?? [];
  return seconds ? instantIn(Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)) : undefined;
}

/** The wait after a cancelled ZOR offer of this fiat and type, while it lasts. Without a fiat nothing is asked. */
export function useCoolDown(fiat: string, type: OfferType): CoolDown | undefined {
  const dispatch = useAppDispatch();
  const isRefused = useAppSelector((state) => !!fiat && selectCreationRefusal(state, fiat, type) !== undefined);
  const [endsAt, setEndsAt] = useState<number>();

  const ask = () =>
    void dispatch(canCreateOfferAction(fiat, type)).then((answer) => {
      if (answer.kind === 'cancelled') return;
      if (answer.kind === 'success') return setEndsAt(undefined);
      if (typeof answer.params === 'string') return setEndsAt(endOfWait(answer.params));
      const soon = instantIn(0);
      return setEndsAt((held) => Math.max(held ?? 0, soon));
    });

  useCurrent(() => fiat && ask(), [fiat]);

  return isRefused ? { endsAt, onEnd: ask } : undefined;
}
