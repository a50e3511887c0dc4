import type { RootState } from '@/store/types';

export const selectClub = (state: RootState) => state.integrationKelmClub;

/** Whether the slice tells what is linked. */
export function selectClubStatus(state: RootState): 'loading' | 'failed' | 'succeeded' {
  const { loading, lastRead } = selectClub(state);
  return loading || lastRead === 'none' ? 'loading' : lastRead;
}
