/*
 * Opens a page of the web site in the in-app viewer and logs the matching analytics event.
 */
import { webSite } from '@/core/config';
import { navigate } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';

const pages = {
  faq: { path: '/help/faq', event: 'tab_settings_go_to_faq' },
  support: { path: '/support', event: 'tab_settings_technical_support' },
  home: { path: '/', event: 'tab_settings_go_to_vorda' },
};

/**
 * The key type comes from the table, so a new page needs only an entry with both path and event.
 */
export function openSitePage(page: keyof typeof pages): void {
  navigate('WebViewer', { url: webSite + pages[page].path });
  logEvent(pages[page].event);
}
