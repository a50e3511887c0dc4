import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';

import type { OfferFailure } from '../state/offerRecords';

export type PendingOfferProps = { failure: OfferFailure | undefined; onRetry: () => void };

/** Stands in place of an offer that is on its way, or could not be loaded. */
export const PendingOffer = ({ failure, onRetry }: PendingOfferProps) =>
  failure ? <ErrorPanel reason={failure.reason} onRetry={onRetry} /> : <PanelContentWaiting isLoadingFullScreen />;
