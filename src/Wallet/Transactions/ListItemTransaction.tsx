import { View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { OneLine } from '@/components/typography/OneLine';
import { Caption } from '@/components/typography/texts';
import { formatDate } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useIsDarkMode } from '@/store/hooks';

import { copyNamed } from '../components/copyNamed';
import { AmountLine, StatusLine } from '../components/SummaryLines';
import { explorerUrl } from '../rules/explorerUrl';
import { isIncomingToStructure, shownHash, summarizeRow } from '../rules/transactionSummary';
import type { TransactionItem } from '../state/transactions/transactionRecords';
import { transactionsStyles as styles } from './transactionsStyles';
import type { Resend } from './useResendEmail';

type Props = {
  transaction: TransactionItem;
  currency: string;
  /** The row belongs to the list of a structure address. */
  structure: boolean;
  resend: Resend;
};

/** The small buttons lie on the card and not in it, since a button may not hold another. */
export function ListItemTransaction({ transaction, currency, structure, resend }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const summary = summarizeRow(currency, transaction, structure);
  const hash = shownHash(transaction.tx);

  const openDetail = () =>
    navigate('TransactionDetail', {
      currency,
      transactionItem: transaction,
      isIncomingStructureTx: isIncomingToStructure(transaction, structure),
    });

  return (
    <Card testID="transaction" style={styles.card}>
      <Touchable adjoins onPress={openDetail} style={styles.lines}>
        <View style={styles.amountLine}>
          <AmountLine summary={summary} />
          <Caption style={styles.date}>{formatDate(transaction.date, 'DD.MM.YYYY HH:mm:ss')}</Caption>
        </View>
        <StatusLine summary={summary} style={styles.statusLine} />
        {hash && (
          <View style={[styles.hashLine, isDark && darkModeStyles.darkBlueLine]}>
            <Caption style={[styles.hashLabel, isDark && darkModeStyles.darkBlueBackgroundColor]}>TX</Caption>
            <OneLine
              text={hash}
              ellipsizeMode="middle"
              style={[styles.hash, isDark && darkModeStyles.textWhiteColor]}
            />
          </View>
        )}
      </Touchable>
      {!!transaction.canResend && !resend.isLocked && (
        <IconButton
          iconName="hand_to_hand"
          size={20}
          label={t('transactionDetail.sendEmailAgain')}
          disabled={resend.isSending}
          onPress={() => resend.send(transaction)}
          style={[styles.resendButton, !!hash && styles.aboveHashLine]}
        />
      )}
      {hash && (
        <View style={styles.hashButtons}>
          <IconButton
            adjoins
            iconName="link"
            size={16}
            label={t('added.openInExplorer')}
            onPress={() => navigate('WebViewer', { url: explorerUrl(currency, hash) })}
            style={styles.hashButton}
          />
          <IconButton
            adjoins
            iconName="copy"
            size={16}
            label={t('added.copy')}
            onPress={() => copyNamed('TX', hash)}
            style={styles.hashButton}
          />
        </View>
      )}
    </Card>
  );
}
