import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { OneLine } from '@/components/typography/OneLine';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { ZizBurningModal, ZorBurningModal } from '@/GuardDialogs';
import { useAppSelector, useIsDarkMode } from '@/store/hooks';
import { getZizAddress, getZorAddress } from '@/store/settings/actions/storageAddresses';

import { useOpeningRead } from '../components/useOpeningRead';

/** All in which the two screens differ. */
const coins = {
  ZIZ: {
    title: 'settings.zizAddressForBurning',
    field: 'zizAddress',
    getAddress: getZizAddress,
    Sheet: ZizBurningModal,
  },
  ZOR: {
    title: 'settings.zorAddressForBurning',
    field: 'zorAddress',
    getAddress: getZorAddress,
    Sheet: ZorBurningModal,
  },
} as const;

/** Shows and changes where a coin goes before it would burn. An address that could not be read is not offered for change. */
export function AddressForBurning({ coin }: { coin: keyof typeof coins }) {
  const { title, field, getAddress, Sheet } = coins[coin];
  const t = useTranslate();
  const address = useAppSelector((state) => state.settings[field]);
  const { isReading, hasFailed, reload } = useOpeningRead(getAddress);
  // Until the user opens or closes it, the sheet is open if there is no address.
  const [isSheetOpen, setIsSheetOpen] = useState<boolean>();

  const renderBody = () => {
    if (isReading) return <PanelContentWaiting isLoadingFullScreen />;
    // One that is held from before may have been changed elsewhere.
    if (hasFailed || address === undefined) return <ErrorPanel onRetry={reload} />;
    return (
      <View style={styles.page}>
        <AddressCard label={t(title)} address={address} />
        <Button title={t('myOffer.edit')} onPress={() => setIsSheetOpen(true)} />
      </View>
    );
  };

  return (
    <>
      <HeaderContainer isBack noNotifications title={t(title)} goBack={() => navigate('SettingsHome')} />
      {renderBody()}
      <Sheet
        isVisible={isSheetOpen ?? (!isReading && !hasFailed && address === '')}
        setIsVisibleModal={setIsSheetOpen}
      />
    </>
  );
}

function AddressCard({ label, address }: { label: string; address: string }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <Card style={styles.card}>
      <Caption>{label}</Caption>
      <View testID="burning-address" style={styles.line}>
        {address ? (
          <>
            <OneLine
              text={address}
              ellipsizeMode="middle"
              style={[styles.address, isDark && darkModeStyles.textWhiteColor]}
            />
            <IconButton
              iconName="copy"
              size={24}
              label={t('added.copy')}
              onPress={() => void copyWithNotice(address, t('addressInfo.addressCopied'))}
            />
          </>
        ) : (
          <BodyText>{t('pesonalDate.noData')}</BodyText>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', padding: width(16) },
  card: { gap: height(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: width(16) },
  address: { ...Font.font, flex: 1, minWidth: 0, fontFamily: fontFamily.Roboto500, fontSize: sp(15) },
});
