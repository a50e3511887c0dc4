/*
 * Draws the form for buying a ZOR limit: two linked amounts, a summary of what is paid and
 * received, and the buy button. The texts are owned by the parent. Each keystroke goes up with the
 * name of its field, and the parent answers with a new pair of amounts, so typing in one field can
 * rewrite the other. A single flag for a contribution below the minimum drives the error text, the
 * red border and the disabled button together.
 */
import { Image, Text, View } from 'react-native';

import banner from '@/assets/img/banner-zor-sub.png';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { FieldError } from '@/components/inputs/FieldError';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText, Caption } from '@/components/typography/texts';
import { UnknownOutcomeNotice } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { subscriptionsZorStyles as styles } from './subscriptionsZorStyles';
import type { AmountField, ZorAmounts } from './zorAmounts';

type Props = { amounts: ZorAmounts; onType: (field: AmountField, text: string) => void; onBuy: () => void };

/**
 * Amounts stay strings throughout, so that half-typed input such as "1." survives a render; turned
 * into a number, the point would vanish under the user's fingers.
 */
export function SubscriptionsZor({ amounts: { countBTC, countZOR, isTooSmall }, onType, onBuy }: Props) {
  const t = useTranslate();
  // In light mode the second entry is false, which React Native ignores in a style array.
  const tinted = [styles.tinted, useIsDarkMode() && darkModeStyles.noneColor];

  // The error stands under the BTC field whichever field was typed in: 0.009 ZOR is below the
  // least limit of 0.01 and marks the BTC amount. The frame around the button is always there and
  // only its style changes, so the button is not mounted anew when the amount becomes valid.
  return (
    <>
      <HeaderContainer isBack title={t('settings.subZor')} />
      <UnknownOutcomeNotice place="subscriptions" thing="ZOR" />
      <ScrollArea contentContainerStyle={styles.page}>
        <Card isSpaced>
          <View style={tinted}>
            <BodyText style={styles.sentence}>
              {t('settings.minSubZorDonatStart')} <Text style={styles.bold}>0,0001 BTC</Text>{' '}
              {t('settings.minSubZorDonatEnd')}
            </BodyText>
          </View>
          <BodyText style={styles.title}>{t('settings.howZorWantSell')}</BodyText>
          <Image aria-hidden source={banner} resizeMode="contain" style={styles.banner} />
          <Amount
            label={t('settings.subZorFor')}
            coin="BTC"
            value={countBTC}
            error={isTooSmall ? t('settings.errorBTCSub') : undefined}
            onType={(text) => onType('countBTC', text)}
          />
          <Amount
            label={t('settings.subZorSell')}
            coin="ZOR"
            value={countZOR}
            onType={(text) => onType('countZOR', text)}
          />
          <View style={tinted}>
            <BodyText style={styles.sentence}>{t('settings.loseMoney')}</BodyText>
            <BodyText style={styles.price}>{`${countBTC} BTC`}</BodyText>
            <BodyText style={styles.sentence}>{t('settings.subZorBuy')}</BodyText>
            <BodyText style={styles.limit}>{`${countZOR} ZOR`}</BodyText>
          </View>
          <View style={isTooSmall && styles.refusedFrame}>
            <Button
              title={t('tradeOffer.buy')}
              disabled={isTooSmall}
              onPress={onBuy}
              styleText={isTooSmall && styles.refusedTitle}
            />
          </View>
        </Card>
      </ScrollArea>
    </>
  );
}

/**
 * The error is undefined when there is none; the field compares with undefined to decide on its
 * red border, so an empty string would still turn it red.
 */
type AmountProps = { label: string; coin: string; value: string; error?: string; onType: (text: string) => void };

/**
 * The visible caption is a separate element, so the label is repeated on the input for screen
 * readers.
 */
function Amount({ label, coin, value, error, onType }: AmountProps) {
  return (
    <View>
      <Caption style={styles.label}>{label}</Caption>
      <TextInputRightItem
        isAmount
        aria-label={label}
        keyboardType="numeric"
        inputAccessoryViewID="amountBePaid"
        rightTitle={coin}
        value={value}
        onChangeText={onType}
        style={[styles.field, error !== undefined && styles.invalidField]}
        styleRight={styles.coin}
      />
      <FieldError error={error} />
    </View>
  );
}
