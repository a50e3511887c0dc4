import type { AccountData } from '@/store/types';

export const p2pAccountData = {
  // The busy flags too: a read that left for the former account ends without a word.
  p2p: ['wallet', 'listCheckSubscribe', 'isLoading', 'isLoadingStatistic'],
  tradingOffers: [
    'offer',
    'offerFailure',
    'favorites',
    'canCreateOffer',
    'textCannotCreateOffer',
    'isLoading',
    'isLoadingCreateOffer',
    'isLoadingChangeOffer',
    'isLoadingCreateTemplate',
    'isLoadingGetTemplate',
    'isLoadingCryptoCurrencies',
    'isLoadingCountries',
    'isLoadingPaymentMethod',
    'isLoadingCourse',
    'isLoadingLimit',
    'isLoadingLocations',
    'isLoadingP2P',
  ],
  myOffers: 'all',
  deals: 'all',
  chat: 'all',
} satisfies AccountData;
