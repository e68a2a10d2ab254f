const own = document.getElementById('launch');
const drawn = own?.querySelector('svg');

/** The page brings a picture that covers the app until it is taken off. */
export const launchScreen = {
  keep: () => undefined,
  hide: () => own?.remove(),
  /** The same picture once more, without a request. */
  picture: () => ({ uri: `data:image/svg+xml,${encodeURIComponent(drawn?.outerHTML ?? '')}` }) as unknown as number,
};
