/*
 * Shows the form that turns the authenticator on: the key, a code from the app, a second code and
 * a checkbox that the key is noted. The typed values are local state, while the key and the
 * progress flags come in as props. On each render `activationCodes` turns the draft into what is
 * to be sent or into undefined, and that one result both enables the button and goes to
 * `onActivate`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { CodeLink } from '@/components/inputs/CodeLink';
import { InputField } from '@/components/inputs/InputField';
import { Spinner } from '@/components/Spinner';
import { BulletPoint } from '@/components/typography/BulletPoint';
import { BodyText } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Menu, menuStyles } from '../components/Menu';
import { ActivationKeyView } from './ActivationKeyView';
import { type ActivationCodes, activationCodes, AUTHENTICATOR_NAME } from './authenticatorRules';

type Props = {
  secret: string;
  qrCode: string;
  /** Which of the paper codes confirms the step; without one a mailed code does. */
  paperCodeNumber?: number;
  /**
   * Blocks only the button; the form can still be filled in.
   */
  isMoratorium: boolean;
  /**
   * Covers the form with a spinner while the header and the banners stay in view.
   */
  isRequestingCode: boolean;
  /**
   * Disables the button as well as showing progress on it, so a second press cannot send the codes
   * again meanwhile.
   */
  isActivating: boolean;
  /**
   * Called only with a complete set of codes, already trimmed.
   */
  onActivate: (codes: ActivationCodes) => unknown;
  onBack: () => void;
};

export function GoogleAuthenticator(props: Props) {
  const { secret, qrCode, paperCodeNumber, isMoratorium, isRequestingCode, isActivating, onActivate, onBack } = props;
  const t = useTranslate();
  // Codes are kept as strings, since a number would turn 012345 into 12345.
  const [codeGA, setCodeGA] = useState('');
  const [code, setCode] = useState('');
  const [isKeySaved, setIsKeySaved] = useState(false);
  // With " 012345 " and "0077" typed and the box ticked this is { code: '0077', codeGA: '012345'
  // }. With only five characters in `codeGA`, a blank `code` or the box unticked it is undefined
  // and the button stays disabled.
  const codes = activationCodes({ code, codeGA, isKeySaved });

  // The second full-screen view wraps both the form and the spinner, so the spinner's absolute
  // fill is measured from it and leaves the header and banners uncovered.
  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack oneLine title={AUTHENTICATOR_NAME} goBack={onBack} />
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <View style={menuStyles.screen}>
        {/* Only unseen under the spinner, so that it keeps its place and the link its countdown. */}
        <View aria-hidden={isRequestingCode} style={[menuStyles.screen, isRequestingCode && styles.unseen]}>
          <Menu>
            <Card isSpaced>
              <ActivationKeyView secret={secret} qrCode={qrCode} />
              <InputField
                title={t('ga.codeGA')}
                placeholder={t('dealDetail.enterGaCode')}
                keyboardType="number-pad"
                autoComplete="off"
                inputAccessoryViewID="codeGA"
                value={codeGA}
                onChange={setCodeGA}
              />
              <SecondCode paperCodeNumber={paperCodeNumber} value={code} onChange={setCode} />
              <CheckboxField
                text={t('ga.iHaveNotedActivationKey')}
                value={isKeySaved}
                onChange={() => setIsKeySaved(!isKeySaved)}
              />
            </Card>
            <Instructions />
            <Button
              title={t('ga.activateGA')}
              disabled={!codes || isMoratorium || isActivating}
              isLoading={isActivating}
              onPress={() => codes && onActivate(codes)}
            />
          </Menu>
        </View>
        {isRequestingCode && <Spinner style={StyleSheet.absoluteFill} />}
      </View>
    </View>
  );
}

type SecondCodeProps = { paperCodeNumber?: number; value: string; onChange: (code: string) => void };

/**
 * Asks for either a paper code or a mailed one. The value and its setter belong to the form and
 * pass through `field` to whichever input is shown, so both kinds fill the same `code`.
 */
function SecondCode({ paperCodeNumber, ...field }: SecondCodeProps) {
  const t = useTranslate();

  // A number of 0 counts as none, like undefined. This input sets no number pad, so a paper code
  // may hold letters.
  if (paperCodeNumber)
    return (
      <InputField
        {...field}
        title={t('signIn.enterCode', { number: paperCodeNumber })}
        placeholder={t('ga.tableCode')}
        autoComplete="off"
        autoCorrect={false}
        inputAccessoryViewID="paperCodeGA"
      />
    );

  // `one-time-code` lets the system offer a code it has received. When the link reports a new code
  // as sent, the input is emptied, so a code typed earlier is not left standing there.
  return (
    <View>
      <InputField
        {...field}
        title={t('ga.emailConfirmationCode')}
        placeholder={t('ga.enterConfirmationCode')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        inputAccessoryViewID="confirmationCodeGA"
      />
      <CodeLink onSent={() => field.onChange('')} />
    </View>
  );
}

/**
 * The app's name stands in a `Text` of its own to be bold, which is why that sentence comes from
 * two translations, one for each side of the name.
 */
function Instructions() {
  const t = useTranslate();

  return (
    <View style={styles.instructions}>
      <BodyText style={styles.bold}>{t('ga.toConnectThisMethod')}</BodyText>
      <BulletPoint>
        {t('ga.installTheApplication')} <Text style={styles.bold}>{AUTHENTICATOR_NAME}</Text> {t('ga.toYourPhone')}
      </BulletPoint>
      <BulletPoint>{t('ga.saveActivationKey')}</BulletPoint>
      <BulletPoint>{t('ga.addAnAccountInTheApplication')}</BulletPoint>
      <BulletPoint>{t('ga.enterTheCodeFromTheApplication')}</BulletPoint>
    </View>
  );
}

/**
 * `opacity: 0` keeps the hidden form mounted and laid out, so typed codes survive. It would still
 * take touches, which `pointerEvents: 'none'` prevents.
 */
const styles = StyleSheet.create({
  unseen: { opacity: 0, pointerEvents: 'none' },
  instructions: { gap: width(6), marginVertical: width(8), paddingHorizontal: width(4) },
  bold: { fontFamily: fontFamily.Roboto700, lineHeight: sp(20) },
});
