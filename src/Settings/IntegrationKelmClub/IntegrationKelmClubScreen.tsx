import { useState } from 'react';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Spinner } from '@/components/Spinner';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { useTranslate } from '@/core/localeService';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { deleteKelmAddress, integrateAddressWithKelm } from '../state/integrationKelmClub/integrationKelmClubActions';
import { AddressPicker, type Choice, noIntegration } from './AddressPicker';
import { AttentionPanel } from './AttentionPanel';
import { clubStyles as styles } from './clubStyles';
import { useClub } from './useClub';

export function IntegrationKelmClubScreen({ navigation, route }: ScreenProps<'IntegrationKelmClub'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const { status, reload, kelmAddresses, integratedAddressZOR, isTrustedZOR, integrateLoading } = useClub();
  const [ownChoice, setOwnChoice] = useState<Choice>();
  // Each read puts the choice back to what is linked.
  if (ownChoice && status !== 'succeeded') setOwnChoice(undefined);
  const choice = ownChoice ?? { value: integratedAddressZOR, isTrusted: isTrustedZOR };

  const remove = (index: number) => {
    dispatch(deleteKelmAddress(index));
    setOwnChoice(noIntegration);
  };

  const save = (
    <Button
      title={t('integrationKelmClub.save')}
      // Without the list, Save would end a link that the user has not seen.
      disabled={status !== 'succeeded' || isMoratorium || integrateLoading}
      isLoading={integrateLoading}
      onPress={() => dispatch(integrateAddressWithKelm(choice.value, () => closeOwnRoute(navigation, route)))}
    />
  );

  return (
    <>
      <HeaderContainer isBack title={t('settings.integrationKelmClub')} />
      <MoratoriumContainer />
      <AboveKeyboard foot={save}>
        <ScrollArea contentContainerStyle={styles.page}>
          <Card style={styles.card}>
            {status === 'loading' && <Spinner style={styles.spinner} />}
            {status === 'failed' && <ErrorPanel onRetry={reload} />}
            {status === 'succeeded' && (
              <AddressPicker entries={kelmAddresses} choice={choice} onChoose={setOwnChoice} onRemove={remove} />
            )}
          </Card>
          <AttentionPanel />
        </ScrollArea>
      </AboveKeyboard>
    </>
  );
}
