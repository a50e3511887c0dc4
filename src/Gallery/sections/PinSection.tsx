/*
 * Opens the PIN screens and the PIN window in their different uses. The first group navigates to
 * real screens with fixed parameters, while the second opens one window on this page, whose mode
 * depends on the coin chosen.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { navigate } from '@/core/navigationService';
import { zizAddressMode, zorAddressMode } from '@/GuardDialogs/BurningModal/storageAddressMode';
import { openChangePin, PinCodeWindow } from '@/PinCode';

import { Sample } from '../Sample';

/**
 * Comes to 42 characters: the prefix and twenty pairs of hex digits.
 */
const sampleAddress = `0x${'5e'.repeat(20)}`;

export function PinSection() {
  // Serves as both the open flag and the choice of mode. With nothing chosen, the mode falls
  // through to the ZIZ one, so the window has a mode even while it is hidden.
  const [coin, setCoin] = useState<'ZIZ' | 'ZOR'>();

  return (
    <>
      <Sample title="Screens, for a signed-in user">
        <Button title="Change the PIN" onPress={openChangePin} />
        <Button
          title="Release deal 57"
          onPress={() =>
            navigate('ConfirmDealGenerateCode', { isDealGenerateConfirm: true, dealId: 57, method: 'email' })
          }
        />
        <Button
          title="Make an authenticator key"
          onPress={() => navigate('ConfirmGenerateActivationKey', { isActivationKeyConfirm: true })}
        />
      </Sample>
      <Sample title="Windows">
        <Button title="Save a ZIZ address" onPress={() => setCoin('ZIZ')} />
        <Button title="Save a ZOR address" onPress={() => setCoin('ZOR')} />
      </Sample>
      <PinCodeWindow
        visible={coin !== undefined}
        mode={coin === 'ZOR' ? zorAddressMode(sampleAddress) : zizAddressMode(sampleAddress)}
        closeModal={() => setCoin(undefined)}
      />
    </>
  );
}
