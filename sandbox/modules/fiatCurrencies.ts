/*
 * Serves the list of fiat currencies, named in the caller's language, and lends the same list to
 * the offer form.
 */
import type { Call } from '../frame/call';
import type { SandboxModule } from '../frame/module';
import { successData } from '../frame/replies';

const fiats = [
  ['USD', 'US dollar', 'Доллар США'],
  ['EUR', 'Euro', 'Евро'],
  ['RUB', 'Russian ruble', 'Российский рубль'],
  ['UAH', 'Ukrainian hryvnia', 'Украинская гривна'],
  ['KZT', 'Kazakhstani tenge', 'Казахстанский тенге'],
  ['CNY', 'Chinese yuan', 'Китайский юань'],
  ['IDR', 'Indonesian rupiah', 'Индонезийская рупия'],
] as const;

/**
 * The form accepts a currency only if its code equals an `identify` from here, so dropping a row
 * also closes it to new offers.
 */
export const fiatList = ({ say }: Call) =>
  fiats.map(([identify, english, russian]) => ({ identify, name: say(english, russian) }));

export const fiatCurrencies = {
  endpoints: {
    'GET /v1/server-public/p2p/currency/currency': (call) => successData(fiatList(call)),
  },
} satisfies SandboxModule;
