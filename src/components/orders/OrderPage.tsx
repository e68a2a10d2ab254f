import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Scroll } from '../base/Scroll';
import type { Loader } from '../../core/screen/Loader';
import { NavBar } from '../bars/NavBar';
import { color } from '../kit/theme';
import { LoadFrame } from '../states/LoadFrame';
import { OrderHead, type OrderState } from './OrderHead';

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'load'>;
  /** The page opens with it; without one it has a plain bar. */
  state?: (order: T) => OrderState | undefined;
  /** `Card`s. */
  children: (order: T) => ReactNode;
  /** A `PageFoot`. */
  foot?: (order: T) => ReactNode;
  /** Takes the place of going back one screen. */
  onBackPress?: () => void;
};

const title = '订单详情';
const clearBar = { titleColor: color.white, backgroundColor: color.clear, lineColor: color.clear };
/** From here on the state's words would run into the bar's. */
const whiteFrom = 12;

function Page<T>({ loader, state, children, foot, onBackPress }: Props<T>) {
  const [isWhite, setWhite] = useState(false);
  const head = loader.value === undefined ? undefined : state?.(loader.value);
  // It opens on the ground that it will have.
  const firstBar =
    state && loader.state === 'loading' ? (
      <>
        <View style={styles.bar}>
          <NavBar title={title} onBackPress={onBackPress} {...clearBar} />
        </View>
        <OrderHead title="" />
      </>
    ) : (
      <NavBar title={title} onBackPress={onBackPress} />
    );
  return (
    <LoadFrame loader={loader} bar={head ? null : firstBar}>
      {(order) => (
        <>
          <View style={styles.page}>
            {head ? (
              <View style={styles.bar}>
                <NavBar title={title} onBackPress={onBackPress} {...(isWhite ? null : clearBar)} />
              </View>
            ) : null}
            <Scroll
              flush={Boolean(head)}
              refreshControl={<RefreshControl refreshing={false} onRefresh={() => void loader.load()} />}
              scrollEventThrottle={16}
              onScroll={({ nativeEvent }) => setWhite(nativeEvent.contentOffset.y > whiteFrom)}
            >
              {head ? <OrderHead {...head} /> : null}
              {children(order)}
            </Scroll>
          </View>
          {foot?.(order)}
        </>
      )}
    </LoadFrame>
  );
}

/** The page of one order: its state, large, then what was ordered, and what can be done. */
export const OrderPage = observer(Page) as typeof Page;

const styles = StyleSheet.create({
  page: { flex: 1 },
  // It comes before what it lies on, so that the way back is the first thing a keyboard reaches.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
