import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Loader } from '../../core/screen/Loader';
import { color } from '../kit/theme';
import { LoadingView } from '../states/LoadingView';
import { FailedView } from '../states/NoDataView';
import { SectionBar } from './DetailBars';

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'busy' | 'load'>;
  /** What the bar can do before there is anything to show. */
  actions?: ReactNode;
  /** Takes the place of going back one screen. */
  onBack?: () => void;
  /** In place of the usual way to try again: "off the shelf". */
  failure?: ReactNode;
  /** Everything that the page opened with is asked for again, not the loader alone. */
  onRetry?: () => void;
  /** A `DetailPage`, and the sheets that lie over it. */
  children: (value: T) => ReactNode;
};

function Frame<T>({ loader, actions, onBack, failure, onRetry, children }: Props<T>) {
  const { state, value, refusal, busy, load } = loader;
  return (
    <View style={styles.frame}>
      {value === undefined ? <SectionBar actions={actions} onBack={onBack} /> : children(value)}
      {state === 'failed' ? (failure ?? <FailedView refusal={refusal} onRetry={onRetry ?? (() => void load())} />) : null}
      <LoadingView isShow={busy || state === 'loading'} />
    </View>
  );
}

/** A detail page from its opening on: waiting, why there is none, or the page; waiting again while it reloads. */
export const DetailFrame = observer(Frame) as typeof Frame;

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: color.page } });
