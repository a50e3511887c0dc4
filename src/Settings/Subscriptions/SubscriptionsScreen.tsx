import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { navigate } from '@/core/navigationService';
import { ModalPaySubContainer } from '@/GuardDialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectSubscriptionStatuses } from '@/store/selectors';
import { getListCheckSubscriptions, getListTypesSubscriptions } from '@/store/settings/actions/subscriptions';
import type { SubscriptionKind } from '@/store/settings/records';
import type { AppThunk } from '@/store/types';

import { Subscriptions } from './Subscriptions';

/** The service may offer further kinds, for which there is no dialog. */
const PAYABLE_KIND = /^(seller|trader)_ziz_(btc|usdt|p2p)$/;

const isEmpty = (map: object) => Object.keys(map).length === 0;

/** Another device may have paid. The kinds were read by the menu, unless that has failed. Tells whether all is there. */
const readSubscriptions = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { listTypesSubscribe, isAuthorized } = getState().settings;
  const answers = await Promise.all([
    isEmpty(listTypesSubscribe) && dispatch(getListTypesSubscriptions()),
    isAuthorized && dispatch(getListCheckSubscriptions()),
  ]);
  return answers.every((answer) => !answer || answer.kind === 'success');
};

export function SubscriptionsScreen() {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const offered = useAppSelector((state) => state.settings.listTypesSubscribe);
  const statuses = useAppSelector(selectSubscriptionStatuses);
  const [isComplete, setIsComplete] = useState<boolean>();
  const [chosenKind, setChosenKind] = useState<SubscriptionKind>();
  // As the row read when it was tapped: the status may change below the dialog.
  const [isRenewal, setIsRenewal] = useState(false);

  const load = () => void dispatch(readSubscriptions()).then(setIsComplete);
  useLoadOnFocus(load, String(isAuthorized));

  // Without its status a paid kind would read as inactive, and be bought again.
  const isKnown = !isEmpty(offered) && !(isAuthorized && isEmpty(statuses));

  const choose = (kind: SubscriptionKind) => {
    if (!PAYABLE_KIND.test(kind)) return;
    if (!isAuthorized) return navigate('Auth');
    setChosenKind(kind);
    setIsRenewal(Boolean(statuses[kind]?.status));
  };

  return (
    <>
      <Subscriptions
        kinds={isKnown || isComplete ? (Object.keys(offered) as SubscriptionKind[]) : []}
        statuses={statuses}
        isLoading={isComplete === undefined}
        hasFailed={isComplete === false}
        onRetry={() => {
          setIsComplete(undefined);
          load();
        }}
        onChoose={choose}
      />
      <ModalPaySubContainer
        mode="direct"
        name={chosenKind}
        isRenewal={isRenewal}
        onClose={() => setChosenKind(undefined)}
      />
    </>
  );
}
