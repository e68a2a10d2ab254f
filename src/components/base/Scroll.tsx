import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { dragSideways } from '../../platform/pointer/dragSideways';
import { PageHold, useHolding } from './PageHold';
import { useEdgeRoom } from './useEdgeRoom';

/** For scrolling it from outside. */
export type ScrollHandle = ScrollView;
export type ScrollProps = ScrollViewProps & { ref?: Ref<ScrollHandle> };

/** Scrolls what is no list. Its end comes to stand above the phone's own buttons. */
export function Scroll({ ref, children, onLayout, horizontal, ...props }: ScrollProps) {
  const view = useRef<ScrollView>(null);
  const { measure, room } = useEdgeRoom(view);
  const hold = useHolding(view);
  useImperativeHandle(ref, () => view.current!);
  useEffect(() => (horizontal ? dragSideways(view.current) : undefined), [horizontal]);
  return (
    <ScrollView
      {...props}
      horizontal={horizontal}
      ref={view}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    >
      {horizontal ? children : <PageHold value={hold}>{children}</PageHold>}
      {horizontal ? null : room}
    </ScrollView>
  );
}
