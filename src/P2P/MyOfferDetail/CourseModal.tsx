import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { BodyText, Caption } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { fontFamily, height, sp } from '@/core/config';
import { multiply, toPlain } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { amountInputStyle } from '../components/amountInputStyle';
import { MarketRates } from '../components/MarketRates';
import { cutRate } from '../rules/cutRate';
import { PURCHASE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';
import { getCourse } from '../state/tradingOffers/tradingOffersActions';
import { selectCourses } from '../state/tradingOffers/tradingOffersSelectors';
import { isRateAcceptable } from './newRate';

type FormProps = { offer: P2POffer; isSending: boolean; onSave: (course: string) => void };

/** The sheet in which the rate of an offer is changed. */
export function CourseModal({ isOpen, closeModal, ...form }: FormProps & { isOpen: boolean; closeModal: () => void }) {
  const t = useTranslate();
  const { type, id, price, currency } = form.offer;
  const title =
    type === PURCHASE_OFFER ? 'muOfferDetail.changeOfferRateForPurchase' : 'muOfferDetail.changeOfferRateForSale';

  return (
    <BottomSheetModal
      isOpen={isOpen}
      closeModal={closeModal}
      title={t(title, { number: id })}
      modalBodyStyle={styles.body}
    >
      {/* A rate that was changed elsewhere takes the place of the typed one. */}
      <CourseForm key={`${price} ${currency}`} {...form} />
    </BottomSheetModal>
  );
}

function CourseForm({ offer, isSending, onSave }: FormProps) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { crypto_cur: coin, currency } = offer;
  const courses = useAppSelector((state) => selectCourses(state, coin, currency));
  const [course, setCourse] = useState(() => toPlain(offer.price));
  useLoadOnFocus(() => dispatch(getCourse(coin, currency)));

  return (
    <>
      <View style={styles.field}>
        <Caption>{t('muOfferDetail.rate')}</Caption>
        <TextInputRightItem
          isAmount
          keyboardType="numeric"
          inputAccessoryViewID="course"
          accessibilityLabel={t('muOfferDetail.rate')}
          rightTitle={currency}
          value={course}
          // What is sent is what stood there at the tap, so it stays until the answer.
          onChangeText={isSending ? () => {} : setCourse}
          onEndEditing={() => setCourse((typed) => cutRate(typed, coin, offer.price))}
          style={amountInputStyle}
        />
        {offer.limit && <Remainder offer={offer} course={course} />}
      </View>
      <MarketRates courses={courses} offerType={offer.type} fiat={currency} />
      <Button
        title={t('myOffer.edit')}
        onPress={() => onSave(course)}
        disabled={isSending || !isRateAcceptable(course, coin)}
        isLoading={isSending}
        style={styles.button}
      />
    </>
  );
}

/** What the rest of the offer comes to at the typed rate. */
function Remainder({ offer, course }: { offer: P2POffer; course: string }) {
  const t = useTranslate();
  const { crypto_cur: coin, currency } = offer;
  const { available } = offer.limit_data;
  const isPurchase = offer.type === PURCHASE_OFFER;
  const digits = countDigitsForCcy(coin);

  return (
    <Caption style={styles.remainder}>
      {t(isPurchase ? 'muOfferDetail.purchaseRemaining' : 'muOfferDetail.sellingRemaining')}
      <BodyText style={styles.figure}>{` ${trimSeparator(available, digits)} ${coin} `}</BodyText>
      {t(isPurchase ? 'muOfferDetail.toPay' : 'muOfferDetail.youGet')}
      <BodyText style={styles.figure}>
        {`${isPurchase ? ' ≈' : ' ≈ '}${trimSeparator(multiply(available, course), digits)} ${currency}`}
      </BodyText>
    </Caption>
  );
}

const styles = StyleSheet.create({
  body: { gap: height(20) },
  field: { gap: height(6) },
  remainder: { lineHeight: sp(18) },
  figure: { fontFamily: fontFamily.Roboto500, fontSize: sp(12) },
  button: { marginTop: height(8) },
});
