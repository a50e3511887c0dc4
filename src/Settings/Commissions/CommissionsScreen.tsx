import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCommissions } from '@/store/settings/settingsActions';

import { Commissions } from './Commissions';

export const CommissionsScreen = () => <CommissionsContainer />;

function CommissionsContainer() {
  const dispatch = useAppDispatch();
  const commissions = useAppSelector(({ settings }) => settings.commissions);

  useEffect(() => void dispatch(getCommissions()), [dispatch]);

  return <Commissions commissions={commissions} />;
}
