import { Component, type ReactNode } from 'react';

import { VQLog } from '../core/env/debugLog';
import { FailedScreen } from './later';

type Props = { children: ReactNode; inTab?: boolean };

/** A screen that fails while it is drawn takes nothing else with it, and can be opened anew. */
export class ScreenBoundary extends Component<Props, { failure?: unknown }> {
  state: { failure?: unknown } = {};
  private readonly retry = () => this.setState({ failure: undefined });

  static getDerivedStateFromError(failure: unknown) {
    return { failure };
  }

  componentDidCatch(error: Error): void {
    VQLog('screen failed', error.name);
  }

  render(): ReactNode {
    if (!this.state.failure) return this.props.children;
    return <FailedScreen inTab={this.props.inTab} onRetry={this.retry} />;
  }
}
