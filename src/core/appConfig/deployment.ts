// Settings of a deployment. The bundler writes their values in, so each name must stand in full.
import { serviceAddress } from '@/platform/serviceAddress';

/** Only builds made for the sandbox have the gallery and the test switches. */
export const isSandboxBuild = process.env.EXPO_PUBLIC_SANDBOX === '1';

/** The sandbox's keys also serve a development build; a release gets none that it was not given. */
const inSandbox = (value: string): string => (isSandboxBuild || __DEV__ ? value : '');
const base = (address: string): string => address.replace(/\/+$/, '');

export const domain = base(process.env.EXPO_PUBLIC_DOMAIN || serviceAddress());
export const wsDomain = process.env.EXPO_PUBLIC_WS_DOMAIN || `${domain.replace(/^http/, 'ws')}/connection/websocket`;
/** A build whose `domain` is this one talks to a test network, where any BTC address is accepted. */
export const officeDomain = base(process.env.EXPO_PUBLIC_OFFICE_DOMAIN || `${domain}/office`);

/** Pass phrase of the periodic code-word check; it must equal the service's. */
export const codeWordKey = process.env.EXPO_PUBLIC_CODE_WORD_KEY || inSandbox('sandbox-code-word-key');
/** Ten characters that enter the name of a deal's chat channel; they must equal the service's. */
export const chatSalt = process.env.EXPO_PUBLIC_CHAT_SALT || inSandbox('sandbox-10');
/** 34 characters that enter the device's pass phrase. Once changed, stored PINs and tokens can't be read. */
export const deviceSalt = process.env.EXPO_PUBLIC_DEVICE_SALT || inSandbox('Sandbox-salt:7fQ2!xLm9#Rt4%Vb8&Kz3');
export const storeReviewAccount = (
  process.env.EXPO_PUBLIC_APPLE_ACCOUNT || inSandbox('review@example.com')
).toLowerCase();

export const webSite = base(process.env.EXPO_PUBLIC_WEB_SITE || `${domain}/site`);
export const zizSite = base(process.env.EXPO_PUBLIC_ZIZ_SITE || `${domain}/ziz`);
export const clubSite = base(process.env.EXPO_PUBLIC_CLUB_SITE || `${domain}/club`);

export const storeListings = {
  googlePlay: process.env.EXPO_PUBLIC_GOOGLE_PLAY_LISTING || `${webSite}/store/google-play`,
  appGallery: process.env.EXPO_PUBLIC_APP_GALLERY_LISTING || `${webSite}/store/app-gallery`,
  appStore: process.env.EXPO_PUBLIC_APP_STORE_LISTING || `${webSite}/store/app-store`,
};

export const socialPages = {
  twitter: process.env.EXPO_PUBLIC_TWITTER_PAGE || `${webSite}/social/twitter`,
  youtube: process.env.EXPO_PUBLIC_YOUTUBE_PAGE || `${webSite}/social/youtube`,
  facebook: process.env.EXPO_PUBLIC_FACEBOOK_PAGE || `${webSite}/social/facebook`,
  telegram: process.env.EXPO_PUBLIC_TELEGRAM_PAGE || `${webSite}/social/telegram`,
};

export const helpDesk = {
  codeWord: process.env.EXPO_PUBLIC_HELP_CODE_WORD || `${domain}/help/faq?section=security&articles=code-word`,
  confirmationLetters: process.env.EXPO_PUBLIC_HELP_CONFIRMATION_LETTERS || `${webSite}/help/confirmation-letters`,
};

/** Base addresses of the public block explorers. */
export const explorers = {
  ever: base(process.env.EXPO_PUBLIC_EVER_EXPLORER || `${webSite}/explorer/ever`),
  ethereum: base(process.env.EXPO_PUBLIC_ETHEREUM_EXPLORER || `${webSite}/explorer/ethereum`),
  bnb: base(process.env.EXPO_PUBLIC_BNB_EXPLORER || `${webSite}/explorer/bnb`),
  zor: base(process.env.EXPO_PUBLIC_ZOR_EXPLORER || `${webSite}/explorer/zor`),
};
