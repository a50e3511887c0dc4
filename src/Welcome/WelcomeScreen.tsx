import { useBackKey } from '@/components/stack/useBackKey';
import { deviceStorage } from '@/core/deviceStorage';
import { replace } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';

import { Welcome } from './Welcome';

async function finishWelcome() {
  // Nothing depends on the mark, so a storage that refuses it must not keep the user on the slides.
  await deviceStorage.trySetItem('isReadingWelcomeScreens', 'true');
  if (await secureStorage.getSecureStorage('pinCode')) replace('App', { screen: 'PinCode' });
  else replace('SignInOrSignUp');
}

export function WelcomeScreen() {
  useBackKey();
  return <Welcome onFinish={() => void finishWelcome()} />;
}
