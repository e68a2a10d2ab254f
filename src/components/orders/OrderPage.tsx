import { observer } from 'mobx-react-lite';
import { useRef, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Scroll } from '../base/Scroll';
import type { Loader } from '../../core/screen/Loader';
import { BarFrame } from '../bars/BarFrame';
import { NavBar } from '../bars/NavBar';
import { AppText } from '../base/AppText';
import { ScrollFadeView, type ScrollFadeHandle } from '../detail/ScrollFadeView';
import { color, room } from '../kit/theme';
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

function Page<T>({ loader, state, children, foot, onBackPress }: Props<T>) {
  const whiteBar = useRef<ScrollFadeHandle>(null);
  const head = loader.value === undefined ? undefined : state?.(loader.value);
  return (
    <LoadFrame loader={loader} bar={head ? null : <NavBar title={title} onBackPress={onBackPress} />}>
      {(order) => (
        <>
          <View style={styles.page}>
            <Scroll
              contentContainerStyle={head ? undefined : styles.plain}
              refreshControl={<RefreshControl refreshing={false} onRefresh={() => void loader.load()} />}
              scrollEventThrottle={16}
              onScroll={({ nativeEvent }) => whiteBar.current?.updateScrollY(nativeEvent.contentOffset.y)}
            >
              {head ? <OrderHead {...head} /> : null}
              {children(order)}
            </Scroll>
            {head ? (
              <>
                <View style={styles.bar}>
                  <BarFrame arrowColor={color.white} onBackPress={onBackPress}>
                    <AppText size="title" tone="white" accessibilityRole="header" style={styles.title}>
                      {title}
                    </AppText>
                  </BarFrame>
                </View>
                <ScrollFadeView ref={whiteBar} startLocation={8} endLocation={56} style={styles.bar}>
                  <NavBar title={title} onBackPress={onBackPress} />
                </ScrollFadeView>
              </>
            ) : null}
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
  plain: { paddingTop: room.m },
  title: { fontWeight: '500' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
