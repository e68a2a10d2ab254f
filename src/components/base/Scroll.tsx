import { useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useEdgeRoom } from './useEdgeRoom';

/** For scrolling it from outside. */
export type ScrollHandle = ScrollView;
export type ScrollProps = ScrollViewProps & { ref?: Ref<ScrollHandle> };

/** Scrolls what is no list. Its end comes to stand above the phone's own buttons. */
export function Scroll({ ref, children, onLayout, ...props }: ScrollProps) {
  const view = useRef<ScrollView>(null);
  const { measure, room } = useEdgeRoom(view);
  useImperativeHandle(ref, () => view.current!);
  return (
    <ScrollView
      {...props}
      ref={view}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    >
      {children}
      {props.horizontal ? null : room}
    </ScrollView>
  );
}
