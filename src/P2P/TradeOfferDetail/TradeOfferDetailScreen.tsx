import { useState } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { navigate } from '@/core/navigationService';
import type { RouteParams, ScreenProps } from '@/core/routes';
import { CodeWordModal } from '@/GuardDialogs';
import { useAppSelector } from '@/store/hooks';
import { selectHasCodeWord, selectIsAuthorized, selectIsMoratorium } from '@/store/selectors';
import { selectAvailable } from '@/Wallet/state';

import { selectDealRequisites } from '../state/deals/dealSelectors';
import { ConfirmDealModal } from './ConfirmDealModal';
import { orderOf } from './form/dealOrder';
import { formerRate } from './form/formerRate';
import { TradeOfferDetail } from './TradeOfferDetail';
import { useDealDraft } from './useDealDraft';
import { useDealOpening } from './useDealOpening';

export const TradeOfferDetailScreen = ({ navigation, route }: ScreenProps<'TradeOfferDetail'>) => (
  <TradeOfferDetailContainer
    key={route.params.offerId}
    params={route.params}
    close={() => closeOwnRoute(navigation, route)}
  />
);

function TradeOfferDetailContainer({ params, close }: { params: RouteParams['TradeOfferDetail']; close: () => void }) {
  const [draft, send] = useDealDraft(params.offerId);
  const { offer } = draft;
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const requisites = useAppSelector(selectDealRequisites);
  const balance = useAppSelector((state) => selectAvailable(state, offer?.crypto_cur ?? ''));
  const [codeWordModal, setCodeWordModal] = useState(false);
  const opening = useDealOpening({ close, disarm: () => send({ type: 'outcomeUnknown' }) });

  const order = isMoratorium ? undefined : orderOf(draft, requisites);
  const seenRate = offer && formerRate(params, offer);

  const askToConfirm = () => {
    if (!isAuthorized) {
      close();
      navigate('Auth');
    } else if (!hasCodeWord) {
      setCodeWordModal(true);
    } else if (offer) {
      send({ type: 'confirmationAsked' });
      opening.openConfirmModal(offer);
    }
  };

  return (
    <>
      <TradeOfferDetail
        draft={draft}
        send={send}
        formerRate={seenRate}
        availableBalance={isAuthorized ? balance : undefined}
        requisites={requisites}
        isMoratorium={isMoratorium}
        isValid={!!order}
        isSending={opening.isSending}
        onMakeDeal={askToConfirm}
      />
      <CodeWordModal codeWordModal={codeWordModal} setCodeWordModal={setCodeWordModal} />
      {offer && (
        <ConfirmDealModal
          isOpen={opening.isConfirming}
          closeModal={opening.closeConfirmModal}
          offer={offer}
          count={draft.count}
          countInCurrency={draft.countInCurrency}
          formerRate={seenRate}
          isSending={opening.isSending}
          onConfirm={order && (() => opening.makeDeal(order, offer))}
        />
      )}
    </>
  );
}
