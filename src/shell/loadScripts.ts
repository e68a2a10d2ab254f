const loads = new Map<string, Promise<void>>();
/** By address: each copy that was ever asked for. */
const allCopies = new Map<string, Promise<void>[]>();
const lately = 60_000;
/** Left alone, a browser waits for minutes. On a slow line a further copy is only in the way. */
const patience = 30_000;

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

function load(address: string): Promise<void> {
  const known = loads.get(address);
  if (known) return known;
  const load = fetchScript(address).catch((error: unknown) => {
    // What failed is tried again when it is next asked for.
    loads.delete(address);
    void beginAnew();
    throw error;
  });
  loads.set(address, load);
  return load;
}

/**
 * On a weak line a script may get lost: one that fails at once is asked for twice, one that stalls again by whoever waits
 * for it. Whichever copy comes counts, however late.
 */
async function fetchScript(address: string): Promise<void> {
  const copies = allCopies.get(address) ?? [];
  allCopies.set(address, copies);
  const isLate = new Promise<'late'>((resolve) => setTimeout(resolve, patience, 'late'));
  for (let tries = 0; tries < 2; tries++) {
    // Under the same name a browser would go on waiting for the lost one, or keep what came in its place.
    copies.push(askFor(copies.length > 0 ? `${address}?${Date.now()}` : address));
    const hasCome = Promise.any(copies).then(
      () => 'come',
      () => 'lost',
    );
    const end = await Promise.race([hasCome, isLate]);
    if (end === 'come') return;
    if (end === 'late') break;
  }
  throw new Error(`${address} did not come.`);
}

/** The script that last brought code. What may come in place of one, such as a public network's login page, brings none. */
let bringer: unknown;

function askFor(src: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = src;
    script.onload = () => (bringer === script ? resolve() : reject());
    script.onerror = reject;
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
  // All code comes as calls of this function.
  const page = globalThis as unknown as { __d: (...module: unknown[]) => void };
  const define = page.__d;
  page.__d = (...module) => {
    bringer = document.currentScript;
    define(...module);
  };
}
