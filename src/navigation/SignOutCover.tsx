import { StyleSheet } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';
import { selectIsSigningOut } from '@/store/selectors';

/** The service may take half a minute to answer a sign-out: until then nothing of the account is seen or tapped. */
export function SignOutCover() {
  const t = useTranslate();
  const isSigningOut = useAppSelector(selectIsSigningOut);

  return (
    <FullScreenModal isUrgent visible={isSigningOut} label={t('added.loading')}>
      <Spinner style={styles.spinner} />
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
});
