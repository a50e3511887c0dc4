import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import { sendCrashReport } from '@/core/reports/sendCrashReport';
import { selectUserId } from '@/store/selectors';
import type { RootState } from '@/store/types';

type Props = {
  children: ReactNode;
  /** What stands in place of the children once they have failed to draw. `retry` mounts them anew. */
  renderFailure: (retry: () => void) => ReactNode;
};

type BoundaryProps = Props & { report: (error: Error, info: ErrorInfo) => void };

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.report(error, info);
  }

  override render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure(() => this.setState({ hasFailed: false })) : children;
  }
}

/** Catches what its children fail to draw, and tells the service of it. */
export function FailureBoundary(props: Props) {
  const store = useStore<RootState>();
  return <Boundary {...props} report={(error, info) => sendCrashReport(error, info, selectUserId(store.getState()))} />;
}
