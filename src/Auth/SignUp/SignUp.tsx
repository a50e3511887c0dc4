import { useTranslate } from '@/core/localeService';
import { replace } from '@/core/navigationService';

import { FormCard } from '../form/FormCard';
import { useFormState } from '../form/useFormState';
import type * as actions from '../state/signUp/signUpActions';
import { CodeStep } from './CodeStep';
import { CredentialsStep } from './CredentialsStep';
import * as rules from './signUpForm';

type Props = { isLoading: boolean } & {
  [Name in keyof typeof actions]: (...args: Parameters<(typeof actions)[Name]>) => void;
};

/** The new user sets a PIN, and no way leads back to the form. */
const registrationConfirmSuccess = () => replace('App', { screen: 'PinCode', params: { isSignUp: true } });

export function SignUp({ isLoading, registration, registrationConfirm, regenerateCode }: Props) {
  const t = useTranslate();
  const [form, apply] = useFormState(rules.emptySignUpForm);
  const { isCodeStep, email, password, code } = form;
  const isDisabled = rules.checkDisable(form, isLoading);

  const onCodeSent = () => apply(rules.onCodeSent)({ password, at: Date.now() });

  const onSignUp = () => {
    if (isDisabled) return;
    if (isCodeStep) registrationConfirm({ email, code }, registrationConfirmSuccess, apply(rules.onRefused));
    else registration({ email, password }, onCodeSent, apply(rules.onRefused));
  };

  return (
    <FormCard
      buttonTitle={t(isCodeStep ? 'signUp.next' : 'signUp.iHaveRead')}
      disabled={isDisabled}
      isLoading={isLoading}
      onSubmit={onSignUp}
    >
      {isCodeStep ? (
        <CodeStep
          form={form}
          isLoading={isLoading}
          onChangeCode={apply(rules.onChangeCode)}
          onRegenerateCode={() => regenerateCode({ email, password }, onCodeSent)}
          onSubmit={onSignUp}
        />
      ) : (
        <CredentialsStep
          form={form}
          isLoading={isLoading}
          onChangeEmail={apply(rules.onChangeEmail)}
          onChangePassword={apply(rules.onChangePassword)}
        />
      )}
    </FormCard>
  );
}
