import type { ScrollView } from 'react-native';

import { swallowClick } from './swallowClick';

/** Lets a mouse push a row that scrolls sideways, as a finger does. Returns the end of it. */
export function dragSideways(view: ScrollView | null): (() => void) | undefined {
  const row: unknown = view?.getScrollableNode();
  if (!(row instanceof HTMLElement)) return undefined;
  const press = ({ button, clientX }: MouseEvent) => {
    if (button !== 0) return;
    const start = row.scrollLeft;
    let isDragged = false;
    const move = (event: MouseEvent) => {
      const by = event.clientX - clientX;
      isDragged ||= Math.abs(by) > 8;
      if (!isDragged) return;
      // Tabs around the row would turn as well.
      event.stopPropagation();
      row.scrollLeft = start - by;
    };
    const release = () => {
      window.removeEventListener('mousemove', move, true);
      if (isDragged) swallowClick();
    };
    window.addEventListener('mousemove', move, true);
    window.addEventListener('mouseup', release, { capture: true, once: true });
  };
  row.addEventListener('mousedown', press);
  return () => row.removeEventListener('mousedown', press);
}
