import { useAppSelector } from '@/store/hooks';
import { selectAccountId } from '@/store/selectors';

import { PURCHASE_OFFER, SALE_OFFER } from '../rules/offerSides';
import type { OfferType } from '../state/offerRecords';
import { selectCryptoCurrency } from '../state/selectors';
import { TradingOffersContainer } from './TradingOffersContainer';

/** The user buys from those who sell. */
export const TradingOffersBuyScreen = () => <OffersOfType type={SALE_OFFER} />;
export const TradingOffersSaleScreen = () => <OffersOfType type={PURCHASE_OFFER} />;

function OffersOfType({ type }: { type: OfferType }) {
  const coin = useAppSelector(selectCryptoCurrency);
  const userId = useAppSelector(selectAccountId);
  // A guest has other filters than a user, and each user other favourites: the list starts anew.
  return coin ? <TradingOffersContainer key={`${coin}-${userId}`} coin={coin} type={type} userId={userId} /> : null;
}
