import type { RootState } from '@/store/types';

export const selectRequisites = (state: RootState) => state.requisites.requisites;
export const selectHaveRequisitesFailed = (state: RootState) => state.requisites.hasFailed;

/** The list is on its way, or has not been asked for yet. */
export const selectAreRequisitesLoading = ({ requisites: { loading, isLoaded, hasFailed } }: RootState) =>
  loading || (!isLoaded && !hasFailed);
