import { Component, type ReactNode } from 'react';

import { onLineBack } from '../../platform/network/onLineBack';
import { VQLog } from '../env/debugLog';
import { FailedScreen } from './later';

/** Its script did not come. */
export class LostScreen extends Error {}

type Props = { children: ReactNode; inTab?: boolean };

/** A screen that fails while it is drawn takes nothing else with it, and is opened anew: by a tap, or by the line's return. */
export class ScreenBoundary extends Component<Props, { failure?: unknown }> {
  state: { failure?: unknown } = {};
  private stopListening: (() => void) | undefined;
  private readonly retry = () => this.setState({ failure: undefined });

  static getDerivedStateFromError(failure: unknown) {
    return { failure };
  }

  componentDidCatch(error: Error): void {
    VQLog('screen failed', error.name);
    this.stopListening ??= onLineBack(this.retry);
  }

  componentWillUnmount(): void {
    this.stopListening?.();
  }

  render(): ReactNode {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <FailedScreen isLost={failure instanceof LostScreen} inTab={this.props.inTab} onRetry={this.retry} />;
  }
}
