/*
 * Lays out text fields, amount fields, fields with something at their right end, and text areas.
 * The fields that can be edited here are mostly controlled: the text goes into state on each
 * change and comes back as the value. Each group keeps that state in its own component, so typing
 * in one group doesn't redraw the others.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { EyeButton } from '@/components/inputs/EyeButton';
import { InputField } from '@/components/inputs/InputField';
import { Textarea } from '@/components/inputs/Textarea';
import type { TextInputRef } from '@/components/inputs/TextInput';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { trimNumber } from '@/core/appHelpers';
import { useTranslate } from '@/core/localeService';

import { Sample } from '../Sample';
import { chineseText, longWord } from '../sampleTexts';

/**
 * The first text area gets no value, so its text is not held here. The second is disabled and
 * shows a fixed text, which is why it needs no change handler.
 */
export function InputsSection() {
  return (
    <>
      <InputFields />
      <Amounts />
      <RightItems />
      <Sample title="Textarea">
        <Textarea placeholder="Review" />
        <View>
          <Textarea disabled aria-label="Terms" value={`${chineseText} ${longWord}`} />
        </View>
      </Sample>
    </>
  );
}

function InputFields() {
  const t = useTranslate();
  // Each editable field has its own string, so typing in one leaves the others alone. The fields
  // with a fixed value have no state and no onChange.
  const [comment, setComment] = useState('');
  const [search, setSearch] = useState('');
  const [message, setMessage] = useState('');
  // Null until the field has mounted, hence the optional call in the button's handler. It is
  // passed as inputRef, an ordinary prop.
  const commentRef = useRef<TextInputRef>(null);

  return (
    <Sample title="InputField">
      <InputField title="Comment" value={comment} onChange={setComment} maxLength={70} inputRef={commentRef} />
      <InputField isSearch placeholder={t('wallet.search')} value={search} onChange={setSearch} />
      <InputField disabled isCopy title="Signature" value="H4sIAAAAAAAAA8tIzcnJBwCGphA2BQAAAA" />
      <InputField multiline title="Message" value={message} onChange={setMessage} error={t('apiService.serverError')} />
      <InputField isSearch isCopy title={chineseText} value={longWord} error={longWord} />
      <Button title="Focus the comment" onPress={() => commentRef.current?.focus()} />
    </Sample>
  );
}

function Amounts() {
  // Holds the text exactly as typed and is shortened only when editing ends. Trimming on each
  // change could rewrite a half-typed number such as "0." under the cursor. An empty text skips
  // trimNumber, so a cleared field stays empty instead of being treated as a number.
  const [amount, setAmount] = useState('');
  // Has no handler for the end of editing, so this text stays as typed, unlike the BTC amount
  // above it.
  const [coins, setCoins] = useState('');

  return (
    <Sample title="Amounts: cut to 8 decimals when editing ends; ZIZ priced in RUB">
      <TextInputRightItem
        isAmount
        placeholder="BTC amount"
        rightTitle="BTC"
        value={amount}
        onChangeText={setAmount}
        onEndEditing={({ nativeEvent: { text } }) => setAmount(text && trimNumber(text, 8))}
      />
      <View>
        <TextInputRightItem
          isAmount
          placeholder="ZIZ amount"
          rightTitle="ZIZ"
          cryptoCurrency="ZIZ"
          currency="RUB"
          value={coins}
          onChangeText={setCoins}
        />
      </View>
    </Sample>
  );
}

function RightItems() {
  // Starts as true, so the password is masked from the first draw. The same flag drives the
  // field's masking and, negated, the eye's isShown, so the two can't get out of step.
  const [isHidden, setHidden] = useState(true);
  const eye = <EyeButton isShown={!isHidden} onPress={() => setHidden(!isHidden)} />;

  return (
    <Sample title="TextInputRightItem">
      <TextInputRightItem placeholder="Password" secureTextEntry={isHidden} rightItem={eye} />
      <TextInputRightItem placeholder="Coin" nameIcon="search" />
      <TextInputRightItem disabled aria-label="Locked" value={longWord} rightTitle={longWord} />
    </Sample>
  );
}
