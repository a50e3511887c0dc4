/*
 * Shows and edits the trading terms of an offer draft: the free text, the two time limits and the
 * flags. The card holds no state of its own. Values come in as props picked from the draft, and
 * each edit leaves as an event through `change`, whose `kind` tells the reducer what to do.
 * Clearing goes through `clearData` instead. The parent must pass the updated draft back for an
 * edit to become visible.
 */
import { StyleSheet, Text, View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { Card } from '@/components/cards/Card';
import { CheckBox } from '@/components/inputs/CheckBox';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { PickerField } from '@/components/inputs/PickerField';
import { Textarea } from '@/components/inputs/Textarea';
import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { BodyText, Caption } from '@/components/typography/texts';
import { addSeparator } from '@/core/appHelpers';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { SALE_FORM } from '../../rules/offerSides';
import { type Draft, LONGEST_TERMS, type Minutes } from '../form/draft';
import type { Change } from '../form/draftReducer';
import { cardStyles } from './cardStyles';

type Shown = 'type' | 'termsTransaction' | 'reactionTime' | 'dealTime' | 'isNotifyFavorites' | 'isHidden';
/**
 * `isChange` marks the editing of an existing offer; it removes the favorites flag and the
 * clearing button. `isLoading` disables only that button.
 */
type Props = Pick<Draft, Shown> & { isChange: boolean; isLoading: boolean; clearData: () => void; change: Change };

/**
 * Keyed by minutes. Each number in the `choices` below needs an entry here, because `TimePicker`
 * looks its label up by that number.
 */
const TIME_NAMES = { 30: 'halfHour', 60: 'hour', 120: '2hours', 180: '3hours' } as const;
/**
 * The keys serve twice: as names of draft fields in the `timePicked` event and as text names under
 * `createOffer`. Renaming one therefore touches the draft and the translations.
 */
const TIMES = {
  reactionTime: { placeholder: 'createOffer.chooseReactionTime', choices: [30, 60] },
  dealTime: { placeholder: 'createOffer.chooseDealTime', choices: [30, 60, 120, 180] },
} as const;

export function TermsTransaction({ termsTransaction, isChange, change, ...props }: Props) {
  const t = useTranslate();
  // Blanks at either end cost nothing: two spaces, "abc" and a space leave 997 of 1000. Trimming
  // is for the count only; the field keeps the text as typed.
  const numberCharacters = addSeparator(LONGEST_TERMS - termsTransaction.trim().length);

  // The reaction time appears for a sale only, just as `checkValidate` demands it only there. With
  // a purchase the deal time has the row to itself.
  return (
    <Card isSpaced>
      <View style={styles.terms}>
        <Caption>{t('createOffer.termsTransaction')}</Caption>
        <Textarea
          accessibilityLabel={t('createOffer.termsTransaction')}
          placeholder={t('createOffer.enterTermsTransaction')}
          value={termsTransaction}
          onChangeText={(text) => change({ kind: 'termsTyped', text })}
        />
        <Caption style={styles.counter}>{t('sendTransacrion.countChatactersRemaining', { numberCharacters })}</Caption>
      </View>
      <View style={[cardStyles.halves, styles.times]}>
        {props.type === SALE_FORM && <TimePicker field="reactionTime" value={props.reactionTime} change={change} />}
        <TimePicker field="dealTime" value={props.dealTime} change={change} />
      </View>
      {!isChange && (
        <CheckboxField
          text={t('createOffer.notifyFavorites')}
          value={props.isNotifyFavorites}
          onChange={() => change({ kind: 'flagToggled', field: 'isNotifyFavorites' })}
          fieldStyles={styles.flag}
        />
      )}
      <View style={[styles.hidden, styles.flag]}>
        <BodyText>{t('createOffer.hidden')}</BodyText>
        <Tooltip text={t('createOffer.aHiddenOfferIsNotDisplayed')} />
        <View style={styles.room} />
        <CheckBox
          label={t('createOffer.hidden')}
          checked={props.isHidden}
          onPress={() => change({ kind: 'flagToggled', field: 'isHidden' })}
        />
      </View>
      {!isChange && (
        <TextButton
          title={t('createOffer.clearData')}
          disabled={props.isLoading}
          onPress={props.clearData}
          style={styles.clear}
        />
      )}
      <Text style={styles.note}>{t('createOffer.pleaseNote')}</Text>
    </Card>
  );
}

/**
 * `change` receives `field` unchanged, so one component serves both times.
 */
function TimePicker({ field, value, change }: { field: keyof typeof TIMES; value: Minutes; change: Change }) {
  const t = useTranslate();
  const title = t(`createOffer.${field}`);
  const placeholder = t(TIMES[field].placeholder);
  // The leading entry has the value '' and lets the user take a choice back. A time that is unset
  // this way keeps the offer from being valid, without an error text.
  const list: { label: string; value: Minutes }[] = [
    { label: placeholder, value: '' },
    ...TIMES[field].choices.map((minutes) => ({ label: t(`createOffer.${TIME_NAMES[minutes]}`), value: minutes })),
  ];

  return (
    <PickerField
      editable
      title={title}
      modalHeaderText={title}
      placeholder={placeholder}
      list={list}
      selectedValue={value}
      onChange={(minutes) => change({ kind: 'timePicked', field, minutes })}
      style={cardStyles.half}
    />
  );
}

/**
 * `times` must follow `cardStyles.halves` in the style array, since the later `alignItems` wins.
 * `room` takes the free width and so pushes the check box to the far edge.
 */
const styles = StyleSheet.create({
  terms: { gap: height(5) },
  counter: { textAlign: 'right' },
  times: { alignItems: 'flex-end' },
  // Keeps the boxes a finger apart.
  flag: { paddingVertical: 4 },
  hidden: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  room: { flex: 1 },
  clear: { alignSelf: 'flex-start' },
  note: { ...Font.fieldFont, color: Colors.ERROR },
});
