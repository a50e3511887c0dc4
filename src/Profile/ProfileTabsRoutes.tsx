import { createTopTabs } from '@/components/tabs/createTopTabs';
import { addSeparator } from '@/core/appHelpers';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import type { ProfileTabParams } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';

import { PersonalDataContainer } from './PersonalData/PersonalDataContainer';
import { ReviewsContainer } from './Reviews/ReviewsContainer';
import { selectReviews } from './state/selectors';
import { StatisticContainer } from './Statistic/StatisticContainer';

const Tabs = createTopTabs<ProfileTabParams>();

export function ProfileTabsRoutes({ userId }: { userId: number }) {
  const t = useTranslate();
  const count = useAppSelector((state) => selectReviews(state, userId)?.count ?? undefined);

  return (
    <Tabs.Navigator keyboardDismissMode="none">
      <Tabs.Screen name="PersonalData" options={{ title: t('profile.personalData') }}>
        {() => <PersonalDataContainer userId={userId} />}
      </Tabs.Screen>
      <Tabs.Screen name="Statistic" options={{ title: t('profile.statistics') }}>
        {() => <StatisticContainer userId={userId} />}
      </Tabs.Screen>
      <Tabs.Screen
        name="Reviews"
        options={{ title: `${t('profile.reviews')} (${count === undefined ? UNKNOWN_FIGURE : addSeparator(count)})` }}
      >
        {() => <ReviewsContainer userId={userId} />}
      </Tabs.Screen>
    </Tabs.Navigator>
  );
}
