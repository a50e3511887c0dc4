import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCommissions } from '@/store/settings/settingsActions';

import { Commissions } from './Commissions';

export const CommissionsScreen = () => <CommissionsContainer />;

function CommissionsContainer() {
  const dispatch = useAppDispatch();
  const commissions = useAppSelector(({ settings }) => settings.commissions);

  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    if (isLoading) void dispatch(getCommissions()).then(() => setIsLoading(false));
  }, [dispatch, isLoading]);

  return <Commissions commissions={commissions} isLoading={isLoading} onRetry={() => setIsLoading(true)} />;
}
