import { captureException } from '@libs/platform/services/crashReports';
import { Component, type ErrorInfo, type ReactNode } from 'react';

interface Props {
  /** For the crash report: "screen Map". */
  where: string;
  /** When it changes there is something else to draw, which gets its own try. */
  resetKey?: unknown;
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  hasFailed: boolean;
  resetKey: unknown;
}

/** Keeps a throw while drawing to the part that threw. Without one, React takes the whole app off the screen. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ resetKey }: Props, state: State) {
    return Object.is(resetKey, state.resetKey) ? null : { hasFailed: false, resetKey };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { tags: { boundary: this.props.where }, extra: { componentStack } });
  }

  private retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
