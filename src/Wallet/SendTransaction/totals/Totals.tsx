import { Card } from '@/components/cards/Card';
import { Spinner } from '@/components/Spinner';

import { isOnZorNetwork } from '../../rules/addressFormat';
import type { CheckedFees } from '../../state/addresses/addressRecords';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { OffchainItem, OnchainAnotherItem } from './feeRows';
import { OnchainBTCItem } from './OnchainBTCItem';
import { TotalConclusionItem } from './TotalConclusionItem';
import { totalsStyles as styles } from './totalsStyles';

type Props = Pick<WithdrawalForm, 'draft' | 'change' | 'destination' | 'cost'>;

/** What the withdrawal costs. No figure shows before the service has named the fees of this destination. */
export function Totals({ draft, change, destination, cost }: Props) {
  const { walletName } = draft;
  const { fees, status } = destination;
  if (isOnZorNetwork(walletName) || (!fees && status !== 'checking')) return null;
  if (!fees) {
    return (
      <Card>
        <Spinner style={styles.spinner} />
      </Card>
    );
  }

  return (
    <Card testID="totals" style={styles.card}>
      <TotalConclusionItem finalSum={cost.finalSum} walletName={walletName} isNotEnoughMoney={cost.isNotEnoughMoney} />
      <FeeRows draft={draft} change={change} sum={cost.sum} fees={fees} />
    </Card>
  );
}

function FeeRows({ draft, change, sum, fees }: Pick<Props, 'draft' | 'change'> & { sum: string; fees: CheckedFees }) {
  const { walletName } = draft;
  const isEditing = draft.focus !== undefined;
  if (fees.isVordaAddress) return <OffchainItem walletName={walletName} fees={fees} isEditing={isEditing} />;
  if (walletName !== 'BTC') return <OnchainAnotherItem walletName={walletName} sum={sum} fees={fees} />;

  return (
    <OnchainBTCItem
      fees={fees}
      isEditing={isEditing}
      networkFeePriority={draft.networkFeePriority}
      setNetworkFeePriority={(priority) => change({ type: 'priorityChosen', priority })}
    />
  );
}
