import { useState } from 'react';

import { CodeWordModal } from '@/CodeWord';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { navigate } from '@/core/navigationService';
import type { RouteParams, ScreenProps } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';
import { selectAccountId, selectHasCodeWord, selectIsAuthorized, selectIsMoratorium } from '@/store/selectors';
import { selectAvailable } from '@/Wallet/state';

import { selectDealRequisites } from '../state/deals/dealSelectors';
import { ConfirmDealModal } from './ConfirmDealModal';
import { termsOf } from './form/dealDraft';
import { obstacleOf, orderOf } from './form/dealOrder';
import { useFormerRate } from './form/formerRate';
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
  const { draft, change, failure, loadOffer, checkDraft, isLoading } = useDealDraft(
    params.offerId,
    params.offerConditions,
  );
  const { offer } = draft;
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const userId = useAppSelector(selectAccountId);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const requisites = useAppSelector(selectDealRequisites);
  const balance = useAppSelector((state) => selectAvailable(state, offer?.crypto_cur ?? ''));
  const [codeWordModal, setCodeWordModal] = useState(false);
  const opening = useDealOpening({ coin: offer?.crypto_cur, close, disarm: () => change({ type: 'outcomeUnknown' }) });

  // The user's own deal may take the rest of the offer before its answer has come.
  const obstacle = offer && !opening.isSending ? obstacleOf(offer, userId) : undefined;
  const order = isMoratorium || obstacle ? undefined : orderOf(draft, requisites);
  const seenRate = useFormerRate(params, offer);

  const askToConfirm = () => {
    if (!isAuthorized) {
      close();
      navigate('Auth');
    } else if (!hasCodeWord) {
      setCodeWordModal(true);
    } else if (offer) {
      change({ type: 'confirmationAsked' });
      opening.openConfirmModal(offer);
      // The deal is made at the service's rate of the moment, whose news may have been lost.
      void loadOffer();
    }
  };

  /** Nothing in the request holds the service to the rate, so the offer is read once more right before it. */
  const checkOrder = async () => {
    const present = await checkDraft();
    if (!present?.offer || obstacleOf(present.offer, userId) || termsOf(present) !== termsOf(draft)) return undefined;
    const presentOrder = orderOf(present, requisites);
    return presentOrder && { order: presentOrder, offer: present.offer };
  };

  const openOwnOffer = () => {
    close();
    navigate('MyOfferDetail', { offerId: params.offerId });
  };

  return (
    <>
      <TradeOfferDetail
        draft={draft}
        change={change}
        pending={{ failure, onRetry: () => void loadOffer() }}
        obstacle={obstacle}
        formerRate={seenRate}
        isAuthorized={isAuthorized}
        availableBalance={balance}
        isMoratorium={isMoratorium}
        isValid={!!order}
        isSending={opening.isSending}
        onMakeDeal={askToConfirm}
        onOpenOwnOffer={openOwnOffer}
      />
      <CodeWordModal codeWordModal={codeWordModal} setCodeWordModal={setCodeWordModal} />
      {offer && (
        <ConfirmDealModal
          isOpen={opening.isConfirming}
          closeModal={opening.closeConfirmModal}
          draft={draft}
          offer={offer}
          formerRate={seenRate}
          isInactive={obstacle === 'inactive'}
          isBusy={isLoading || opening.isSending}
          onConfirm={order && (() => opening.makeDeal(checkOrder))}
        />
      )}
    </>
  );
}
