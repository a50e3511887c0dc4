import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { openActivationKeyStep, openChangePin, openDealRelease, PinCodeWindow } from '@/PinCode';

import { Sample } from '../Sample';

const sampleAddress = `0x${'5e'.repeat(20)}`;

export function PinSection() {
  const [coin, setCoin] = useState<'ZIZ' | 'ZOR'>();
  const setIsVisiblePinCodeModal = () => setCoin(undefined);

  return (
    <>
      <Sample title="Screens, for a signed-in user">
        <Button title="Change the PIN" onPress={openChangePin} />
        <Button title="Release deal 57" onPress={() => openDealRelease({ dealId: 57, method: 'email' })} />
        <Button title="Make an authenticator key" onPress={openActivationKeyStep} />
      </Sample>
      <Sample title="Windows">
        <Button title="Save a ZIZ address" onPress={() => setCoin('ZIZ')} />
        <Button title="Save a ZOR address" onPress={() => setCoin('ZOR')} />
      </Sample>
      <PinCodeWindow
        visible={coin !== undefined}
        propsObjectFromDataChecking={
          coin === 'ZOR'
            ? { isZorAddressBurning: true, newZorAddress: sampleAddress, setIsVisiblePinCodeModal }
            : { isZizAddressBurning: true, newZizAddress: sampleAddress, setIsVisiblePinCodeModal }
        }
      />
    </>
  );
}
