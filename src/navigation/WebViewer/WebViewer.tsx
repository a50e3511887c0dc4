/*
 * Shows a web page between a header with a progress strip and a bar of buttons. WebPage reports
 * start, progress and failure, which end up in the local state; the buttons work the other way and
 * steer the page through its ref. A failure puts an error panel in the page's place until a load
 * starts again. When the page is framed, back and forward give way to a link that opens the
 * address in a new tab.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { TextLink } from '@/components/buttons/TextLink';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useInsets } from '@/components/windows/useInsets';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { openUrl } from '@/platform/openUrl';
import { isFramed, WebPage } from '@/platform/WebPage';
import type { WebPageHandle } from '@/platform/webPageTypes';
import { useIsDarkMode } from '@/store/hooks';

/** Without an address it shows the error panel. */
export function WebViewer({ address }: { address?: string }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { bottom } = useInsets();
  // Stays null as long as no WebPage is mounted, as without an address; the optional calls in the
  // buttons then do nothing.
  const page = useRef<WebPageHandle>(null);
  // A share of the load: 0.4 draws the strip 40% wide. From 1 on it turns transparent but keeps
  // its height, so the page below does not jump.
  const [progress, setProgress] = useState(0);
  // Without an address no page is mounted that could report an error, so the failure is set from
  // the start.
  const [hasFailed, setFailed] = useState(!address);

  // A failed page is collapsed, not unmounted: its ref stays set, the refresh button still reaches
  // it, and onLoadStart can then take the panel away.
  return (
    <View style={[styles.screen, isDark && darkModeStyles.backgroundHeaderColor, { paddingBottom: bottom }]}>
      <HeaderContainer title={t('webViewer.title')} isBack noNotifications />
      <View
        style={[
          styles.progress,
          isDark && darkModeStyles.darkBlueBackgroundColor,
          { width: `${progress * 100}%` },
          progress >= 1 && styles.finished,
        ]}
      />
      {hasFailed && (
        <View style={styles.failure}>
          <AppIcon name="attention" style={styles.failureIcon} />
          <Text style={[styles.failureText, isDark && darkModeStyles.textWhiteColor]}>{t('webViewer.error')}</Text>
        </View>
      )}
      {address && (
        <View style={hasFailed ? styles.collapsed : styles.page}>
          <WebPage
            ref={page}
            url={address}
            title={t('webViewer.title')}
            onLoadStart={() => setFailed(false)}
            onProgress={setProgress}
            onError={() => setFailed(true)}
          />
        </View>
      )}
      <View style={styles.bar}>
        {!isFramed && (
          <BarButton iconName="left_short" label={t('added.back')} onPress={() => page.current?.goBack()} />
        )}
        <BarButton iconName="refresh" label={t('added.reload')} onPress={() => page.current?.reload()} />
        {!isFramed && (
          <BarButton iconName="right_short" label={t('added.forward')} onPress={() => page.current?.goForward()} />
        )}
        {isFramed && address && (
          <TextLink onPress={() => void openUrl(address)} style={styles.newTab}>
            {t('added.openInNewTab')}
          </TextLink>
        )}
      </View>
    </View>
  );
}

/**
 * One place for the size and dark-mode colour that the bar's icon buttons share.
 */
function BarButton(props: { iconName: IconName; label: string; onPress: () => void }) {
  return <IconButton {...props} size={30} iconStyle={useIsDarkMode() && darkModeStyles.menuIconColor} />;
}

/**
 * page and failure both take flex 1, so whichever is shown fills the middle and keeps the bar at
 * the bottom. collapsed needs the hidden overflow, or content could still be drawn outside its
 * zero height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BACKGROUND },
  progress: { height: height(5), backgroundColor: Colors.BLUE },
  finished: { opacity: 0 },
  page: { flex: 1 },
  collapsed: { height: 0, overflow: 'hidden' },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: height(16), padding: width(30) },
  failureIcon: { fontSize: sp(128) },
  failureText: { textAlign: 'center', fontFamily: fontFamily.Roboto, fontSize: sp(18), color: Colors.TEXT_COLOR },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', height: height(70) },
  newTab: { paddingVertical: 14, fontFamily: fontFamily.Roboto500, fontSize: sp(15) },
});
