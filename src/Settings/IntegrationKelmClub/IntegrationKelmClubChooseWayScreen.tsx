import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppDispatch } from '@/store/hooks';

import { integrateAddressWithKelm } from '../state/integrationKelmClub/integrationKelmClubActions';
import { AttentionPanel } from './AttentionPanel';
import { clubStyles as styles } from './clubStyles';
import { useClub } from './useClub';

export function IntegrationKelmClubChooseWayScreen() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { status, reload, integratedAddressZOR, integrateLoading } = useClub();

  return (
    <>
      <HeaderContainer isBack title={t('settings.integrationKelmClub')} />
      {status === 'loading' && <PanelContentWaiting isLoadingFullScreen />}
      {status === 'failed' && <ErrorPanel onRetry={reload} />}
      {status === 'succeeded' && (
        <IntegrationKelmClubChooseWay
          linked={integratedAddressZOR}
          isLinking={integrateLoading}
          onUnlink={() => void dispatch(integrateAddressWithKelm(''))}
        />
      )}
    </>
  );
}

type Props = { linked: string; isLinking: boolean; onUnlink: () => void };

function IntegrationKelmClubChooseWay({ linked, isLinking, onUnlink }: Props) {
  const t = useTranslate();
  // The way on waits too: a list read during a change of the link could show the old one.
  const button = { disabled: isLinking, styleText: styles.buttonTitle };

  return (
    <ScrollArea contentContainerStyle={styles.page}>
      {linked ? (
        <Card isSpaced testID="club-link" style={styles.card}>
          <Caption style={styles.centred}>{t('integrationKelmClub.linkedKelmClubAccount')}</Caption>
          <BodyText style={styles.linked}>{linked}</BodyText>
          <Button
            {...button}
            title={t('integrationKelmClub.cancelIntegration')}
            isLoading={isLinking}
            onPress={onUnlink}
          />
        </Card>
      ) : null}
      <BodyText style={styles.question}>
        {t(
          linked
            ? 'integrationKelmClub.linkAnotherAccount'
            : 'integrationKelmClub.chooseWalletWhichYouAreRegisteredInTheClub',
        )}
      </BodyText>
      <Button
        {...button}
        title={t('integrationKelmClub.vordaWalletAddress')}
        onPress={() => navigate('IntegrationKelmClub')}
      />
      <Button
        {...button}
        title={t('integrationKelmClub.mnemonicWalletZOR')}
        onPress={() => navigate('IntegrationKelmClubAddressAdd')}
      />
      <AttentionPanel />
    </ScrollArea>
  );
}
