const loads = new Map<string, Promise<void>>();
const failed = new Set<string>();
const lately = 60_000;
/** Left alone, a browser waits for minutes. */
const longestWait = 15_000;

/** After a release the scripts of the former one are gone, and only the page itself knows where the new ones are. */
async function beginAnew(): Promise<void> {
  const last = Number(sessionStorage.getItem('begunAnew'));
  if (Date.now() - last < lately) return;
  sessionStorage.setItem('begunAnew', String(Date.now()));
  // Where only the line is bad, a reload would end the app.
  const page = await fetch(location.pathname, { cache: 'no-store' }).then(
    (reply) => reply.text(),
    () => '',
  );
  const first = /<script src="([^"]+)" defer/.exec(page)?.[1];
  if (!first || document.querySelector(`script[src="${first}"]`)) return;
  location.reload();
}

/** On a weak line a script may get lost. Under the same name a browser would go on waiting for the lost one. */
function load(address: string): Promise<void> {
  const known = loads.get(address);
  if (known) return known;
  const fetchAnew = () => fetchScript(`${address}?${Date.now()}`);
  const load = (failed.has(address) ? fetchAnew() : fetchScript(address).catch(fetchAnew)).catch((error: unknown) => {
    // What failed is tried again when it is next asked for.
    loads.delete(address);
    if (failed.has(address)) void beginAnew();
    failed.add(address);
    throw error;
  });
  loads.set(address, load);
  return load;
}

function fetchScript(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    // A public network may send its login page in the script's place.
    let isGarbled = false;
    const hear = ({ filename }: ErrorEvent) => void (isGarbled ||= filename === script.src);
    const end = (hasCome: boolean) => {
      window.removeEventListener('error', hear);
      clearTimeout(limit);
      if (hasCome) return resolve();
      script.remove();
      reject(new Error(`${address} did not come.`));
    };
    const limit = setTimeout(end, longestWait, false);
    window.addEventListener('error', hear);
    script.onload = () => end(!isGarbled);
    script.onerror = () => end(false);
    document.head.append(script);
  });
}

/** Brings the scripts of import() in a browser: those of a part, with what it shares with others. */
const loadScripts = (addresses: string) => Promise.all(addresses.split(' ').map(load));

if (__DEV__) {
  // The development server has a script for each import(), and refreshes what is edited.
  require('expo');
} else {
  // Some modules bring Expo's own loader, which knows no lists: it must not take this one's place.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => loadScripts, set: () => undefined });
}
