/*
 * Shows the amount input, its value in the chosen currency and the row for withdrawing everything.
 * The typed text is kept in the draft, while the fiat value and the errors are worked out from
 * `cost.sum`. The minimum is a tooltip at first and becomes an error once an entered amount falls
 * below it.
 */
import { View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { FieldError } from '@/components/inputs/FieldError';
import { TextInput } from '@/components/inputs/TextInput';
import { Spinner } from '@/components/Spinner';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { BodyText, Caption } from '@/components/typography/texts';
import { isLess } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { isOnZorNetwork } from '../../rules/addressFormat';
import { formatAmount, formatFiatValue } from '../../rules/formatAmount';
import { coversFees, noFees } from '../../rules/withdrawalFees';
import { isValidAddress } from '../form/destination';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { FieldBox, FieldTitle, focusHandlersOf } from './fieldParts';
import { formFieldStyles as styles } from './formFieldStyles';

type BalanceProps = Pick<WithdrawalForm, 'draft' | 'change' | 'destination' | 'availableBalance' | 'minInput'>;
type Props = BalanceProps & Pick<WithdrawalForm, 'cost' | 'minOutput' | 'currency' | 'dollarCourse'>;

/**
 * Whatever is gathered in `balance` goes on to `WithdrawAllRow` unchanged, so a prop which that
 * row needs belongs in `BalanceProps`.
 */
export function WithdrawItem({ cost, minOutput, currency, dollarCourse, ...balance }: Props) {
  const t = useTranslate();
  const { draft, change } = balance;
  const { walletName, focus } = draft;
  const title = t('sendTransacrion.enterAmountTransfer');
  // Without a `minOutput` this stays falsy, which also disables the tooltip. The tooltip is
  // disabled as well while any field has the focus.
  const minimum = minOutput && `${t('sendTransacrion.minOutputWarning', { minOutput })} ${walletName}`;
  // The other coins say so under their total.
  const isTooMuch = isOnZorNetwork(walletName) && cost.isNotEnoughMoney;

  return (
    <View>
      <FieldTitle title={title} />
      <View style={styles.amountRow}>
        <FieldBox isFocused={focus === 'sum'} style={styles.amountBox}>
          <TextInput
            isAmount
            {...focusHandlersOf('sum', change)}
            aria-label={title}
            inputAccessoryViewID="sendSum"
            value={draft.sum}
            onChangeText={(text) => change({ type: 'sumEntered', text })}
            style={styles.input}
          />
        </FieldBox>
        <Tooltip text={minimum ?? ''} disabled={!minimum || focus !== undefined} />
        <FieldBox isReadOnly style={styles.fiatBox}>
          <BodyText numberOfLines={2} style={[styles.underText, styles.fiatText]}>
            {formatFiatValue(cost.sum, dollarCourse, currency)}
          </BodyText>
        </FieldBox>
      </View>
      {draft.sum !== '' && isLess(cost.sum, minOutput) && <FieldError error={minimum} />}
      {isTooMuch && <FieldError error={t('sendTransacrion.valueGreaterThanAvailableBalance')} />}
      <WithdrawAllRow {...balance} />
    </View>
  );
}

/**
 * The press computes no amount here. It sets `waitingPress` in the draft, and the spinner shows
 * until an event clears it; typing another amount does, merely leaving a field does not.
 */
function WithdrawAllRow({ draft, change, destination, availableBalance, minInput }: BalanceProps) {
  const t = useTranslate();
  const { walletName } = draft;
  // An undefined balance is one not known yet. A balance of zero passes this line and is left to
  // `coversFees`.
  if (!isValidAddress(destination) || availableBalance === undefined) return null;
  // Only an accepted destination has fees. Until then `noFees` stands in, so the row need not wait
  // for the check, but its presence may change when the real fees arrive.
  if (!coversFees(walletName, availableBalance, minInput, destination.fees ?? noFees)) return null;

  return (
    <View style={styles.actionRow}>
      <TextButton title={t('sendTransacrion.withdrawAll')} onPress={() => change({ type: 'withdrawAllPressed' })} />
      {draft.waitingPress === 'withdrawAll' && <Spinner size="small" />}
      <Caption style={styles.available}>
        {t('p2pDetail.available')}: {formatAmount(availableBalance, walletName)}
      </Caption>
    </View>
  );
}
