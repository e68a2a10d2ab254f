import { Component, type ReactNode } from 'react';

import { onLineBack } from '../../platform/network/onLineBack';
import { VQLog } from '../env/debugLog';
import { FailedScreen } from './later';

type Props = { children: ReactNode; inTab?: boolean };

/** A screen that fails while it is drawn takes nothing else with it, and is opened anew: by a tap, or by the line's return. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };
  private stopListening: (() => void) | undefined;
  private readonly retry = () => this.setState({ failed: false });

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error): void {
    VQLog('screen failed', error.name);
    this.stopListening ??= onLineBack(this.retry);
  }

  componentWillUnmount(): void {
    this.stopListening?.();
  }

  render(): ReactNode {
    if (!this.state.failed) return this.props.children;
    return <FailedScreen inTab={this.props.inTab} onRetry={this.retry} />;
  }
}
