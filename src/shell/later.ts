/** On a phone everything is there from the start. */
export * from './laterViews';
export const fetchViews = (): Promise<unknown> => Promise.resolve();
