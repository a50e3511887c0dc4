import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';

/** Stands in for a record that has not come. */
export const Pending = ({ hasFailed, onRetry }: { hasFailed?: boolean; onRetry: () => void }) =>
  hasFailed ? <ErrorPanel onRetry={onRetry} /> : <PanelContentWaiting isLoadingFullScreen />;
