import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { textStyles } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { PaymentTypeChips } from '../components/PaymentTypeChips';
import { SuspiciousMark } from '../components/SuspiciousMark';
import { TraderLine } from '../components/TraderLine';
import { formatRate } from '../rules/formatRate';
import { dealRangeText } from '../rules/offerRange';
import { SALE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';
import { showsPresence } from './filterRules';

type Props = {
  offer: P2POffer;
  userId: number | null;
  onOpen: (offer: P2POffer) => void;
  onOpenAuthor: (offer: P2POffer) => void;
};

const ACTIONS = {
  own: { title: 'tradeOffer.yourOffer', color: Colors.SECONDARY_TEXT_COLOR },
  sale: { title: 'tradeOffer.sale', color: Colors.ERROR },
  buy: { title: 'tradeOffer.buy', color: Colors.GREEN },
} as const;

/** The card of one offer in a list. Many are drawn in a fling, so it has no view and no subscription to spare. */
export function TradeOffer({ offer, userId, onOpen, onOpenAuthor }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const isOwn = offer.user_id === userId;
  const { title, color } = ACTIONS[isOwn ? 'own' : offer.type === SALE_OFFER ? 'buy' : 'sale'];
  const ink = isOwn && isDark ? darkModeStyles.secondaryTextColor : { color };
  const { body, caption } = textStyles(isDark);
  const rate = <Text style={[body, styles.rate]}>{formatRate(offer.price)}</Text>;

  return (
    <Card testID={`offer-${offer.id}`} style={styles.card}>
      <View style={styles.head}>
        <View>
          {offer.is_suspicious ? (
            <View style={styles.rateRow}>
              {rate}
              <SuspiciousMark text={t('tradeOfferDetail.suspiciousOfferRateIsTooDifferentFromTheMarketRate')} />
            </View>
          ) : (
            rate
          )}
          <Text style={caption}>{`${offer.currency}/${offer.crypto_cur}`}</Text>
        </View>
        <View style={styles.author}>
          <TraderLine
            trader={offer.user}
            isOnline={showsPresence(offer.crypto_cur, userId !== null) ? offer.user.online : undefined}
            isUnreliable={!isOwn && offer.user.canceled_orders_count > 0}
            onPress={() => onOpenAuthor(offer)}
          />
          <Text style={[caption, styles.range]}>{`${t('myOffer.deal')} ${dealRangeText(offer)}`}</Text>
        </View>
      </View>
      <PaymentTypeChips offer={offer} style={[styles.payments, isDark && darkModeStyles.darkBlueLine]} />
      <Touchable adjoins onPress={() => onOpen(offer)} style={[styles.action, { borderColor: color }]}>
        {isOwn && <AppIcon name="user" size={sp(16)} style={ink} />}
        <Text style={[styles.actionTitle, ink]}>{t(title)}</Text>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: sp(12), marginBottom: width(8) },
  head: { flexDirection: 'row', gap: width(12) },
  rateRow: { flexDirection: 'row', alignItems: 'center', gap: width(6) },
  rate: { marginBottom: sp(2), fontFamily: fontFamily.Roboto700, fontSize: sp(20) },
  author: { flex: 1, minWidth: 0, alignItems: 'flex-end', gap: sp(3) },
  range: { textAlign: 'right' },
  payments: { paddingTop: sp(12), borderTopWidth: 1, borderTopColor: Colors.BACKGROUND },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: width(8),
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 22,
  },
  actionTitle: { fontFamily: fontFamily.Roboto700, fontSize: sp(14), textTransform: 'uppercase' },
});
