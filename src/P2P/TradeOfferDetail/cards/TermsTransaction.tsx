import { StyleSheet } from 'react-native';

import { FoldingCard } from '@/components/cards/FoldingCard';
import { FieldError } from '@/components/inputs/FieldError';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText } from '@/components/typography/texts';
import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { OfferTimes } from '../../components/OfferTimes';
import type { P2POffer } from '../../state/offerRecords';
import type { DealDraft } from '../form/dealDraft';
import { newConditions } from '../form/newConditions';

export function TermsTransaction({ offer, draft }: { offer: P2POffer; draft: DealDraft }) {
  const t = useTranslate();
  const hasNewConditions = newConditions(t, draft).length > 0;
  const shaded = [styles.shaded, useDarkLook() && darkModeStyles.backgroundFillColor];
  const rules = offer.rules.trim();

  return (
    <FoldingCard
      title={t('tradeOfferDetail.termsTransaction')}
      footer={hasNewConditions && <FieldError error={t('added.conditionsChanged')} />}
    >
      {rules ? (
        <BodyText selectable style={[shaded, styles.rules]}>
          {rules}
        </BodyText>
      ) : null}
      <OfferTimes
        cellStyle={shaded}
        times={[
          { label: t('tradeOfferDetail.reactionTime'), seconds: offer.reaction_time },
          { label: t('tradeOfferDetail.paymentTime'), seconds: offer.transaction_time },
        ]}
      />
    </FoldingCard>
  );
}

const styles = StyleSheet.create({
  shaded: { padding: width(12), borderRadius: width(4), backgroundColor: Colors.BACKGROUND },
  rules: { lineHeight: sp(19) },
});
