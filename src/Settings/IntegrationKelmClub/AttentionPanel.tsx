import { View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { FoldingCard } from '@/components/cards/FoldingCard';
import { BodyText } from '@/components/typography/texts';
import { clubSite } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import { clubStyles as styles } from './clubStyles';

const steps = [
  'integrationKelmClub.firstAddCoinsKELMClubGetRank',
  'integrationKelmClub.makeSureYourRankDisplayedCorrectlyKELMClub',
  'integrationKelmClub.andIntegrateSite',
] as const;

const siteName = clubSite.replace(/^https?:\/\//, '');

/** How the club's rank comes to show. */
export function AttentionPanel() {
  const t = useTranslate();

  return (
    <FoldingCard title={t('integrationKelmClub.attention')} titleStyle={styles.attentionTitle} style={styles.attention}>
      <BodyText style={styles.paragraph}>
        {t('integrationKelmClub.textBeforeLinkKelm')}
        <TextLink onPress={() => navigate('WebViewer', { url: clubSite })}>{siteName}</TextLink>
        {t('integrationKelmClub.textAfterLinkKelm')}
      </BodyText>
      {steps.map((step) => (
        <View key={step} style={styles.step}>
          <View style={styles.dot} />
          <BodyText style={styles.paragraph}>{t(step)}</BodyText>
        </View>
      ))}
    </FoldingCard>
  );
}
