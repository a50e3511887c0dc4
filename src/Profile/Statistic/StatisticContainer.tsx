import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Pending } from '../components/Pending';
import { ProfilePage } from '../components/ProfilePage';
import { selectProfileFailureReason, selectShownCancellations, selectStatistic } from '../state/selectors';
import { getStatistic } from '../state/statistic/statisticActions';
import { Statistic } from './Statistic';

export function StatisticContainer({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const statistic = useAppSelector((state) => selectStatistic(state, userId));
  const cancellations = useAppSelector((state) => selectShownCancellations(state, userId));
  const reason = useAppSelector((state) => selectProfileFailureReason(state, userId));
  const reload = () => void dispatch(getStatistic(userId));

  if (!statistic?.isLoaded || statistic.isLoading) {
    return <Pending hasFailed={statistic?.hasFailed} reason={reason} onRetry={reload} />;
  }

  return (
    <ProfilePage userId={userId} onRefresh={reload}>
      <Statistic statistic={statistic} cancellations={cancellations} />
    </ProfilePage>
  );
}
