import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import { sendCrashReport } from '@/core/reports/sendCrashReport';
import { reloadApp } from '@/platform/reloadApp';
import { selectUserId } from '@/store/selectors';
import type { RootState } from '@/store/types';

type Props = {
  children: ReactNode;
  /** What the children draw. One that has felled them says nothing of the next. */
  subject?: unknown;
  /** What stands in place of the children once they have failed to draw. `retry` mounts them anew. */
  renderFailure: (retry: () => void) => ReactNode;
};

type BoundaryProps = Props & { report: (error: Error, info: ErrorInfo) => void };

type State = { hasFailed: boolean; subject?: unknown };

const SOON = 60_000;

class Boundary extends Component<BoundaryProps, State> {
  override state: State = { hasFailed: false };
  private retriedAt = 0;

  static getDerivedStateFromError = () => ({ hasFailed: true });
  static getDerivedStateFromProps = ({ subject }: BoundaryProps, state: State) =>
    subject === state.subject ? null : { subject, hasFailed: false };

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.report(error, info);
  }

  /** What fails again so soon is felled by a record that the store still holds. Only a new start reads that anew. */
  retry = () => {
    if (Date.now() - this.retriedAt < SOON) return reloadApp();
    this.retriedAt = Date.now();
    this.setState({ hasFailed: false });
  };

  override render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure(this.retry) : children;
  }
}

/** Catches what its children fail to draw, and tells the service of it. */
export function FailureBoundary(props: Props) {
  const store = useStore<RootState>();
  return <Boundary {...props} report={(error, info) => sendCrashReport(error, info, selectUserId(store.getState()))} />;
}
