import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CodeWordModal } from '@/CodeWord';
import { useLatest } from '@/components/hooks/useLatest';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useEmptyAfterLostAnswer } from '@/components/hooks/useLostAnswer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { Spinner } from '@/components/Spinner';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectCurrency,
  selectHasCodeWord,
  selectIsAuthorized,
  selectIsMoratorium,
  selectIsZizTradingAvailable,
} from '@/store/selectors';
import { loadMissingBalances } from '@/Wallet/state';
import { selectWalletEntry } from '@/Wallet/state/selectors';

import { oppositeSide } from '../rules/offerSides';
import { offerLink } from '../rules/ownOffer';
import type { MyOffersFilters, OfferForm, OfferFormType } from '../state/offerRecords';
import { createTemplate } from '../state/tradingOffers/tradingOffersActions';
import {
  selectIsEditorBusy,
  selectIsSavingTemplate,
  selectOfferCountries,
  selectOfferCurrencies,
} from '../state/tradingOffers/tradingOffersSelectors';
import { ModalCopy } from './cards/ModalCopy';
import { CreateOffer } from './CreateOffer';
import { settled } from './form/amounts';
import { checkValidate } from './form/checkValidate';
import { offerOf, templateOf } from './form/payload';
import { useCoolDown } from './form/useCoolDown';
import { useDraft } from './form/useDraft';
import { useSending } from './form/useSending';

type Props = {
  type: OfferFormType;
  /** With `data`, for a change. */
  offerId?: number;
  data?: OfferForm;
  /** Of the list of own offers, which loads again after a change. */
  filters?: MyOffersFilters;
  leave: () => void;
  restart: () => void;
};

export function CreateOfferContainer({ type, offerId, data, filters, leave, restart }: Props) {
  const dispatch = useAppDispatch();
  const { draft, change, isOpened, isSettled, reloadLists } = useDraft(type, data, offerId);
  const { cryptoCurrency: coin, currency: fiat } = draft;
  const { send, isSent, hiddenOfferId } = useSending({ offerId, filters, leave, restart });
  // An offer that stays in its own fiat is no new one.
  const coolDown = useCoolDown(coin === 'ZOR' && fiat !== draft.original?.currency ? fiat : '', oppositeSide(type));

  const balance = useAppSelector((state) => selectWalletEntry(state, coin.toUpperCase())?.available);
  const countries = useAppSelector(selectOfferCountries);
  const fiats = useAppSelector((state) => selectOfferCurrencies(state, coin));
  const displayCurrency = useAppSelector(selectCurrency);
  const isBusy = useAppSelector(selectIsEditorBusy);
  const isLoading = isBusy || !isSettled;
  const isSavingTemplate = useAppSelector(selectIsSavingTemplate);
  const isTradingAvailable = useAppSelector((state) => coin !== 'ZIZ' || selectIsZizTradingAvailable(state));
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const [codeWordModal, setCodeWordModal] = useState(!hasCodeWord);
  useLeaveWhenBarred(leave);
  useLoadOnFocus(() => dispatch(loadMissingBalances()));

  useEmptyAfterLostAnswer('offers', offerId ? undefined : coin.toUpperCase(), () => {
    for (const field of ['count', 'course'] as const) change({ kind: 'amountTyped', field, text: '' });
  });

  // Read at the tap, so that the buttons are not redrawn with every key.
  const draftRef = useLatest(draft);
  const submit = () => {
    change({ kind: 'submitted' });
    return settled(draftRef.current);
  };
  const createOffer = () => {
    const final = submit();
    if (checkValidate(final, balance).isValid) void send(offerOf(final, countries), final);
  };
  const vCreateTemplate = () => void dispatch(createTemplate(templateOf(submit(), countries)));
  const clearData = () => {
    const usual = fiats?.find(({ identify }) => identify === displayCurrency.toUpperCase()) ?? fiats?.[0];
    change({ kind: 'cleared', fiat: usual?.identify ?? '' });
  };

  return (
    <>
      {isOpened ? (
        <CreateOffer
          draft={draft}
          // What is sent is what stood there at the tap, so it stays until the answer.
          change={isSent ? () => {} : change}
          balance={balance}
          coolDown={coolDown}
          isChange={!!offerId}
          isLoading={isLoading}
          isSent={isSent}
          isSavingTemplate={isSavingTemplate}
          isTradingAvailable={isTradingAvailable}
          onReload={reloadLists}
          createOffer={createOffer}
          vCreateTemplate={vCreateTemplate}
          clearData={clearData}
        />
      ) : !draft.isFilled && reloadLists ? (
        <ErrorPanel onRetry={reloadLists} isLoading={isBusy} />
      ) : (
        <Spinner size="small" style={styles.waiting} />
      )}
      <CodeWordModal codeWordModal={codeWordModal && isOpened} setCodeWordModal={setCodeWordModal} goBack={leave} />
      {hiddenOfferId !== undefined && <ModalCopy offerLink={offerLink(hiddenOfferId)} onClose={leave} />}
    </>
  );
}

function useLeaveWhenBarred(leave: () => void) {
  const isBarred = useAppSelector((state) => selectIsMoratorium(state) || !selectIsAuthorized(state));
  const onBarred = useEffectEvent(leave);
  useEffect(() => {
    if (isBarred) onBarred();
  }, [isBarred]);
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1 },
});
