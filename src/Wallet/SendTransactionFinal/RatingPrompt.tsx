import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { fontFamily, sp, storeListings } from '@/core/config';
import { deviceStorage } from '@/core/deviceStorage';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

const RATED_KEY = 'userAlreadyRated';
const listing = Platform.OS === 'ios' ? storeListings.appStore : storeListings.googlePlay;

/** Asks for a rating of the application, each time until the user agrees to give one. */
export function RatingPrompt() {
  const t = useTranslate();
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    void deviceStorage.getItem(RATED_KEY).then((rated) => setVisible(rated !== 'true'));
  }, []);

  const rate = () => {
    setVisible(false);
    void deviceStorage.trySetItem(RATED_KEY, 'true');
    navigate('WebViewer', { url: listing });
  };

  return (
    <ConfirmModal
      visible={visible}
      closeModal={() => setVisible(false)}
      title={t('sendTransacrion.rateApp')}
      bodyText={t('sendTransacrion.doYouLikeThisApp')}
      styleModalBodyText={styles.question}
      buttonText={t('sendTransacrion.toRate')}
      onPress={rate}
    />
  );
}

const styles = StyleSheet.create({
  question: { fontFamily: fontFamily.Roboto700, fontSize: sp(16), lineHeight: sp(24) },
});
