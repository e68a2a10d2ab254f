import { useState } from 'react';

import { MovingSheet, type SheetProps } from './MovingSheet';

/** Most sheets of a screen are never opened, so one is made when it first comes. */
function useMade(visible: boolean): boolean {
  const [made, setMade] = useState(visible);
  if (visible && !made) setMade(true);
  return made;
}

/** Slides up from the bottom edge. */
export function BottomSheet(props: SheetProps) {
  return useMade(props.visible) ? <MovingSheet motion="slide" {...props} /> : null;
}

/** Fades in, in the middle. */
export function Dialog(props: SheetProps) {
  return useMade(props.visible) ? <MovingSheet motion="fade" {...props} /> : null;
}
