import type { ReactNode } from 'react';
import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { useTranslate } from '@/core/localeService';

import { addressInfoStyles as styles } from './addressInfoStyles';

type Props = { isLoading: boolean; onRetry: () => void; children: ReactNode };

/** The header, and under it the spinner, the address, or the error panel when there is no address to show. */
export function AddressInfoFrame({ isLoading, onRetry, children }: Props) {
  const t = useTranslate();

  return (
    <View style={styles.screen}>
      <HeaderContainer isBack oneLine title={t('addressInfo.viewAddress')} />
      {isLoading ? <PanelContentWaiting isLoadingFullScreen /> : (children ?? <ErrorPanel onRetry={onRetry} />)}
    </View>
  );
}
