import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { VQLog } from '../../core/env/debugLog';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { HotUpdateProgress } from './HotUpdateProgress';
import { HotUpdateProgressView } from './HotUpdateProgressView';

const step = 0.0001;

class TestPageModel {
  readonly bar = new HotUpdateProgress();

  constructor(private readonly needs: Pick<ScreenContext, 'life' | 'navigator'>) {}

  start(): void {
    let value = 0;
    const stop = this.needs.life.every(1, () => {
      VQLog(value);
      this.bar.updateProgress(value);
      if (value >= 1) stop();
      value += step;
    });
  }

  close = () => this.needs.navigator.backToShell();
}

/** For developers: runs the update's progress bar from empty to full. */
export const TestPage = defineScreen({
  model: (context) => new TestPageModel(context),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="" onBackPress={model.close} />
      <View style={styles.centre}>
        <HotUpdateProgressView model={model.bar} />
      </View>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'yellow' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
