import dayjs from 'dayjs';
import { Text, View } from 'react-native';

import { List } from '@/components/lists/List';
import { Colors } from '@/components/theme/Colors';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForExchangeAmount, countDigitsForExchangeCourse, trimSeparator } from '@/core/appHelpers';
import { darkMode } from '@/core/config';
import type { Numeric } from '@/core/decimal';
import { serviceClock } from '@/core/serviceClock';

import { sideOf } from '../../rules/tradeSides';
import type { ExchangeDeal, ReadStatus } from '../../state/records';
import { barShare, type DealRow, dealRows } from './dealRows';
import { exchangeDealsStyles as styles } from './exchangeDealsStyles';

type Scale = { main: string; last: string; lenghtRow: Numeric };

export type ExchangeDealsListProps = Scale & { deals: ExchangeDeal[]; status: ReadStatus; onReload: () => void };

const SIDES = {
  Buy: { color: Colors.GREEN, lightBar: Colors.HONEYDEW, darkBar: darkMode.GREEN_INDICATOR_COLOR },
  Sell: { color: Colors.ERROR, lightBar: Colors.PINK_LAVENDER, darkBar: darkMode.RED_INDICATOR_COLOR },
};

export function ExchangeDealsList({ deals, status, onReload, main, last, lenghtRow }: ExchangeDealsListProps) {
  const isLoading = status === 'unread' || status === 'running';

  return (
    <List
      data={isLoading ? [] : dealRows(deals, dayjs(serviceClock.now()).format('DD.MM.YYYY'))}
      renderListItem={({ item }) => <Deal {...item} main={main} last={last} lenghtRow={lenghtRow} />}
      initialNumToRender={16}
      isLoading={isLoading}
      hasFailed={status === 'failed'}
      onRefresh={onReload}
      contentContainerStyle={styles.rows}
    />
  );
}

function Deal({ deal: { sum, price_sum, time, type }, heading, main, last, lenghtRow }: DealRow & Scale) {
  const isDark = useDarkLook();
  const { color, lightBar, darkBar } = SIDES[sideOf({ type })];
  const share = barShare(sum, lenghtRow);

  return (
    <>
      {heading ? <BodyText style={styles.day}>{heading}</BodyText> : null}
      <View testID="deal" style={styles.deal}>
        <Text style={[styles.left, styles.figure, styles.amount, { color }]}>
          {trimSeparator(sum, countDigitsForExchangeAmount(main))}
        </Text>
        <BodyText style={[styles.centre, styles.figure]}>
          {trimSeparator(price_sum, countDigitsForExchangeCourse(main + last, last, price_sum))}
        </BodyText>
        <Caption style={[styles.right, styles.figure]}>{time}</Caption>
        {share > 0 && (
          <View style={[styles.bar, { width: `${share}%`, backgroundColor: isDark ? darkBar : lightBar }]} />
        )}
      </View>
    </>
  );
}
