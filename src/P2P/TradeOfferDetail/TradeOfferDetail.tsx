import { StyleSheet, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { Button } from '@/components/buttons/Button';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { width } from '@/core/config';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { PendingOffer, type PendingOfferProps } from '../components/PendingOffer';
import { RequisitesCard } from '../components/RequisitesCard';
import type { Rate } from '../rules/formatRate';
import { PURCHASE_OFFER, SALE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';
import { GeneralCard } from './cards/GeneralCard';
import { PaymentMethod } from './cards/PaymentMethod';
import { TermsTransaction } from './cards/TermsTransaction';
import type { DealDraft, DealEvent } from './form/dealDraft';
import type { obstacleOf } from './form/dealOrder';

type Props = {
  draft: DealDraft;
  change: (event: DealEvent) => void;
  pending: PendingOfferProps;
  obstacle: ReturnType<typeof obstacleOf>;
  formerRate: Rate | undefined;
  isAuthorized: boolean;
  /** Undefined while it is not known. */
  availableBalance: Numeric;
  isMoratorium: boolean;
  isValid: boolean;
  isSending: boolean;
  onMakeDeal: () => void;
  onOpenOwnOffer: () => void;
};

export function TradeOfferDetail(props: Props) {
  const { draft, change, obstacle, isSending } = props;
  const { offer } = draft;
  const t = useTranslate();

  const titleOf = ({ type, crypto_cur, id }: P2POffer) =>
    [
      t('tradeOfferDetail.you'),
      t(type === SALE_OFFER ? 'tradeOfferDetail.buy' : 'tradeOfferDetail.selling'),
      crypto_cur,
      t('tradeOfferDetail.byOfferOn'),
      t(type === SALE_OFFER ? 'tradeOfferDetail.sale' : 'tradeOfferDetail.purchase'),
      `№${id}`,
    ].join(' ');

  const renderFoot = () => {
    if (obstacle === 'own') return <Button title={t('tradeOffer.yourOffer')} onPress={props.onOpenOwnOffer} />;
    if (obstacle) return <TradingNotAvailableWarning warningText={t('added.offerNotActive')} />;
    if (props.isMoratorium) return null;
    return (
      <Button
        title={t('tradeOfferDetail.haveDeal')}
        onPress={props.onMakeDeal}
        disabled={!props.isValid || isSending}
        isLoading={isSending}
      />
    );
  };

  return (
    <View testID="deal-opening" style={styles.fill}>
      <HeaderContainer isBack title={offer ? titleOf(offer) : '...'} />
      <MoratoriumContainer />
      {offer && <UnknownOutcomeLinks places={['deals']} thing={offer.crypto_cur} />}
      {offer ? (
        <AboveKeyboard foot={renderFoot()}>
          <ScrollArea contentContainerStyle={styles.cards}>
            <TermsTransaction offer={offer} draft={draft} />
            <GeneralCard
              offer={offer}
              draft={draft}
              change={change}
              formerRate={props.formerRate}
              isAuthorized={props.isAuthorized}
              availableBalance={props.availableBalance}
            />
            <PaymentMethod
              offer={offer}
              draft={draft}
              onChangePaymentType={(paymentType) => change({ type: 'paymentTypeChosen', paymentType })}
            />
            {offer.type === PURCHASE_OFFER && (
              <RequisitesCard
                hasEmptyChoice
                choice={draft.requisites}
                onChange={(changes) => change({ type: 'requisitesChanged', changes })}
              />
            )}
          </ScrollArea>
        </AboveKeyboard>
      ) : (
        <PendingOffer {...props.pending} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { gap: width(8), padding: width(16) },
});
