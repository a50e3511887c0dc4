// Small pictures of rows and buttons.
import { box, circle, icon, type Picture, type Pictures } from './svg';

const BLUE = '#017CFF';

const sign = (body: string, scale = 3): Picture => ({ width: 48, height: 48, scale, body });

const onWhiteDisc = (name: string, color: string) => sign(circle(24, 24, 24, '#fff') + icon(name, 24, 24, 26, color));

const onBlueTile = (name: string) => sign(box(0, 0, 48, 48, 12, BLUE) + icon(name, 24, 24, 28, '#fff'));

export const signs: Pictures = {
  'img/twitter': onWhiteDisc('twitter-logo', '#1D9BF0'),
  'img/youtube': onWhiteDisc('youtube-logo', '#F0322B'),
  'img/facebook': onWhiteDisc('facebook-logo', '#1877F2'),
  'img/telegram': onWhiteDisc('telegram-logo', '#229ED9'),
  'img/googlePlay': sign(icon('google-play-logo', 24, 24, 48, '#fff')),
  'img/appGallery': sign(icon('shopping-bag', 24, 24, 48, '#fff')),
  'img/market': onBlueTile('storefront'),
  'img/trade': onBlueTile('handshake'),
  'img/active': sign(icon('check-circle', 24, 24, 56, BLUE)),
  'img/logoGA': onBlueTile('password'),
  'img/padlock': sign(circle(24, 24, 24, '#2B9BFF', 0.16) + icon('lock-key', 24, 23.5, 28, '#2B9BFF'), 5),
};
