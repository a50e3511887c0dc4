import { View } from 'react-native';

import { PickerField } from '@/components/inputs/PickerField';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { FigureRow } from '@/components/typography/figures';
import { Caption } from '@/components/typography/texts';
import { add } from '@/core/decimal';
import { type Translate, useTranslate } from '@/core/localeService';

import { formatAmount } from '../../rules/formatAmount';
import type { CheckedFees } from '../../state/addresses/addressRecords';
import type { NetworkFeePriority } from '../../state/withdrawalRecords';
import { totalsStyles as styles } from './totalsStyles';

type Props = {
  fees: CheckedFees;
  isEditing: boolean;
  networkFeePriority: NetworkFeePriority;
  setNetworkFeePriority: (priority: NetworkFeePriority) => void;
};

const prioritiesOf = (t: Translate): { value: NetworkFeePriority; label: string; timeHint: string }[] => [
  {
    value: 'LOW',
    label: t('sendTransacrion.low'),
    timeHint: t('sendTransacrion.transactionWillFallHours', { countBlocks: 24, countHours: 4 }),
  },
  {
    value: 'MEDIUM',
    label: t('sendTransacrion.medium'),
    timeHint: t('sendTransacrion.transactionWillFallHours', { countBlocks: 12, countHours: 2 }),
  },
  {
    value: 'HIGH',
    label: t('sendTransacrion.high'),
    timeHint: t('sendTransacrion.transactionWillFallMinutes', { countBlocks: 3, countMinutes: 30 }),
  },
];

/** The reserve for a bitcoin transfer, which includes the site's fee and is the same at every priority. */
export function OnchainBTCItem({ fees, isEditing, networkFeePriority, setNetworkFeePriority }: Props) {
  const t = useTranslate();
  const priorities = prioritiesOf(t);
  const networkFee = t('sendTransacrion.networkFee');
  const tooltip = (
    <Tooltip text={t('sendTransacrion.theBTCNetworkCommissionDependsOnTheNetworkLoad')} disabled={isEditing} />
  );

  return (
    <>
      <FigureRow
        label={t('sendTransacrion.reservedForNetwork')}
        tooltip={tooltip}
        value={formatAmount(add(fees.onchainCommission, fees.profit), 'BTC')}
      />
      <View style={styles.priority}>
        <Caption>{networkFee}</Caption>
        <View style={styles.row}>
          <PickerField
            editable
            placeholder={networkFee}
            list={priorities}
            selectedValue={networkFeePriority}
            onChange={setNetworkFeePriority}
            style={styles.picker}
          />
          {tooltip}
          <Caption style={styles.timeHint}>
            {priorities.find(({ value }) => value === networkFeePriority)?.timeHint}
          </Caption>
        </View>
      </View>
    </>
  );
}
