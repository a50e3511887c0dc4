import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { WarningBox } from '@/components/warnings/WarningBox';
import { useTranslate } from '@/core/localeService';
import type { RouteParams } from '@/core/routes';

import { summarizeInfo, summarizeRow } from '../rules/transactionSummary';
import type { TransactionInfo } from '../state/transactions/transactionRecords';
import { detailRows } from './detailRows';
import { DetailsCard } from './DetailsCard';
import { transactionDetailStyles as styles } from './transactionDetailStyles';
import { TransactionStatus } from './TransactionStatus';

type Props = {
  opened: RouteParams['TransactionDetail'];
  transactionInfo: TransactionInfo | undefined;
  isLoading: boolean;
  onRetry: () => void;
};

export function TransactionDetail({ opened, transactionInfo: info, isLoading, onRetry }: Props) {
  const t = useTranslate();
  const { currency, transactionItem, isIncomingStructureTx = false } = opened;

  return (
    <View style={styles.screen}>
      <HeaderContainer isBack oneLine title={t('transactionDetail.viewTransaction')} />
      {isLoading ? (
        <PanelContentWaiting isLoadingFullScreen />
      ) : (
        <ScrollArea onRefresh={info ? undefined : onRetry} contentContainerStyle={styles.content}>
          <TransactionStatus
            summary={
              info
                ? summarizeInfo(currency, info, isIncomingStructureTx)
                : summarizeRow(currency, transactionItem, isIncomingStructureTx)
            }
          />
          {!info && (
            <WarningBox iconName="attention" warningText={t('added.transactionNotLoaded')} style={styles.notLoaded} />
          )}
          <DetailsCard rows={detailRows(t, opened, info)} />
        </ScrollArea>
      )}
    </View>
  );
}
