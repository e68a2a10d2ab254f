let channel: BroadcastChannel | undefined;
const open = () => (channel ??= new BroadcastChannel('logout'));

/** A browser may have the app open in several tabs. A login that one of them ends is over in all. */
export const otherTabs = {
  tellLogout: (token: string): void => open().postMessage(token),
  onLogout: (handler: (token: string) => void): void =>
    open().addEventListener('message', ({ data }: MessageEvent<string>) => handler(data)),
};
