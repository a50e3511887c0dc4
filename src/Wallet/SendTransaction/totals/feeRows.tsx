import { Tooltip } from '@/components/tooltips/Tooltip';
import { FigureRow } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';

import { formatAmount } from '../../rules/formatAmount';
import { calculateNetworkCommission, percentNoteOf } from '../../rules/withdrawalFees';
import type { CheckedFees } from '../../state/addresses/addressRecords';

type Props = { walletName: string; fees: CheckedFees };

export function OffchainItem({ walletName, fees, isEditing }: Props & { isEditing: boolean }) {
  const t = useTranslate();

  return (
    <FigureRow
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
      <FigureRow label={t('sendTransacrion.networkFee')} value={networkFee + percentNoteOf(walletName, sum)} />
      <FigureRow label={t('sendTransacrion.feeSite')} value={formatAmount(fees.profit, walletName)} />
    </>
  );
}
