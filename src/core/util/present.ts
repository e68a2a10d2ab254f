import { createAtom, type IAtom } from 'mobx';

/** The timers of a phone stand still while it sleeps: short ones are right soon after it wakes. */
const second = 1000;

let hours: IAtom | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

const hour = () => new Date().setMinutes(0, 0, 0);

function follow(): void {
  let known = hour();
  timer = setInterval(() => {
    if (known === hour()) return;
    known = hour();
    hours?.reportChanged();
  }, second);
}

/** The present moment. Views and reactions that read it follow it from hour to hour, so that "today" never is yesterday. */
export function present(): Date {
  hours ??= createAtom('hours', follow, () => clearInterval(timer));
  hours.reportObserved();
  return new Date();
}
