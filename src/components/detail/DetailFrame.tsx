import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Loader } from '../../core/screen/Loader';
import { useBarHeight } from '../bars/BarFrame';
import { fill } from '../kit/fill';
import { width } from '../kit/sizes';
import { color } from '../kit/theme';
import { LoadingView } from '../states/LoadingView';
import { FailedView } from '../states/NoDataView';
import { PictureBar } from './DetailBars';

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'busy' | 'load'> & { isRenewing?: boolean };
  /** A tap waits for something else than the page. */
  isWaiting?: boolean;
  /** Height by width of the page's pictures, whose room is there from the beginning. */
  ratio?: number;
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

function Frame<T>({ loader, isWaiting = false, ratio = 1, actions, onBack, failure, onRetry, children }: Props<T>) {
  const { state, value, refusal, busy, isRenewing, load } = loader;
  const top = useBarHeight();
  if (value !== undefined) {
    return (
      <View style={styles.frame}>
        {children(value)}
        {(busy && !isRenewing) || isWaiting ? (
          <View style={[styles.cover, { top }]}>
            <LoadingView isShow />
          </View>
        ) : null}
      </View>
    );
  }
  return (
    <View style={styles.frame}>
      <View style={styles.bar}>
        <PictureBar actions={actions} onBack={onBack} />
      </View>
      {state === 'failed' ? (
        (failure ?? <FailedView refusal={refusal} onRetry={onRetry ?? (() => void load())} />)
      ) : (
        <>
          <View style={[styles.pictures, { height: Math.round(width * ratio) }]} />
          <View style={styles.frame}>
            <LoadingView isShow />
          </View>
        </>
      )}
    </View>
  );
}

/** A detail page from its opening on: the room of its pictures, why there is none, or the page; waiting again while it reloads. */
export const DetailFrame = observer(Frame) as typeof Frame;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: color.page },
  pictures: { backgroundColor: color.fill },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  // Whoever does not want to wait can go back.
  cover: fill,
});
