import { navigate } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { Pending } from '../components/Pending';
import { ProfilePage } from '../components/ProfilePage';
import { loadPersonalData } from '../state/loadProfile';
import {
  selectHasProfileFailed,
  selectIsOwnProfile,
  selectProfileFailureReason,
  selectProfileInfo,
  selectShownCancellations,
} from '../state/selectors';
import { NameCard } from './NameCard';
import { PersonalData } from './PersonalData';

const goToEditPersonalData = () => navigate('EditPersonalData');

export function PersonalDataContainer({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const info = useAppSelector((state) => selectProfileInfo(state, userId));
  const isLoading = useAppSelector((state) => state.personalData.isLoading);
  const hasFailed = useAppSelector((state) => selectHasProfileFailed(state, userId));
  const reason = useAppSelector((state) => selectProfileFailureReason(state, userId));
  const isOwn = useAppSelector((state) => selectIsOwnProfile(state, userId));
  const isWarned = useAppSelector((state) => selectShownCancellations(state, userId) > 0);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const reload = () => dispatch(loadPersonalData(userId));

  if (!info || isLoading) return <Pending hasFailed={hasFailed && !info} reason={reason} onRetry={reload} />;

  return (
    <ProfilePage userId={userId} onRefresh={reload}>
      <NameCard info={info} isOwn={isOwn} isWarned={isWarned} />
      <PersonalData info={info} isOwn={isOwn} onEdit={isOwn && !isMoratorium ? goToEditPersonalData : undefined} />
    </ProfilePage>
  );
}
