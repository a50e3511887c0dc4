import { Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { getNetworkName } from '@/components/coins/cryptoCurrencyHelpers';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { InputField } from '@/components/inputs/InputField';
import { useTranslate } from '@/core/localeService';

import { trustedAddressFields } from '../../rules/trustedAddresses';
import { ConfirmationCode } from '../confirmation/ConfirmationCode';
import { addModalStyles as styles } from './addModalStyles';
import type { AddressField, AddressForm } from './useAddressForm';

type Props = { ccy: string; isEdit: boolean; form: AddressForm; isSaving: boolean; onSave: () => void };

export function AddModal({ ccy, isEdit, form, isSaving, onSave }: Props) {
  const t = useTranslate();
  const { hasPublicKey, hasComment, hasNetworkWarning } = trustedAddressFields(ccy);

  const fieldProps = (field: Exclude<AddressField, 'code'>) => ({
    title: t(`trustedAddresses.${field}`),
    value: form.texts[field],
    error: form.errors[field],
    // What is sent is what stood there at the tap, so it stays until the answer.
    onChange: (text: string) => !isSaving && form.change(field, text),
  });

  return (
    <View style={styles.form}>
      <InputField {...fieldProps('name')} autoCapitalize="sentences" />
      {hasNetworkWarning && (
        <Text style={styles.warning}>
          {t('trustedAddresses.makeSureThatTheEnteredAddressSupports', {
            tokenName: ccy.toUpperCase(),
            networkName: getNetworkName(ccy),
          })}
        </Text>
      )}
      {form.isSecure && (
        <Text style={styles.warning}>{t('trustedAddresses.weRecommendUsingThisOptionOnlyForYourWalletAddresses')}</Text>
      )}
      <InputField {...fieldProps('address')} autoCorrect={false} onBlur={hasPublicKey ? form.lookUpKey : undefined} />
      {hasPublicKey && (
        <InputField
          {...fieldProps('publicKey')}
          autoCorrect={false}
          error={form.errors.publicKey ?? (form.isKeyUnchecked ? t('added.keyNotChecked') : undefined)}
          onBlur={() => void form.checkKey()}
        />
      )}
      {hasComment && <InputField {...fieldProps('comment')} />}
      <CheckboxField
        text={t('trustedAddresses.whenWithdrawingToThisAddressDoNotRequireConfirmationLetter')}
        value={form.isSecure}
        onChange={form.toggleSecure}
        fieldStyles={styles.secure}
      />
      <ConfirmationCode
        code={form.texts.code}
        error={form.errors.code}
        onChange={(code) => form.change('code', code)}
      />
      <Button
        title={t(isEdit ? 'trustedAddresses.save' : 'trustedAddresses.add')}
        disabled={!form.canSave || isSaving}
        isLoading={isSaving}
        onPress={onSave}
      />
    </View>
  );
}
