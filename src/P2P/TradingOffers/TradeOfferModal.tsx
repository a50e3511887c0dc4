import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { height } from '@/core/config';
import { toPlain } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsZizTradingAvailable } from '@/store/selectors';
import { checkTradingZizAvailable } from '@/store/settings/actions/restrictions';

import { PendingOffer } from '../components/PendingOffer';
import { isOfferInactive } from '../rules/offerRange';
import type { P2POffer } from '../state/offerRecords';
import { selectTradingOffer, selectTradingOfferFailure } from '../state/tradingOffers/tradingOffersSelectors';
import { ChangedRateNotice } from './ChangedRateNotice';
import { OfferConditions } from './OfferConditions';

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  /** The offer as its card shows it; the window shows it as it has just been loaded. */
  listed: P2POffer;
  userId: number | null;
  onOpenAuthor: (offer: P2POffer) => void;
  onReload: () => void;
  onRefreshList: () => void;
};

/** What a user reads before opening a deal. */
export function TradeOfferModal(props: Props) {
  const { isOpen, closeModal, listed, userId, onOpenAuthor, onReload, onRefreshList } = props;
  const t = useTranslate();
  const loaded = useAppSelector((state) => selectTradingOffer(state, listed.id));
  const failure = useAppSelector((state) => selectTradingOfferFailure(state, listed.id));

  const goOn = ({ price, currency, rules, reaction_time, transaction_time }: P2POffer) => {
    closeModal();
    navigate('TradeOfferDetail', {
      offerId: listed.id,
      offerPrice: toPlain(price),
      offerFiat: currency,
      offerConditions: { rules, reaction_time, transaction_time },
    });
  };
  const decline = () => {
    closeModal();
    onRefreshList();
  };

  return (
    <BottomSheetModal
      isOpen={isOpen}
      closeModal={closeModal}
      title={t('tradeOffer.sellingCcyForOffer', { ccy: listed.crypto_cur, number: listed.id })}
      modalBodyStyle={styles.body}
      footer={loaded && <Consent offer={loaded} onPress={() => goOn(loaded)} />}
    >
      {loaded ? (
        <>
          <OfferConditions offer={loaded} userId={userId} onOpenAuthor={() => onOpenAuthor(loaded)} />
          {isOpen && <ChangedRateNotice listed={listed} loaded={loaded} onDecline={decline} />}
        </>
      ) : (
        <View style={styles.pending}>
          <PendingOffer failure={failure} onRetry={onReload} />
        </View>
      )}
    </BottomSheetModal>
  );
}

function Consent({ offer, onPress }: { offer: P2POffer; onPress: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isZizTraded = useAppSelector(selectIsZizTradingAvailable);
  const isZiz = offer.crypto_cur.toUpperCase() === 'ZIZ';
  useEffect(() => {
    if (isZiz) void dispatch(checkTradingZizAvailable());
  }, [dispatch, isZiz]);

  if (isOfferInactive(offer)) return <TradingNotAvailableWarning warningText={t('added.offerNotActive')} />;
  if (isZiz && !isZizTraded) return <TradingNotAvailableWarning />;
  return <Button title={t('tradeOfferDetail.iHaveReadConditions')} onPress={onPress} />;
}

const styles = StyleSheet.create({
  body: { gap: height(18), paddingBottom: height(24) },
  pending: { minHeight: height(300) },
});
