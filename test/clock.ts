/** The tests of a file happen at this moment. Requests go on; timers only by hand. */
export function stopClockAt(now: Date): void {
  beforeEach(() => void jest.useFakeTimers({ now, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
  afterEach(() => void jest.useRealTimers());
}
