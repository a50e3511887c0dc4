import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BodyText, Caption } from '@/components/texts';
import { Tooltip } from '@/components/Tooltip';
import { useTranslate } from '@/core/localeService';

import { formatAmount } from '../../rules/formatAmount';
import { calculateNetworkCommission, percentNoteOf } from '../../rules/withdrawalFees';
import type { CheckedFees } from '../../state/addressRecords';
import { totalsStyles as styles } from './totalsStyles';

export const FeeRow = ({ label, tooltip, value }: { label: string; tooltip?: ReactNode; value: string }) => (
  <View style={styles.row}>
    <Caption style={styles.label}>{label}</Caption>
    {tooltip}
    <BodyText style={styles.value}>{value}</BodyText>
  </View>
);

type Props = { walletName: string; fees: CheckedFees };

export function OffchainItem({ walletName, fees, isEditing }: Props & { isEditing: boolean }) {
  const t = useTranslate();

  return (
    <FeeRow
      label={t('sendTransacrion.offChainTransferCommission')}
      tooltip={<Tooltip text={t('sendTransacrion.youAreSendingFundsToAnAddressBelonging')} disabled={isEditing} />}
      value={formatAmount(fees.offchainCommission, walletName)}
    />
  );
}

export function OnchainAnotherItem({ walletName, sum, fees }: Props & { sum: string }) {
  const t = useTranslate();
  const networkFee = formatAmount(calculateNetworkCommission(walletName, sum, fees), walletName);

  return (
    <>
      <FeeRow label={t('sendTransacrion.networkFee')} value={networkFee + percentNoteOf(walletName, sum)} />
      <FeeRow label={t('sendTransacrion.feeSite')} value={formatAmount(fees.profit, walletName)} />
    </>
  );
}
