import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Loader } from '../../core/screen/Loader';
import { NavBar } from '../bars/NavBar';
import { color } from '../kit/theme';
import { LoadingView } from './LoadingView';
import { FailedView } from './NoDataView';

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'load'>;
  children: (value: T) => ReactNode;
  title?: string;
  /** In place of the standard bar; null for none. */
  bar?: ReactNode;
  backgroundColor?: string;
};

function Frame<T>({ loader, children, title, bar = <NavBar title={title} />, backgroundColor = color.page }: Props<T>) {
  const { state, value, refusal, load } = loader;
  return (
    <View style={[styles.frame, { backgroundColor }]}>
      {bar}
      <View style={styles.body}>
        {state === 'failed' ? <FailedView refusal={refusal} onRetry={() => void load()} /> : null}
        {state === 'ready' ? children(value as T) : null}
        <LoadingView isShow={state === 'loading'} />
      </View>
    </View>
  );
}

/** A screen that loads first: the bar stays, below it comes waiting, a retry, or the content. */
export const LoadFrame = observer(Frame) as typeof Frame;

const styles = StyleSheet.create({ frame: { flex: 1 }, body: { flex: 1 } });
