/*
 * Passes the stored commissions to the view and has `useOpeningRead` run `getCommissions`, whose
 * reading state and `reload` drive the view's waiting panel and retry button.
 */
import { useAppSelector } from '@/store/hooks';
import { getCommissions } from '@/store/settings/actions/referenceLists';

import { useOpeningRead } from '../components/useOpeningRead';
import { Commissions } from './Commissions';

export const CommissionsScreen = () => <CommissionsContainer />;

function CommissionsContainer() {
  const commissions = useAppSelector(({ settings }) => settings.commissions);
  const { isReading, reload } = useOpeningRead(getCommissions);

  return <Commissions commissions={commissions} isLoading={isReading} onRetry={reload} />;
}
