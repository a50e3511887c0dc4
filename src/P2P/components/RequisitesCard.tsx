import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { BodyText, Caption } from '@/components/typography/texts';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { isDetailInvalid, isTypedByHand, type RequisitesChoice } from '../rules/requisitesChoice';
import { selectDealRequisites, selectHaveDealRequisitesFailed } from '../state/deals/dealSelectors';
import { getRequisites } from '../state/deals/getRequisites';
import { FieldFailure } from './FieldFailure';

type Props = {
  choice: RequisitesChoice;
  onChange: (changes: Partial<RequisitesChoice>) => void;
  /** The picker's first row takes the choice back. */
  hasEmptyChoice?: boolean;
};

/** Where the seller wants to be paid: to a saved requisite, or to details typed by hand. */
export function RequisitesCard({ choice, onChange, hasEmptyChoice }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const requisites = useAppSelector(selectDealRequisites);
  const hasFailed = useAppSelector(selectHaveDealRequisitesFailed);
  const hasNone = requisites?.length === 0;
  const isTyped = isTypedByHand(choice, requisites);
  const placeholder = t(hasEmptyChoice ? 'createOffer.chooseDealTime' : 'dealDetail.chooseProps');
  const rows = [
    ...(hasEmptyChoice ? [{ label: placeholder, value: null }] : []),
    ...(requisites ?? []).map(({ id, name }) => ({ label: name, value: id })),
  ];
  // Saved ones that come later take the place of nothing that was typed.
  const onTyped = (changes: Partial<RequisitesChoice>) => onChange({ ...changes, isNotByHand: false });
  const errorOf = (field: 'number' | 'description') =>
    isDetailInvalid(choice, field) ? t('tradeOfferDetail.invalidDetails') : undefined;

  return (
    <Card isSpaced>
      {(!isTyped || hasNone) && (
        <View style={styles.saved}>
          <PickerField
            title={t('tradeOfferDetail.requisites')}
            modalHeaderText={t('tradeOfferDetail.requisites')}
            placeholder={requisites || hasFailed ? placeholder : t('added.loading')}
            list={rows}
            selectedValue={choice.requisitesId}
            onChange={(requisitesId) => onChange({ requisitesId })}
            editable={rows.some(({ value }) => value !== null)}
          />
          {hasNone && <Caption>{t('dealDetail.youCanAddDetailsToSettings')}</Caption>}
          {hasFailed && (
            <FieldFailure error={t('added.requisitesNotLoaded')} onRetry={() => dispatch(getRequisites())} />
          )}
        </View>
      )}
      <View style={styles.byHand}>
        <BodyText style={styles.byHandText}>{t('tradeOfferDetail.enterDataByHand')}</BodyText>
        <CheckBox
          label={t('tradeOfferDetail.enterDataByHand')}
          checked={isTyped}
          disabled={hasNone}
          onPress={() => onChange({ isNotByHand: !choice.isNotByHand })}
        />
      </View>
      {isTyped && (
        <>
          <InputField
            title={t('requisites.numericalValuesOfDetails')}
            keyboardType="numeric"
            inputAccessoryViewID="numberRequisite"
            value={choice.number}
            onChange={(number) => onTyped({ number })}
            error={errorOf('number')}
          />
          <InputField
            title={t('requisites.textValuesOfDetails')}
            autoCapitalize="words"
            value={choice.description}
            onChange={(description) => onTyped({ description })}
            error={errorOf('description')}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  saved: { gap: height(6) },
  byHand: { flexDirection: 'row', alignItems: 'center', gap: width(15) },
  byHandText: { flex: 1 },
});
