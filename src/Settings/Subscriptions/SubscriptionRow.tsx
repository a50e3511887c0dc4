/*
 * Draws one kind of subscription as a pressable card: picture, translated title, state, and a tick
 * if it is paid. It holds no state of its own and leaves the meaning of a tap to its parent.
 */
import { Image, View } from 'react-native';

import active from '@/assets/img/active.png';
import market from '@/assets/img/market.png';
import trade from '@/assets/img/trade.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { Colors } from '@/components/theme/Colors';
import { BodyText, Caption } from '@/components/typography/texts';
import { darkMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { SubscriptionKind, SubscriptionStatus } from '@/store/settings/records';

import { subscriptionsStyles as styles } from './subscriptionsStyles';

/**
 * A missing record and a record with a falsy status look the same: the row reads as inactive and
 * has no tick.
 */
type Props = { kind: SubscriptionKind; paid?: SubscriptionStatus; onPress: () => void };

export function SubscriptionRow({ kind, paid, onPress }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  // The kind selects both picture and title. "seller_ziz_btc" contains "seller" and gets the
  // market picture, "trader_ziz_btc" gets the trade one, and the title key becomes
  // "settings.seller_ziz_btc", so each kind offered needs a translation under that key.
  return (
    <Touchable adjoins onPress={onPress} style={styles.rowRoom}>
      <Card style={styles.row}>
        <Image aria-hidden source={kind.includes('seller') ? market : trade} style={styles.picture} />
        <View style={styles.texts}>
          <BodyText style={styles.title}>{t(`settings.${kind}`)}</BodyText>
          {paid?.status ? (
            <Caption>
              {t('settings.activeSub')} <BodyText style={styles.date}>{paid.date}</BodyText>
            </Caption>
          ) : (
            <Caption style={styles.inactive}>{t('settings.unactiveSub')}</Caption>
          )}
        </View>
        {paid?.status ? (
          <Image
            aria-hidden
            source={active}
            tintColor={isDark ? darkMode.BLUE_COLOR : Colors.BLUE}
            style={styles.tick}
          />
        ) : null}
      </Card>
    </Touchable>
  );
}
