import { Component, type ReactNode } from 'react';

import { VQLog } from '../env/debugLog';
import { FailedScreen } from './later';

type Props = { children: ReactNode; inTab?: boolean };

/** A screen that fails while it is drawn takes nothing else with it, and can be opened anew. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error): void {
    VQLog('screen failed', error.name);
  }

  render(): ReactNode {
    if (!this.state.failed) return this.props.children;
    return <FailedScreen inTab={this.props.inTab} onRetry={() => this.setState({ failed: false })} />;
  }
}
