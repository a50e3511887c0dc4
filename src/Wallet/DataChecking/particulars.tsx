/*
 * Lists what a withdrawal consists of before it is sent. A ZOR transfer shows just its source and
 * its target; other coins show the address, the amount, the fees and those optional fields that
 * are filled in. The fees take one of three forms, chosen by the kind of address first and by the
 * coin second.
 */
import { StyleSheet, View } from 'react-native';

import { Figure } from '@/components/typography/figures';
import { width } from '@/core/config';
import { add } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { formatAmount } from '../rules/formatAmount';
import { percentNoteOf } from '../rules/withdrawalFees';
import type { TransactionData } from '../state/withdrawalRecords';

type ZorProps = { isTradeBalanceZOR?: boolean; source?: string; address: string };

/**
 * The flag picks only the label here. The caller picks `source` by the same flag, and the two must
 * agree, or an address would stand under the wrong label.
 */
export function ZorParticulars({ isTradeBalanceZOR, source, address }: ZorProps) {
  const t = useTranslate();
  const from = t(isTradeBalanceZOR ? 'sendTransacrion.fromTradeBalance' : 'sendTransacrion.fromTheAddressKelm');

  return (
    <>
      <Figure label={from} value={source} />
      <Figure label={t('sendTransacrion.toAddress')} value={address} />
    </>
  );
}

export function CoinParticulars({ withdrawal }: { withdrawal: TransactionData }) {
  const t = useTranslate();
  const { walletName, address, publicKey, sum, publicMessage } = withdrawal;

  return (
    <>
      <Figure label={t('sendTransacrion.address')} value={address} />
      {publicKey ? <Figure label={t('sendTransacrion.publicKey')} value={publicKey} /> : null}
      <Figure label={t('sendTransacrion.transferAmount')} value={formatAmount(sum, walletName)} />
      <FeeFigures withdrawal={withdrawal} />
      {publicMessage ? <Figure label={t('sendTransacrion.comment')} value={publicMessage} /> : null}
    </>
  );
}

function FeeFigures({ withdrawal }: { withdrawal: TransactionData }) {
  const t = useTranslate();
  const { walletName, sum, networkCommission, platformCommission } = withdrawal;
  const networkFee = formatAmount(networkCommission, walletName);

  // This case comes first, so a BTC withdrawal to such an address shows the off-chain fee and no
  // reserve.
  if (withdrawal.isVordaAddress)
    return <Figure label={t('sendTransacrion.offChainTransferCommission')} value={networkFee} />;
  if (walletName === 'BTC') {
    // BTC shows both fees as one figure: 0.0003 for the network and 0.0002 for the platform are
    // added to 0.0005 and formatted afterwards.
    const reserve = formatAmount(add(networkCommission, platformCommission), walletName);
    return <Figure label={t('sendTransacrion.reservedForNetwork')} value={reserve} />;
  }
  return (
    <View style={styles.pair}>
      <Figure isColumn label={t('sendTransacrion.networkFee')} value={networkFee + percentNoteOf(walletName, sum)} />
      <Figure isColumn label={t('sendTransacrion.feeSite')} value={formatAmount(platformCommission, walletName)} />
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: width(16) },
});
