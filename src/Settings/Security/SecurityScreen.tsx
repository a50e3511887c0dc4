import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CheckCodeWordModal, CodeWordModal } from '@/CodeWord';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useReading } from '@/components/hooks/useReading';
import { navigate } from '@/core/navigationService';
import { checkCodeWordEnabled } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasCodeWord, selectIsMoratorium, selectUserGA } from '@/store/selectors';
import { get2FA } from '@/store/settings/actions/secondFactors';
import { showRejection } from '@/store/showServiceError';

import { DisableModal } from './DisableModal';
import { Security } from './Security';

export const SecurityScreen = () => <SecurityContainer />;

function SecurityContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const isCheckDue = useAppSelector((state) => state.app.codeWordCheckEnabled);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const userGA = useAppSelector(selectUserGA);
  const [isCreatingWord, setIsCreatingWord] = useState(false);
  const [isCheckingWord, setIsCheckingWord] = useState(false);
  const [isDisconnecting, setIsDisconnecting] = useState(false);

  useReading(checkCodeWordEnabled);
  // At each focus, since the market forgets the second factors along with its other data.
  useLoadOnFocus(() => dispatch(get2FA()));

  // The service decides, not the switch: another device may have changed it.
  const toggleAuthenticator = async () => {
    const answer = await dispatch(get2FA());
    if (!navigation.isFocused()) return;
    if (answer.kind !== 'success') showRejection(answer);
    else if (answer.params.ga) setIsDisconnecting(true);
    else navigate('ConfirmGenerateActivationKey', { isActivationKeyConfirm: true });
  };

  return (
    <>
      <Security
        hasCodeWord={hasCodeWord}
        canCheckCodeWord={hasCodeWord && Boolean(isCheckDue)}
        isMoratorium={isMoratorium}
        userGA={userGA}
        onCreateCodeWord={() => setIsCreatingWord(true)}
        onCheckCodeWord={() => setIsCheckingWord(true)}
        onToggleAuthenticator={toggleAuthenticator}
      />
      <DisableModal isOpen={isDisconnecting} onClose={() => setIsDisconnecting(false)} />
      <CodeWordModal codeWordModal={isCreatingWord} setCodeWordModal={setIsCreatingWord} />
      <CheckCodeWordModal checkCodeWordModal={isCheckingWord} setCheckCodeWordModal={setIsCheckingWord} />
    </>
  );
}
