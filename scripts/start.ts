/** `npm start`: the app in a browser, with the stand-in server behind it. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';

import { demo, smsCode } from '../operator/people/seeds';

async function freePort(wanted: number): Promise<number> {
  for (let port = wanted; port < wanted + 50; port += 1) {
    // A server on the IPv6 side only would answer "localhost" as well.
    if ((await isFree(port, '127.0.0.1')) && (await isFree(port, '::'))) return port;
  }
  throw new Error(`No free port from ${wanted} on.`);
}

function isFree(port: number, host: string): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', (error: NodeJS.ErrnoException) => resolve(error.code !== 'EADDRINUSE'));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });
}

/** Waits for the page and its script, so that the printed address opens at once. */
async function waitForApp(address: string, stopped: AbortSignal): Promise<void> {
  while (!stopped.aborted) {
    try {
      const page = await (await fetch(address, { signal: stopped })).text();
      const script = /<script src="([^"]+)"/.exec(page)?.[1];
      if (script) await (await fetch(new URL(script, address), { signal: stopped })).arrayBuffer();
      return;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 300));
    }
  }
}

function openBrowser(address: string): void {
  const { BROWSER, CI, DISPLAY, WAYLAND_DISPLAY } = process.env;
  const hasScreen = process.platform !== 'linux' || DISPLAY || WAYLAND_DISPLAY;
  if (BROWSER === 'none' || CI || !hasScreen) return;
  const [command, ...before] =
    process.platform === 'darwin' ? ['open'] : process.platform === 'win32' ? ['cmd', '/c', 'start'] : ['xdg-open'];
  spawn(command!, [...before, address], { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

async function main(): Promise<void> {
  // Phones in the same network reach it by the computer's address.
  const root = process.env.EXPO_PUBLIC_API_ROOT;
  const operatorPort = await freePort(8090);
  const operatorAddress = `http://localhost:${operatorPort}`;
  // Begins anew with each change of its code.
  const place = [String(operatorPort), ...(root ? ['0.0.0.0'] : [])];
  const watched = ['watch', '--clear-screen=false', join(__dirname, 'standIn.ts'), ...place];
  const operator = spawn(process.execPath, [require.resolve('tsx/cli'), ...watched], { stdio: ['ignore', 'inherit', 'inherit'] });
  const appPort = await freePort(8081);
  const address = `http://localhost:${appPort}`;

  const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', '--port', String(appPort)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_API_ROOT: root ?? operatorAddress },
  });
  const stopped = new AbortController();
  const stop = () => expo.kill('SIGTERM');
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  expo.on('exit', (code) => {
    stopped.abort();
    operator.kill('SIGTERM');
    process.exitCode = code ?? 0;
  });

  await waitForApp(address, stopped.signal);
  if (stopped.signal.aborted) return;
  const { mobile, password } = demo.cardHolder;
  console.log(`
  The app:        ${address}
  Its server:     ${operatorAddress}  (stand-in; saving its code resets its data)
  Log in with:    ${mobile}, SMS code ${smsCode} or password ${password}
  New member:     any other phone number with the same SMS code

  Ctrl-C stops both.
`);
  openBrowser(address);
}

void main();
