import type { ScreenLife } from '../../core/screen/ScreenLife';

/** The mall's servers get this long to change their sales. */
const grace = 2000;

const hourOf = (time: number) => new Date(time - grace).setMinutes(0, 0, 0);

/** Acts just after every full hour, or when the screen comes back to the front in a later one. */
export function onTopOfHour(life: ScreenLife, action: () => void, now: () => number = Date.now): void {
  let last = hourOf(now());
  life.every(1000, () => {
    const hour = hourOf(now());
    if (hour === last) return;
    last = hour;
    action();
  });
}
