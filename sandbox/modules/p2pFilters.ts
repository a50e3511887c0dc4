import type { SandboxModule } from '../frame/module';
import { success } from '../frame/replies';
import { fiatList } from './fiatCurrencies';

const onBothSides = <Item>(list: Item[]) => success({ buy: list, sale: list });

/** The lists that the filter sheets of the P2P market choose from. */
export const p2pFilters = {
  endpoints: {
    'GET /v2/mobile/p2p/payment-method': ({ say }) =>
      success([
        { id: 1, name: say('Cash', 'Наличные'), paymentTypes: [{ id: 11, name: say('In person', 'При встрече') }] },
        {
          id: 2,
          name: say('Bank transfer', 'Банковский перевод'),
          paymentTypes: [
            { id: 21, name: say('To a card', 'На карту') },
            { id: 22, name: say('To an account', 'На счёт') },
          ],
        },
        {
          id: 3,
          name: say('Electronic money', 'Электронные деньги'),
          paymentTypes: [{ id: 31, name: say('By phone number', 'По номеру телефона') }],
        },
      ]),

    'GET /v2/mobile/p2p/active-currency': (call) => onBothSides(fiatList(call)),

    'GET /v2/mobile/p2p/active-country': ({ say }) =>
      onBothSides([
        { cou_id: 1, country_name: say('Russia', 'Россия') },
        { cou_id: 2, country_name: say('Kazakhstan', 'Казахстан') },
        { cou_id: 3, country_name: say('Indonesia', 'Индонезия') },
        { cou_id: 4, country_name: say('Portugal', 'Португалия') },
      ]),
  },
} satisfies SandboxModule;
