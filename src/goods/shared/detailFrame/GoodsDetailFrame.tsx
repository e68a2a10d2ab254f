import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '../../../components/kit/theme';
import { LoadingView } from '../../../components/states/LoadingView';
import { DisconnectEmpty, NoDataView } from '../../../components/states/NoDataView';
import { useNavigator } from '../../../core/screen/contexts';
import type { DetailLoader } from './DetailLoader';
import { FloatingBar } from './FloatingBar';

type Props<T> = {
  page: Pick<DetailLoader<T>, 'state' | 'value' | 'busy'>;
  /** Everything that the page opened with is asked for again, not the goods alone. */
  onRetry: () => void;
  /** The share control of the bar, where the page can be shared before its goods has come. */
  share?: ReactNode;
  /** A `DetailPage`, and the sheets that lie over it. */
  children: (value: T) => ReactNode;
};

function Frame<T>({ page, onRetry, share, children }: Props<T>) {
  const navigator = useNavigator();
  const { state, value, busy } = page;
  if (value !== undefined) {
    return (
      <View style={styles.frame}>
        {children(value)}
        <LoadingView isShow={busy} />
      </View>
    );
  }
  return (
    <View style={[styles.frame, styles.plain]}>
      <LoadingView isShow={state === 'loading'} />
      {state === 'failed' ? <DisconnectEmpty onPress={onRetry} /> : null}
      {state === 'offShelf' ? (
        <NoDataView
          image={require('../../../resource/imgs/goods/offShelf.png') as number}
          text="商品已下架"
          buttonStyle={{ title: '看看别的', onPress: navigator.pop }}
        />
      ) : null}
      <View style={styles.bar}>
        <FloatingBar share={share} />
      </View>
    </View>
  );
}

/** A goods page from its opening on: waiting, failed, off the shelf, or the goods. */
export const GoodsDetailFrame = observer(Frame) as typeof Frame;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: color.page },
  plain: { backgroundColor: color.card },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
