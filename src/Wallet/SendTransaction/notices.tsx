import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { WarningBox } from '@/components/warnings/WarningBox';
import { coins } from '@/core/coins';
import { useTranslate } from '@/core/localeService';

export const Notice = ({ text, color }: { text: string; color?: string }) => (
  <WarningBox iconName="info_app" warningText={text} warningColor={color} style={styles.notice} />
);

/** How coins get lost on this coin's network, where there is such a way. */
export function NetworkWarning({ walletName }: { walletName: string }) {
  const t = useTranslate();
  if (walletName === 'USDT')
    return <Notice text={t('sendTransacrion.beCarefulWeSupportUSDTOnBSC')} color={Colors.ERROR} />;
  if (!coins[walletName]?.warnsOfContracts) return null;
  const text = t('sendTransacrion.doNotSupportSendingFundsDirectlySmartContracts', { ccy: walletName });
  return <Notice text={text} color={Colors.ERROR} />;
}

const styles = StyleSheet.create({
  notice: { marginTop: 0 },
});
