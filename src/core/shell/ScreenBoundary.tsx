import { Component, type ReactNode } from 'react';

import { NavBar } from '../../components/bars/NavBar';
import { NoDataView } from '../../components/states/NoDataView';
import { VQLog } from '../env/debugLog';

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
    return (
      <>
        <NavBar leftElment={this.props.inTab ? null : undefined} />
        <NoDataView
          text="页面出了点问题"
          buttonStyle={{ title: '点击刷新', onPress: () => this.setState({ failed: false }) }}
        />
      </>
    );
  }
}
