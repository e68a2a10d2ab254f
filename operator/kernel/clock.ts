const dayLength = 86_400_000;
const two = (value: number) => String(value).padStart(2, '0');

/** The way in which the servers tell a moment. */
export const seconds = (time: Date | number): number => Math.floor(Number(time) / 1000);

/** Seeds are told in days from today, so that the data never grows old. */
export class Clock {
  constructor(readonly now: () => number = Date.now) {}

  /** A moment of a day counted from today, by the local clock. */
  moment(daysFromToday: number, hour = 0, minute = 0): Date {
    const date = new Date(this.now());
    return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysFromToday, hour, minute);
  }

  /** "yyyy-MM-dd" */
  dayOf(time: Date | number): string {
    return this.format(time).slice(0, 10);
  }

  /** The same for a day counted from today. */
  day(daysFromToday = 0): string {
    return this.dayOf(this.moment(daysFromToday));
  }

  /** "yyyy-MM-dd HH:mm:ss" */
  format(time: Date | number = this.now()): string {
    const date = new Date(time);
    const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');
    return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
  }

  /** "yyyy-MM-dd HH:mm" */
  minute(time: Date | number): string {
    return this.format(time).slice(0, 16);
  }

  /** Whole days between now and a moment, rounded down. */
  daysSince(time: number): number {
    return Math.floor((this.now() - time) / dayLength);
  }
}
