import { useState } from 'react';

import { useLatest } from '@/components/hooks/useLatest';
import { type Failure, fieldError } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { isCompleteTrustedAddress, trustedAddressFields, type TrustedAddressTexts } from '../../rules/trustedAddresses';
import { getPublicByAddress } from '../../state/addresses/addressesActions';
import { selectKeyAndAddressDoNotMatch } from '../../state/selectors';
import { compareAddressAndPublicKey } from '../../state/trustedAddresses/trustedAddressesActions';
import type { TrustedAddress } from '../../state/trustedAddresses/trustedAddressRecords';

export type AddressField = keyof TrustedAddressTexts;
export type AddressForm = ReturnType<typeof useAddressForm>;

const byField = <Value>(valueOf: (field: AddressField) => Value): Record<AddressField, Value> => ({
  name: valueOf('name'),
  address: valueOf('address'),
  publicKey: valueOf('publicKey'),
  comment: valueOf('comment'),
  code: valueOf('code'),
});

const textsOf = (item: TrustedAddress | undefined): TrustedAddressTexts => ({
  name: item?.name ?? '',
  address: item?.address ?? '',
  publicKey: item?.public_key ?? '',
  comment: item?.comment ?? '',
  code: '',
});

/**
 * The values and errors of a trusted address being typed, with the look-up and the check of a PZM key. What the user has
 * not touched follows `item`: saving it must not bring back what another device has changed.
 */
export function useAddressForm(ccy: string, item: TrustedAddress | undefined) {
  const dispatch = useAppDispatch();
  const hasKeyCheckFailed = useAppSelector(selectKeyAndAddressDoNotMatch);
  const [typed, setTyped] = useState<Partial<TrustedAddressTexts>>({});
  const [chosenSecure, setChosenSecure] = useState<boolean>();
  const texts = { ...textsOf(item), ...typed };
  const isSecure = chosenSecure ?? Boolean(item?.is_secure);
  const [errors, setErrors] = useState<Partial<TrustedAddressTexts>>({});
  const [isKeyUnchecked, setIsKeyUnchecked] = useState(false);
  const trimmedTexts = byField((field) => texts[field].trim());
  // An answer counts only while the fields still hold what it was asked about.
  const heldRef = useLatest(trimmedTexts);

  const change = (field: AddressField, text: string) => {
    setTyped((current) => ({ ...current, [field]: text }));
    setErrors((current) => ({ ...current, [field]: undefined }));
    if (field === 'address' || field === 'publicKey') setIsKeyUnchecked(false);
  };

  const setPairError = (error: string | undefined) =>
    setErrors((current) => ({ ...current, address: error, publicKey: error }));

  const checkKey = async () => {
    const { address, publicKey } = heldRef.current;
    if (!address || !publicKey) return;
    setPairError(undefined);
    setIsKeyUnchecked(false);
    const answer = await dispatch(compareAddressAndPublicKey(address, publicKey));
    if (heldRef.current.address !== address || heldRef.current.publicKey !== publicKey) return;
    if (answer.kind === 'refusal') setPairError(translate('trustedAddresses.keyAndAddressDoNotMatch'));
    setIsKeyUnchecked(answer.kind === 'failure');
  };

  const lookUpKey = () => {
    const { address } = heldRef.current;
    if (!address) return;
    const isStillHeld = () => heldRef.current.address === address;
    const onFound = (publicKey: string) => isStillHeld() && change('publicKey', publicKey);
    const onMissing = () => isStillHeld() && void checkKey();
    void dispatch(getPublicByAddress(address, onFound, onMissing));
  };

  const showsMismatch =
    trustedAddressFields(ccy).hasPublicKey && hasKeyCheckFailed && Boolean(errors.address || errors.publicKey);

  return {
    texts,
    trimmedTexts,
    errors,
    isSecure,
    /** The check got no answer. That holds nothing up, since the service checks again when it saves. */
    isKeyUnchecked,
    canSave: isCompleteTrustedAddress(ccy, texts) && !showsMismatch,
    change,
    toggleSecure: () => setChosenSecure(!isSecure),
    showFieldErrors: (failure: Failure) => setErrors(byField((field) => fieldError(failure, field))),
    lookUpKey,
    checkKey,
  };
}
