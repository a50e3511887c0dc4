/*
 * Draws coin rows, coin sub-headers and P2P price cards from fixed data, mixing ordinary values
 * with very long names, long amounts and absent prices. The price cards all take their rates from
 * one shared constant, so they agree with each other. Presses end in the same toast, apart from
 * the right-hand press of the last sub-header, which flips the only state kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ListItemCryptoCurrency } from '@/components/coins/ListItemCryptoCurrency';
import { SubHeaderCryptoCurrency } from '@/components/coins/SubHeaderCryptoCurrency';
import { RootToast } from '@/core/toast';
import { CryptoCurrencyPeriodStatistic } from '@/P2P/P2PDetail/cards/CryptoCurrencyPeriodStatistic';
import { CryptoCurrencyStatisticP2P } from '@/P2P/P2PDetail/cards/CryptoCurrencyStatisticP2P';

import { chineseText, longWord } from '../sampleTexts';

const pressed = () => RootToast.show({ message: 'Pressed', type: 'success' });

/**
 * Spread into each price card, so one edit changes them all. Prices are strings, and both coins
 * imply the same rate: 45 / 0.5 is 90 RUB to the dollar, and 64250.18 × 90 is 5782516.2. Keep that
 * ratio when changing a price, or the cards will contradict each other.
 */
const rates = {
  currentActiveCurrency: 'RUB',
  cryptoCurrencyCourseList: [
    { name: 'ZOR', price: { USD: '0.5', RUB: '45' } },
    { name: 'BTC', price: { USD: '64250.18', RUB: '5782516.2' } },
  ],
};

/**
 * The null prices make the card draw markets without a price beside one that has both currencies.
 */
const markets = [
  { market: 'Exchange', price: { USD: '0.5012', RUB: '45.11' } },
  { market: chineseText, price: null },
  { market: longWord, price: null },
];

export function CoinsSection() {
  // Starts as false on each mount and is saved nowhere, so leaving the section forgets it.
  const [isFavorite, setIsFavorite] = useState(false);

  return (
    <>
      <View>
        <ListItemCryptoCurrency cryptoCurrency="ZOR" rightTitle="0.5 USD" rightSubtitle="45 RUB" onPress={pressed} />
        <ListItemCryptoCurrency
          cryptoCurrency="BTT"
          rightTitle="123,456,789,012.12345678 BTT"
          rightSubtitle="1,204.5 USD"
        />
        <ListItemCryptoCurrency cryptoCurrency={longWord} rightTitle="0 USD" />
      </View>
      <View>
        <SubHeaderCryptoCurrency cryptoCurrency="BTC" onPressLeftElement={pressed} />
        <CryptoCurrencyStatisticP2P
          {...rates}
          cryptoCurrency="BTC"
          isAuthorized
          available="0.51234567"
          onPress={pressed}
        />
        <SubHeaderCryptoCurrency cryptoCurrency="ZOR" wallet onPressLeftElement={pressed} />
        <CryptoCurrencyStatisticP2P {...rates} cryptoCurrency="ZOR" isAuthorized available="1250.5" onPress={pressed} />
        <CryptoCurrencyPeriodStatistic
          {...rates}
          cryptoCurrency="ZOR"
          isAuthorized
          periodStatic={markets}
          onPressStatistic={pressed}
        />
        <SubHeaderCryptoCurrency
          cryptoCurrency="ZOR"
          title={longWord}
          isFavorite={isFavorite}
          onPressLeftElement={pressed}
          onPressRightElement={() => setIsFavorite(!isFavorite)}
        />
        <CryptoCurrencyPeriodStatistic
          {...rates}
          cryptoCurrency="ZOR"
          isAuthorized={false}
          periodStatic={markets}
          onPressStatistic={pressed}
        />
      </View>
    </>
  );
}
