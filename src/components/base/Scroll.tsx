import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { dragSideways } from '../../platform/pointer/dragSideways';
import { room } from '../kit/theme';
import { PageHold, useHolding } from './PageHold';
import { useEdgeRoom } from './useEdgeRoom';

/** For scrolling it from outside. */
export type ScrollHandle = ScrollView;
export type ScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollHandle>;
  /** Begins right at its upper edge, with a picture or a header, where cards keep off it. */
  flush?: boolean;
};

/** Scrolls what is no list. Its end comes to stand above the phone's own buttons. */
export function Scroll({ ref, children, onLayout, horizontal, flush, contentContainerStyle, ...props }: ScrollProps) {
  const view = useRef<ScrollView>(null);
  const { measure, room: edgeRoom } = useEdgeRoom(view);
  const hold = useHolding(view);
  useImperativeHandle(ref, () => view.current!);
  useEffect(() => (horizontal ? dragSideways(view.current) : undefined), [horizontal]);
  return (
    <ScrollView
      {...props}
      horizontal={horizontal}
      contentContainerStyle={contentContainerStyle ?? (horizontal || flush ? null : styles.cards)}
      ref={view}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    >
      {horizontal ? children : <PageHold value={hold}>{children}</PageHold>}
      {horizontal ? null : edgeRoom}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { paddingTop: room.m } });
