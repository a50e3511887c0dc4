import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';

type Props = { hasFailed?: boolean; reason?: string; onRetry: () => void };

/** Stands in for a record that has not come. */
export const Pending = ({ hasFailed, reason, onRetry }: Props) =>
  hasFailed ? <ErrorPanel reason={reason} onRetry={onRetry} /> : <PanelContentWaiting isLoadingFullScreen />;
