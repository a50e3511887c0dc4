/*
 * Tells the user in a bottom sheet that a newer version is out, and offers the places to get it.
 * Android gets two store badges and a direct link; other platforms get one button for the App
 * Store listing. Nothing is opened here: each press hands an address to onOpenListing, and the
 * parent decides through isOpen whether the sheet is up.
 */
import { Image, Platform, StyleSheet, Text, View } from 'react-native';

import appGallery from '@/assets/img/appGallery.png';
import googlePlay from '@/assets/img/googlePlay.png';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fontFamily, height, sp, storeListings, webSite, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

/**
 * lead and name are drawn as they stand, without translation. name is also the React key, so it
 * must differ between entries.
 */
const androidStores = [
  { lead: 'GET IT ON', name: 'Google Play', picture: googlePlay, url: storeListings.googlePlay },
  { lead: 'EXPLORE IT ON', name: 'AppGallery', picture: appGallery, url: storeListings.appGallery },
];

/**
 * The unknown result lets the parent pass a function that returns a promise as well as one that
 * returns nothing.
 */
type Props = { isOpen: boolean; closeModal: () => void; onOpenListing: (url: string) => unknown };

function AndroidListings({ onOpenListing }: Pick<Props, 'onOpenListing'>) {
  const t = useTranslate();
  // In light mode this is false, which React Native skips in a style array, so the blue of the
  // base style stays.
  const linkColor = useIsDarkMode() && darkModeStyles.blueColor;

  return (
    <View style={styles.listings}>
      {androidStores.map(({ lead, name, picture, url }) => (
        <Touchable key={name} role="link" onPress={() => onOpenListing(url)} style={[styles.listing, styles.badge]}>
          <Image aria-hidden source={picture} style={styles.storePicture} />
          <View>
            <Text style={styles.lead}>{lead}</Text>
            <Text style={styles.store}>{name}</Text>
          </View>
        </Touchable>
      ))}
      <Touchable role="link" onPress={() => onOpenListing(`${webSite}/download/apk/index.html`)} style={styles.listing}>
        <AppIcon name="apk" style={[styles.linkIcon, linkColor]} />
        <Text style={[styles.link, linkColor]}>{t('app.directLink')}</Text>
      </Touchable>
    </View>
  );
}

export function UpdateModal({ isOpen, closeModal, onOpenListing }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  // Choosing a listing does not close the sheet by itself, since closeModal is given to
  // BottomSheetModal alone.
  return (
    <BottomSheetModal isOpen={isOpen} closeModal={closeModal} title={t('app.newVersion')}>
      <Text style={[styles.text, isDark && darkModeStyles.textWhiteColor]}>
        {t('app.newBetterVersionAvailableWeRecommendUpdating')}
      </Text>
      {Platform.OS === 'android' ? (
        <AndroidListings onOpenListing={onOpenListing} />
      ) : (
        <Button title={t('app.buttonUpdate')} onPress={() => onOpenListing(storeListings.appStore)} />
      )}
    </BottomSheetModal>
  );
}

/**
 * listing is shared by the badges and the direct link, so a change to it moves all three; badge
 * adds the filled background. Its height of 52 is a minimum, which lets larger text stretch the
 * row.
 */
const styles = StyleSheet.create({
  text: {
    marginBottom: height(24),
    textAlign: 'center',
    fontFamily: fontFamily.Roboto,
    fontSize: sp(16),
    lineHeight: sp(22),
    color: Colors.TEXT_COLOR,
  },
  listings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: width(12) },
  listing: { flexDirection: 'row', alignItems: 'center', gap: width(10), minHeight: 52, paddingHorizontal: width(14) },
  badge: { borderRadius: width(8), backgroundColor: Colors.DARK_PURPLE_BLUE },
  storePicture: { width: width(26), height: width(26) },
  lead: { fontFamily: fontFamily.Roboto, fontSize: sp(10), color: Colors.WHITE },
  store: { fontFamily: fontFamily.Roboto500, fontSize: sp(17), color: Colors.WHITE },
  linkIcon: { fontSize: sp(24), color: Colors.BLUE },
  link: { fontFamily: fontFamily.Roboto500, fontSize: sp(16), color: Colors.BLUE },
});
