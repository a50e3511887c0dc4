import { Card } from '@/components/cards/Card';

import type { OpenPair } from '../../../state/records';
import type { Change } from '../form/useDraft';
import { bookStyles as styles } from './bookStyles';
import { ConverterMenu } from './ConverterMenu';
import { Glass } from './Glass';
import { GlassLabels } from './GlassLabels';

type Props = { pair: OpenPair; unit: string; change: Change };

export const OrderBook = ({ pair, unit, change }: Props) => (
  <Card testID="order-book" style={styles.card}>
    <ConverterMenu
      secondCcy={pair.last}
      activeSecondCurrency={unit}
      setActiveSecondCurrency={(chosen) => change({ type: 'unitChosen', unit: chosen })}
    />
    <GlassLabels pair={pair} unit={unit} />
    <Glass pair={pair} unit={unit} change={change} />
  </Card>
);
