import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { Card } from '@/components/cards/Card';
import { Colors } from '@/components/theme/Colors';
import { Figure } from '@/components/typography/figures';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { fontFamily, height, width } from '@/core/config';
import { isZero, type Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { LifeCountdown } from '../../components/LifeCountdown';
import { PaymentTypeChips } from '../../components/PaymentTypeChips';
import { isSwitchedOn, lifeOf } from '../../rules/offerLife';
import { actualDealRange, chosenDealRange, dailyTurnover } from '../../rules/ownOfferLimits';
import type { P2POffer } from '../../state/offerRecords';

type Props = { offer: P2POffer; isMoratorium: boolean; isBusy: boolean; onUpdateTimer: () => void };

export function InfoCard(props: Props) {
  const { offer } = props;
  const t = useTranslate();
  const coin = offer.crypto_cur;
  const turnover = dailyTurnover(offer);
  const rules = offer.rules.trim();

  const coinFigure = (label: string, amount: Numeric) =>
    !isZero(amount) && <Figure label={label} value={`${trimSeparator(amount, countDigitsForCcy(coin))} ${coin}`} />;

  return (
    <Card isSpaced>
      {coinFigure(t('muOfferDetail.balanceWithoutTransactions'), offer.limit_data.available)}
      {coinFigure(t('muOfferDetail.dealsInOfferOn'), offer.limit_data.complete)}
      {isSwitchedOn(offer) && <OfferLife {...props} />}
      <View style={styles.figure}>
        <Caption>{t('muOfferDetail.paymentMethod')}</Caption>
        <PaymentTypeChips offer={offer} />
      </View>
      <Figure label={t('muOfferDetail.limitPerTrade')} value={chosenDealRange(offer)} />
      <Figure label={t('muOfferDetail.actualLimitPerTrade')} value={actualDealRange(offer)} />
      {turnover && <Figure label={t('muOfferDetail.dailyTurnover')} value={t('muOfferDetail.daySumLeft', turnover)} />}
      {rules ? <Figure label={t('muOfferDetail.termsTransaction')} value={rules} valueStyle={styles.rules} /> : null}
    </Card>
  );
}

/** An offer that is loaded in its last hour can be prolonged. */
function OfferLife({ offer, isMoratorium, isBusy, onUpdateTimer }: Props) {
  const t = useTranslate();
  const life = useMemo(() => lifeOf(offer), [offer]);
  const canProlong = life?.isLastHour && !isMoratorium;

  return (
    <View style={styles.figure}>
      <Caption>{t('muOfferDetail.offerLife')}</Caption>
      <View style={styles.life}>
        {life ? <LifeCountdown endsAt={life.endsAt} style={canProlong && styles.urgent} /> : <BodyText>—</BodyText>}
        {canProlong && <TextButton title={t('muOfferDetail.prolong')} disabled={isBusy} onPress={onUpdateTimer} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { gap: height(6) },
  life: { flexDirection: 'row', alignItems: 'center', gap: width(20) },
  urgent: { color: Colors.ERROR },
  rules: { fontFamily: fontFamily.Roboto },
});
