/*
 * Holds the amounts and the confirmation state behind the ZOR purchase form, and connects the form
 * with the payment dialog.
 */
import { useState } from 'react';

import { navigate } from '@/core/navigationService';
import { ModalPaySubContainer } from '@/GuardDialogs';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';

import { SubscriptionsZor } from './SubscriptionsZor';
import { leastAmounts, purchaseOf, typeAmount } from './zorAmounts';

export function SubscriptionsZorScreen() {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  // Starts with the smallest valid purchase, so the form can be bought from at once.
  const [amounts, setAmounts] = useState(leastAmounts);
  const [isConfirming, setIsConfirming] = useState(false);

  // The dialog has a name only while confirming. Closing it clears that flag alone, and the typed
  // amounts remain. A visitor who is not signed in is sent to "Auth" instead.
  return (
    <>
      <SubscriptionsZor
        amounts={amounts}
        onType={(field, text) => setAmounts(typeAmount(amounts, field, text))}
        onBuy={() => (isAuthorized ? setIsConfirming(true) : navigate('Auth'))}
      />
      <ModalPaySubContainer
        {...purchaseOf(amounts)}
        name={isConfirming ? 'infoBuy' : undefined}
        onClose={() => setIsConfirming(false)}
      />
    </>
  );
}
