/*
 * Puts the operator behind a real HTTP server. API paths are turned into plain calls for
 * op.handle, and its SVG replies leave as PNG; other paths get files of the built web app if a
 * folder was given. An error in either branch ends in breakOff, which cuts the connection so that
 * the client sees a failure.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';

import type { Operator } from './operator';
import { asPng } from './pictures/asPng';

/**
 * The first part of the path must end in a slash or end the URL: /shop/x is an API call, /shopping
 * is not. Several leading slashes are accepted.
 */
const apiPath = /^\/+(main|shop|hotel|tour|leader|upload|test|web|pictures|control)(\/|$)/;
const largestBody = 20 * 1024 * 1024;

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

export interface ServerOptions {
  /** 0 takes any free port. */
  port: number;
  /**
   * Without a host the server listens on the loopback address, which other machines cannot reach.
   */
  host?: string;
  /** A built web app to serve beside the API, from the same origin. */
  webApp?: string;
}

export interface RunningServer {
  address: string;
  close(): Promise<void>;
}

/**
 * Resolves once the server listens and rejects if it cannot, for example because the port is
 * taken.
 */
export async function serve(op: Operator, { port, host = '127.0.0.1', webApp }: ServerOptions): Promise<RunningServer> {
  const server = createServer((request, response) => {
    const isApi = apiPath.test(request.url ?? '');
    // Without a web app everything goes to the operator, whatever its path.
    const answer = isApi || !webApp ? answerCall(op, request, response) : sendFile(webApp, request, response);
    answer.catch(() => breakOff(response));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  // With port 0 the system chooses, so the real port has to be read back after listening.
  const bound = server.address();
  const boundPort = typeof bound === 'object' && bound ? bound.port : port;
  return { address: `http://localhost:${boundPort}`, close: () => closeServer(server) };
}

/** A connection that ends without a word makes browsers send the request again, orders and payments too. */
function breakOff(response: ServerResponse): void {
  // Promises one byte and never sends it, so the client sees a broken reply instead of none.
  // flushHeaders is needed because Node may hold headers back until there is a body. If headers
  // are already out, ending the socket is enough.
  if (!response.headersSent) response.writeHead(200, { 'Content-Length': 1 }).flushHeaders();
  response.socket?.end();
}

async function answerCall(op: Operator, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const reply = await op.handle({
    method: request.method ?? 'GET',
    url: `http://${request.headers.host ?? 'localhost'}${request.url ?? '/'}`,
    headers: { authorization: request.headers.authorization },
    body: await readAll(request),
  });
  // To the app it looks like a lost connection.
  if (reply.status === 404) console.warn(`The stand-in server has no answer for ${request.method} ${request.url}`);
  // Compares the start, since the type may be followed by a charset. The reply's other headers are
  // kept and the type is replaced to match the new bytes.
  if (reply.headers['Content-Type']?.startsWith(types['.svg']!)) {
    const picture = await asPng(reply.body);
    response.writeHead(reply.status, { ...reply.headers, 'Content-Type': types['.png'] }).end(picture);
    return;
  }
  response.writeHead(reply.status, reply.headers).end(reply.body);
}

/**
 * Counts bytes as they arrive, so an oversized body is refused before it is held whole. Decoding
 * waits for the joined buffer because a chunk may end in the middle of a character.
 */
async function readAll(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > largestBody) throw new Error('The body is too large.');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString('utf8');
}

/** Addresses without a file belong to the app's own routes: they get its start page. */
async function sendFile(folder: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
  const wanted = normalize(join(folder, path));
  // normalize has already resolved "..", and the separator in the comparison keeps a neighbour
  // such as /app-old from passing as part of /app. Folders do not count as files.
  const inside = wanted.startsWith(normalize(folder) + sep) && existsSync(wanted) && statSync(wanted).isFile();
  // A missing script or picture gets a 404, since the start page's HTML would be useless there;
  // /orders/12 has no extension and goes on to index.html.
  if (!inside && extname(path)) {
    response.writeHead(404).end();
    return;
  }
  const file = inside ? wanted : join(folder, 'index.html');
  if (!existsSync(file)) {
    response.writeHead(404, { 'Content-Type': 'text/plain' }).end('The web app is not built yet.');
    return;
  }
  response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file).pipe(response);
}

/**
 * close stops new connections but waits for open ones, and kept-alive ones could hold it up;
 * closing them as well lets the promise resolve. The order matters, as no new connection can slip
 * in afterwards.
 */
function closeServer(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
}
