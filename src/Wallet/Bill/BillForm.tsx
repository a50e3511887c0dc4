import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { FieldError } from '@/components/inputs/FieldError';
import { InputField } from '@/components/inputs/InputField';
import { countDigitsForCcy } from '@/core/appHelpers';
import { isLess, isPositive, type Numeric, toPlain } from '@/core/decimal';
import { formatWorth } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';

import { StepScreen } from '../components/StepScreen';
import type { Invoice } from '../rules/coinQrText';
import { hasComments, MAX_COMMENT_LENGTH } from '../rules/comment';
import { settleAmount } from '../rules/settleAmount';
import type { DepositAddressInfo } from '../state/addresses/addressRecords';
import { billStyles as styles } from './billStyles';

export type BillFormProps = {
  currency: string;
  wallet: DepositAddressInfo;
  fiat: string;
  /** Of one coin, in `fiat`. */
  price: Numeric;
  /** The service credits no smaller deposit. */
  minInput: Numeric;
  onBilled: (invoice: Invoice) => void;
};

export function BillForm({ currency, wallet: { address, publicKey }, fiat, price, minInput, onBilled }: BillFormProps) {
  const t = useTranslate();
  const [amount, setAmount] = useState('0');
  const [comment, setComment] = useState('');

  // On a phone the field keeps its focus while the button is pressed, so its amount may not be settled yet.
  const issue = () => {
    const settled = settleAmount(currency, amount);
    setAmount(settled);
    if (isPositive(settled)) onBilled({ address, publicKey, amount: settled, comment });
  };

  return (
    <StepScreen
      isBack
      title={t('addressInfo.bill')}
      footer={
        <Button title={t('addressInfo.generateQRCode')} disabled={amount === '' || amount === '0'} onPress={issue} />
      }
    >
      <Card isSpaced>
        <InputField title={t('addressInfo.address')} value={address} disabled />
        {currency === 'PZM' && publicKey ? (
          <InputField title={t('addressInfo.publicKey')} value={publicKey} disabled />
        ) : null}
        <View style={styles.amounts}>
          <InputField
            isAmount
            selectTextOnFocus
            title={t('addressInfo.transferAmount')}
            value={amount}
            onChange={setAmount}
            onBlur={() => setAmount((typed) => settleAmount(currency, typed))}
            inputAccessoryViewID="count"
            fieldStyles={styles.amountField}
          />
          <InputField
            aria-label={fiat}
            value={formatWorth(amount, price, fiat, () => countDigitsForCcy(fiat))}
            disabled
            fieldStyles={styles.amountField}
          />
        </View>
        {isPositive(amount) && isLess(amount, minInput) && (
          <FieldError
            error={[
              t('addressInfo.minimumAmountInput'),
              `${toPlain(minInput)} ${currency}`,
              t('addressInfo.smallerAmountNotBeCreditedBalanceSheet'),
            ].join(' ')}
          />
        )}
        {hasComments(currency) && (
          <InputField
            multiline
            title={t('addressInfo.comment')}
            value={comment}
            onChange={setComment}
            maxLength={MAX_COMMENT_LENGTH}
          />
        )}
      </Card>
    </StepScreen>
  );
}
