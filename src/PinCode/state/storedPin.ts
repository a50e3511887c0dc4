import { secureStorage } from '@/core/secrets/secureStorage';
import { biometricAuth } from '@/platform/biometrics';

/** Says that there is a PIN, in place of its digits: only biometrics need those. */
const PIN_MARK = 'set';

const keep = async (entry: string) => {
  const stored = await secureStorage.readSecret('pinCode');
  if (stored.value !== entry) await secureStorage.setSecureStorage('pinCode', entry);
};

export const storedPin = {
  /** The stored PIN follows the service's, which may have been changed on another device. */
  keepAccepted: (pinCode: string) => keep(biometricAuth.canExist ? pinCode : PIN_MARK),

  /** For a PIN that may hold no longer: the next one that is typed takes its place. */
  doubt: () => keep(PIN_MARK),

  /** What a finger or a face releases, if the device knows it. */
  digits: async () => {
    const { value } = await secureStorage.readSecret('pinCode');
    return value === PIN_MARK ? undefined : value;
  },
};
