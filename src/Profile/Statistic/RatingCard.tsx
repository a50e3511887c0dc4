import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { UserRating } from '@/store/userLists/records';

import { ratingCountsText } from '../rules/profileTexts';
import { GAUGE_HEIGHT, GAUGE_STROKE, GAUGE_WIDTH, statisticStyles as styles } from './statisticStyles';

const light = { ground: ['#FFFFFF', '#FEFEFF', '#E7FCFF'], track: '#D9E2EC', fill: '#00e0ff' } as const;
const dark = { ground: ['#16395B', '#193D5F', '#21486B'], track: '#1D4B77', fill: '#8CD5FF' } as const;

const CENTRE = GAUGE_WIDTH / 2;
const RADIUS = CENTRE - GAUGE_STROKE / 2;

/** From the left end of the half ring, over a share of it. */
function arc(share: number) {
  const [x, y] = [CENTRE - RADIUS * Math.cos(Math.PI * share), CENTRE - RADIUS * Math.sin(Math.PI * share)];
  return `M ${CENTRE - RADIUS} ${CENTRE} A ${RADIUS} ${RADIUS} 0 0 1 ${x.toFixed(2)} ${y.toFixed(2)}`;
}

const ring = { fill: 'none', strokeWidth: GAUGE_STROKE, strokeLinecap: 'round' } as const;

export function RatingCard({ rating }: { rating: UserRating | undefined }) {
  const t = useTranslate();
  const colors = useIsDarkMode() ? dark : light;
  const percent = rating?.percent || 0;
  const share = Math.min(1, Number(percent) / 100);

  return (
    <LinearGradient colors={colors.ground} style={styles.ratingCard}>
      <View style={styles.gauge}>
        <View aria-hidden style={styles.arcs}>
          <Svg width={GAUGE_WIDTH} height={GAUGE_HEIGHT}>
            <Path d={arc(1)} stroke={colors.track} {...ring} />
            {share > 0 && <Path d={arc(share)} stroke={colors.fill} {...ring} />}
          </Svg>
        </View>
        <Caption>{t('statistic.rating')}</Caption>
        <BodyText style={styles.percent}>{percent}%</BodyText>
        <Caption>{ratingCountsText(rating)}</Caption>
      </View>
    </LinearGradient>
  );
}
