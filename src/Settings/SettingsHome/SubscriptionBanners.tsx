/*
 * Two pressable banners for the settings menu, each leading to its own subscription screen. Both
 * read the store through selectors, reduce what they find to a picture, a title and an optional
 * figure, and hand that to one shared card, so the layout exists once and the two differ only in
 * data. The banners request nothing themselves: they redraw when the selected part of the store
 * changes.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import zizOff from '@/assets/img/banner-sub-off.png';
import zizOn from '@/assets/img/banner-sub-on.png';
import zorOff from '@/assets/img/banner-zor-sub-off.png';
import zorOn from '@/assets/img/banner-zor-sub-on.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { BodyText } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { isPositive, toPlain } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectSubscriptionStatuses, selectZorLimit } from '@/store/selectors';

export function ZizBanner() {
  const t = useTranslate();
  // Entries may be undefined, hence the optional chaining in the filter. Such an entry still
  // counts in the total: three entries of which two have a truthy status read "2/3".
  const statuses = Object.values(useAppSelector(selectSubscriptionStatuses));
  const active = statuses.filter((subscription) => subscription?.status).length;

  // An empty map shows the unknown figure, because "0/0" would look like a real answer.
  return (
    <Banner
      picture={active > 0 ? zizOn : zizOff}
      title={t('settings.subsZiz')}
      value={statuses.length > 0 ? `${active}/${statuses.length}` : UNKNOWN_FIGURE}
      onPress={() => navigate('Subscriptions')}
    />
  );
}

export function ZorBanner() {
  const t = useTranslate();
  const limit = useAppSelector(selectZorLimit);
  // Only a positive limit adds a value. Otherwise the key is absent, and the banner draws its
  // title alone.
  const face = isPositive(limit)
    ? { picture: zorOn, title: t('settings.activeSubUrLimit'), value: `${toPlain(limit)} ZOR` }
    : { picture: zorOff, title: t('settings.subZor2') };

  return <Banner {...face} onPress={() => navigate('SubscriptionsZor')} />;
}

/**
 * An empty value is treated like a missing one, as the banner tests it for truthiness.
 */
type Props = { picture: ImageSourcePropType; title: string; value?: string; onPress: () => void };

const Banner = ({ picture, title, value, onPress }: Props) => (
  <Touchable adjoins onPress={onPress}>
    <Card style={styles.card}>
      <View style={styles.pictureBox}>
        <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.line}>
        <BodyText style={styles.title}>{title}</BodyText>
        {value ? <BodyText style={styles.value}>{value}</BodyText> : null}
      </View>
    </Card>
  </Touchable>
);

const styles = StyleSheet.create({
  // As round as the pictures' own corners.
  card: { padding: 0, overflow: 'hidden', borderRadius: width(12) },
  pictureBox: { aspectRatio: 382 / 118 },
  picture: { width: '100%', height: '100%' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    paddingHorizontal: width(16),
    paddingVertical: width(12),
  },
  title: { flex: 1, fontSize: sp(16) },
  value: { maxWidth: '60%', fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
});
