import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useTabVisit } from '@/components/tabs/useTabVisit';
import { navigate, push } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';
import { ModalPaySubContainer, usePaySubGate } from '@/GuardDialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { SALE_OFFER, oppositeSide } from '../rules/offerSides';
import type { OfferType, P2POffer, TradingOffersFilters } from '../state/offerRecords';
import { getOfferDetail } from '../state/tradingOffers/tradingOffersActions';
import { isNarrowed, showsPresence } from './filterRules';
import { gateOfNewOffer, gateOfOffer } from './offerGates';
import { TradeOfferModal } from './TradeOfferModal';
import { TradingOffers } from './TradingOffers';
import { TradingOffersFilter } from './TradingOffersFilter';
import { useOfferFilters } from './useOfferFilters';
import { useOfferPages } from './useOfferPages';

type Props = { coin: string; type: OfferType; userId: number | null };

export function TradingOffersContainer({ coin, type, userId }: Props) {
  const dispatch = useAppDispatch();
  const isAuthorized = userId !== null;
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const { filters, changeFilters } = useOfferFilters(coin, type, isAuthorized);
  const pages = useOfferPages(type, filters);
  const { passGate, gateDialog } = usePaySubGate();
  const [openWindow, setOpenWindow] = useState<'filter' | 'offer'>();
  // Stays while its window fades.
  const [tapped, setTapped] = useState<P2POffer>();
  const listName = `trading_offers_${type === SALE_OFFER ? 'buy' : 'sale'}_${coin.toLowerCase()}`;
  useTabVisit(listName);

  const closeWindow = () => setOpenWindow(undefined);

  const loadOffer = ({ id }: P2POffer) => void dispatch(getOfferDetail(id));
  // A screen that has covered the window may have put another offer in its place.
  useLoadOnFocus((reason) => reason === 'focus' && openWindow === 'offer' && tapped && loadOffer(tapped));

  const openOffer = (offer: P2POffer) =>
    passGate(gateOfOffer(offer), () => {
      if (offer.user_id === userId) return navigate('MyOfferDetail', { offerId: offer.id });
      loadOffer(offer);
      setTapped(offer);
      setOpenWindow('offer');
    });

  const goToProfile = ({ user_id }: P2POffer) => {
    closeWindow();
    if (isAuthorized) push('AlienProfile', { id: user_id });
    else navigate('Auth');
  };

  const createOffer = () =>
    passGate(gateOfNewOffer(coin, type), () => navigate('CreateOffer', { type: oppositeSide(type) }));

  const toggleOnline = () => {
    if (!pages.isBusy) changeFilters({ isOnline: !filters?.isOnline });
  };

  // The switch is left out, or a guest's "off" would be stored for the user who signs in next.
  const takeFilters = ({ isOnline: _isOnline, ...chosen }: TradingOffersFilters) =>
    changeFilters({ ...chosen, search: chosen.search.trim() });

  const applyFilters = (chosen: TradingOffersFilters) => {
    takeFilters(chosen);
    logEvent(`filter_${listName}`);
  };

  return (
    <>
      <TradingOffers
        type={type}
        userId={userId}
        pages={pages}
        isOnlineOnly={filters?.isOnline ?? false}
        isNarrowed={filters ? isNarrowed(filters, coin) : false}
        onToggleOnline={showsPresence(coin, isAuthorized) ? toggleOnline : undefined}
        onOpenFilter={() => setOpenWindow('filter')}
        onOpenOffer={openOffer}
        onOpenAuthor={goToProfile}
        onCreateOffer={isAuthorized && !isMoratorium ? createOffer : undefined}
      />
      {filters && (
        <TradingOffersFilter
          isOpen={openWindow === 'filter'}
          closeModal={closeWindow}
          coin={coin}
          type={type}
          isAuthorized={isAuthorized}
          filters={filters}
          onApply={applyFilters}
          onReset={takeFilters}
        />
      )}
      {tapped && (
        <TradeOfferModal
          isOpen={openWindow === 'offer'}
          closeModal={closeWindow}
          listed={tapped}
          userId={userId}
          onOpenAuthor={goToProfile}
          onReload={() => loadOffer(tapped)}
          onRefreshList={pages.onRefresh}
        />
      )}
      <ModalPaySubContainer {...gateDialog} />
    </>
  );
}
