import { useState } from 'react';
import { View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { PickerField } from '@/components/inputs/PickerField';
import { RadioRow } from '@/components/inputs/RadioRow';
import { useTranslate } from '@/core/localeService';
import { MultiPickerFieldForP2P } from '@/P2P/components/MultiPickerFieldForP2P/MultiPickerFieldForP2P';
import { paymentPickerProps, type PaymentSelection } from '@/P2P/components/MultiPickerFieldForP2P/paymentSelection';

import { Sample } from '../Sample';
import { chineseText, longWord } from '../sampleTexts';

const countries = [
  { label: 'All', value: '' },
  { label: 'Gabon', value: 0 },
  { label: 'Saudi Arabia', value: 1 },
  { label: 'Россия', value: 2 },
  { label: chineseText, value: 3 },
  { label: longWord, value: 4 },
];

const balances = [
  { label: 'bc1qxy2kgdygjrsqtzq2n0yrf2493p83kkfjhx0wlh', value: 'main', rightLabel: '0.5 BTC' },
  { label: 'Savings', value: 'savings', rightLabel: '1,234.5 BTC' },
];

const methods = [
  {
    label: 'Cards',
    value: 2,
    child: ['Debit card', 'Credit card', 'Prepaid card'].map((label, index) => ({ label, value: 20 + index })),
  },
  {
    label: 'Bank transfer',
    value: 3,
    child: ['Domestic', 'International'].map((label, index) => ({ label, value: 30 + index })),
  },
  { label: 'Cash', value: 1, child: [] },
  { label: longWord, value: 4, child: [{ label: chineseText, value: 40 }] },
];

export function ChoicesSection() {
  const t = useTranslate();
  const [country, setCountry] = useState<string | number>(0);
  const [payments, setPayments] = useState<PaymentSelection>({ selectedPaymentMethod: [], selectedPaymentType: [] });
  const [isTicked, setTicked] = useState(false);
  const flip = () => setTicked(!isTicked);

  return (
    <>
      <Sample title="PickerField">
        <PickerField
          editable
          isSearch
          title="Country"
          placeholder="Any country"
          list={countries}
          selectedValue={country}
          onChange={setCountry}
        />
        <PickerField
          editable
          title="Balance"
          leftPrefixText="From:"
          ellipsizeMode="middle"
          list={balances}
          selectedValue="main"
        />
        <PickerField
          editable
          isRefreshData
          title="Still loading"
          placeholder={t('app.loadingData')}
          list={[]}
          error={t('apiService.serverError')}
        />
        <PickerField title="Not editable" list={countries} selectedValue={4} />
      </Sample>
      <Sample title="MultiPickerFieldForP2P">
        <MultiPickerFieldForP2P
          title="Payment methods"
          placeholder="All methods"
          list={methods}
          {...paymentPickerProps(payments, setPayments)}
        />
      </Sample>
      <Sample title="CheckBox" inRow>
        <CheckBox label="Free" checked={isTicked} onPress={flip} />
        <CheckBox label="Ticked" checked />
        <CheckBox label="Partly ticked" checked iconName="minus" />
        <CheckBox label="Disabled" disabled />
      </Sample>
      <Sample title="RadioRow">
        <View role="radiogroup">
          {countries.slice(-3).map(({ label, value }) => (
            <RadioRow key={value} label={label} checked={value === country} onPress={() => setCountry(value)} />
          ))}
        </View>
      </Sample>
      <Sample title="CheckboxField">
        <CheckboxField title="Offers" text="Hide suspicious offers" value={isTicked} onChange={flip} />
        <CheckboxField text={longWord} value error={chineseText} />
      </Sample>
    </>
  );
}
