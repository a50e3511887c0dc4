import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Card } from '@/components/cards/Card';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { BodyText, Caption } from '@/components/typography/texts';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { isDetailInvalid, isTypedByHand, type RequisitesChoice } from '../rules/requisitesChoice';

type Props = {
  /** The user's saved requisites. */
  requisites: readonly { id: number; name: string }[];
  choice: RequisitesChoice;
  onChange: (changes: Partial<RequisitesChoice>) => void;
  /** The picker's first row takes the choice back. */
  hasEmptyChoice?: boolean;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Where the seller wants to be paid: to a saved requisite, or to details typed by hand. */
export function RequisitesCard({ requisites, choice, onChange, hasEmptyChoice, isLoading, style }: Props) {
  const t = useTranslate();
  const hasSaved = requisites.length > 0;
  const isTyped = isTypedByHand(choice, requisites);
  const placeholder = t(hasEmptyChoice ? 'createOffer.chooseDealTime' : 'dealDetail.chooseProps');
  const rows = [
    ...(hasEmptyChoice ? [{ label: placeholder, value: null }] : []),
    ...requisites.map(({ id, name }) => ({ label: name, value: id })),
  ];
  const errorOf = (field: 'number' | 'description') =>
    isDetailInvalid(choice, field) ? t('tradeOfferDetail.invalidDetails') : undefined;

  return (
    <Card isSpaced style={style}>
      {choice.isNotByHand && (
        <View style={styles.saved}>
          <PickerField
            title={t('tradeOfferDetail.requisites')}
            modalHeaderText={t('tradeOfferDetail.requisites')}
            placeholder={placeholder}
            list={rows}
            selectedValue={choice.requisitesId}
            onChange={(requisitesId) => onChange({ requisitesId })}
            editable={hasSaved && !isLoading}
          />
          {!hasSaved && <Caption>{t('dealDetail.youCanAddDetailsToSettings')}</Caption>}
        </View>
      )}
      <View style={styles.byHand}>
        <BodyText style={styles.byHandText}>{t('tradeOfferDetail.enterDataByHand')}</BodyText>
        <CheckBox
          label={t('tradeOfferDetail.enterDataByHand')}
          checked={isTyped}
          disabled={!hasSaved}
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
            onChange={(number) => onChange({ number })}
            error={errorOf('number')}
          />
          <InputField
            title={t('requisites.textValuesOfDetails')}
            autoCapitalize="words"
            value={choice.description}
            onChange={(description) => onChange({ description })}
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
