import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FoldingCard } from '@/components/cards/FoldingCard';
import { AppIcon } from '@/components/icons/AppIcon';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText } from '@/components/typography/texts';
import { addSeparator } from '@/core/appHelpers';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { partyName } from '../../rules/dealRoles';
import type { DealParticipant, DealReview } from '../../state/deals/dealRecords';
import type { DealView } from '../rules/dealView';
import { moods } from './moods';
import { Quote } from './Quote';
import { ReviewForm, type ReviewFormProps } from './ReviewForm';

type Props = ReviewFormProps & { deal: DealView; reviews: DealReview[] | null };

/** The reviews of a completed deal, and the form for a viewer who has yet to write one. */
export function ReviewsCard({ deal, reviews, ...formProps }: Props) {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const form = !deal.hasReviewed && <ReviewForm {...formProps} />;

  return (
    <FoldingCard
      title={t('dealDetail.reviews') + (reviews ? ` (${reviews.length})` : '')}
      disabled={!reviews?.length}
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      footer={!isOpen && form}
    >
      {form}
      {reviews?.map((review) => (
        <Review key={review.id} review={review} author={deal.users[review.user_id]} />
      ))}
    </FoldingCard>
  );
}

function Review({ review, author }: { review: DealReview; author: DealParticipant | undefined }) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const mood = moods.find(({ rate }) => rate === review.rate);

  return (
    <View testID="deal-review" style={[styles.review, isDark && darkModeStyles.darkBlueLineBorder]}>
      {author && (
        <View style={styles.row}>
          <OnlineMark isOnline={author.online} />
          <BodyText style={[styles.rest, styles.author]}>
            {`${partyName(review.user_id, author)} (${addSeparator(author.amount_operations)}/${author.rating?.percent ?? 0}%)`}
          </BodyText>
        </View>
      )}
      <View style={styles.row}>
        {mood && (
          <View accessible role="img" aria-label={t(mood.name)}>
            <AppIcon name={mood.iconName} size={sp(28)} style={{ color: mood.color }} />
          </View>
        )}
        {review.review ? <Quote text={review.review} style={styles.rest} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: width(8), paddingTop: width(12), borderTopWidth: 1, borderColor: Colors.BACKGROUND },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  rest: { flex: 1, minWidth: 0 },
  author: { fontFamily: fontFamily.Roboto500 },
});
