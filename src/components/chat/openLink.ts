import { clubSite, domain, webSite, zizSite } from '@/core/config';
import { navigate } from '@/core/navigationService';

import { openOutside } from '../openOutside';

const ownSites = [domain, webSite, zizSite, clubSite];

/**
 * Opens a link that somebody has written. Only the service's own pages open inside: the phone's browser shows whose page
 * it is, and lends it none of this application's permissions.
 */
export function openLink(url: string): void {
  const isOwn = ownSites.some((site) => url === site || url.startsWith(`${site}/`));
  if (isOwn) navigate('WebViewer', { url });
  else void openOutside(url);
}
