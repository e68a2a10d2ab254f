import { completeAddresses, tidyPath } from './kernel/addresses';
import { readCaller, type Caller } from './kernel/authorization';
import { Call, readBody, type OperatorRequest } from './kernel/call';
import { Clock } from './kernel/clock';
import { Document, loginExpired, Refusal, refused, type Json, type OperatorReply } from './kernel/replies';
import { State } from './kernel/state';
import { Switches, type Fault } from './kernel/switches';
import type { Member } from './people/member';

type Method = 'GET' | 'POST';
type Answer = Json | Document;
export type Handler<M extends Member | undefined> = (call: Call<M>, state: State) => Answer;

interface Endpoint {
  needs: 'nothing' | 'system' | 'signature' | 'member';
  handle: Handler<Member>;
}

const crossOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'Authorization, Content-Type',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  'Access-Control-Max-Age': '600',
};

/** A stand-in for the operator's servers, without any transport. */
export class Operator {
  readonly switches = new Switches();
  /** Every call of the API so far, for tests that count them. */
  readonly calls: Call[] = [];
  state: State;
  private endpoints = new Map<string, Endpoint>();
  private clock: Clock;

  constructor(now?: () => number) {
    this.clock = new Clock(now);
    this.state = new State(this.clock);
  }

  /** An endpoint for everybody; `call.member` is there when a member asks. */
  on(method: Method, path: string, handle: Handler<Member | undefined>): void {
    this.add(method, path, { needs: 'signature', handle });
  }

  /** An endpoint that the app itself signs for, whoever uses it; it does not know the signatures of members. */
  onSystem(method: Method, path: string, handle: Handler<undefined>): void {
    this.add(method, path, { needs: 'system', handle: handle as unknown as Handler<Member> });
  }

  /** An endpoint for members; everybody else gets "login expired". */
  onMember(method: Method, path: string, handle: Handler<Member>): void {
    this.add(method, path, { needs: 'member', handle });
  }

  /** A page or picture, which a browser asks for without any signature. */
  onPage(method: Method, path: string, handle: Handler<undefined>): void {
    this.add(method, path, { needs: 'nothing', handle: handle as unknown as Handler<Member> });
  }

  /** Back to the seeds, with all switches off. */
  reset(): void {
    this.state = new State(this.clock);
    this.switches.clear();
    this.calls.length = 0;
  }

  /** The calls whose path contains the fragment. */
  callsTo(fragment: string): Call[] {
    return this.calls.filter((call) => call.path.includes(fragment));
  }

  /** Never settles when the server is to stay silent; rejects when the connection is to break. */
  async handle(request: OperatorRequest): Promise<OperatorReply> {
    if (request.method === 'OPTIONS') return { status: 204, headers: crossOrigin, body: '' };
    const url = new URL(request.url);
    const path = tidyPath(url.pathname);
    const fault = path.startsWith('/control/') ? undefined : this.switches.take(path);
    const early = fault && (await replyOfFault(fault));
    if (early) return early;

    const reply = this.answer(request, url, path);
    if (fault && 'lost' in fault) throw new Error('The connection broke.');
    if (fault && 'until' in fault) await fault.until;
    if (fault && 'delay' in fault) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    return reply;
  }

  private answer(request: OperatorRequest, url: URL, path: string): OperatorReply {
    const found = this.find(request.method, path);
    if (!found) return reply(refused(404, `No endpoint: ${request.method} ${path}`), url.origin, 404);
    const { endpoint, segments } = found;

    const caller: Caller =
      endpoint.needs === 'nothing' ? { kind: 'visitor' } : readCaller(request.headers.authorization, this.state.members);
    const member = caller.kind === 'member' ? caller.member : undefined;
    const leaderId = caller.kind === 'member' ? caller.leaderId : undefined;
    const query = Object.fromEntries(url.searchParams);
    const call = new Call(request.method, path, segments, query, readBody(request.body), member, leaderId, url.origin);
    if (endpoint.needs !== 'nothing') this.calls.push(call);

    if (caller.kind === 'forged' || (endpoint.needs === 'system' && member)) return reply(refused(403, '签名错误'), url.origin);
    if (caller.kind === 'expired' || (endpoint.needs === 'member' && !member)) return reply(loginExpired(), url.origin);
    if (member && speaksForAnother(call, member)) return reply(refused(400, '参数错误'), url.origin);
    this.state.catchUp();
    try {
      return reply(endpoint.handle(call as Call<Member>, this.state), url.origin);
    } catch (error) {
      if (error instanceof Refusal) {
        call.undo();
        return reply(refused(error.code, error.message), url.origin);
      }
      // A mistake in a handler must not pass for a broken connection.
      console.error(`${request.method} ${path}`, error);
      return reply(refused(500, 'The stand-in server failed.'), url.origin, 500);
    }
  }

  private add(method: Method, path: string, endpoint: Endpoint): void {
    const key = `${method} ${tidyPath(path)}`;
    if (this.endpoints.has(key)) throw new Error(`Two endpoints answer ${key}`);
    this.endpoints.set(key, endpoint);
  }

  /** The endpoint itself, or else the longest one that ends in a slash and takes the rest as segments. */
  private find(method: string, path: string): { endpoint: Endpoint; segments: string[] } | undefined {
    const exact = this.endpoints.get(`${method} ${path}`);
    if (exact) return { endpoint: exact, segments: [] };
    for (let end = path.lastIndexOf('/'); end > 0; end = path.lastIndexOf('/', end - 1)) {
      const endpoint = this.endpoints.get(`${method} ${path.slice(0, end + 1)}`);
      if (endpoint)
        return {
          endpoint,
          segments: path
            .slice(end + 1)
            .split('/')
            .filter(Boolean)
            .map(decode),
        };
    }
    return undefined;
  }
}

/** Most questions name the member a second time, beside the signature; those about an author name the author. */
const speaksForAnother = (call: Call, { id }: Member) =>
  call.leaderId === undefined && ['uid', 'mid'].some((name) => call.number(name) !== 0 && call.number(name) !== id);

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

function reply(answer: Answer, origin: string, status = 200): OperatorReply {
  if (answer instanceof Document) {
    const headers = { ...crossOrigin, 'Content-Type': answer.type, ...answer.headers };
    return { status: answer.status, headers, body: answer.text };
  }
  const headers = { ...crossOrigin, 'Content-Type': 'application/json; charset=utf-8' };
  return { status, headers, body: completeAddresses(JSON.stringify(answer), origin) };
}

/** The answer of a fault that keeps the request from being carried out. */
function replyOfFault(fault: Fault): Promise<OperatorReply> | OperatorReply | undefined {
  if ('refuse' in fault) return reply(refused(fault.refuse.code, fault.refuse.msg), '');
  if ('expire' in fault) return reply(loginExpired(), '');
  if ('status' in fault) return reply(new Document('Error', 'text/plain', fault.status), '');
  if ('notJson' in fault) return reply(new Document('<html>Busy</html>'), '');
  if ('silent' in fault) return new Promise(() => {});
  if ('offline' in fault) throw new Error('The server is not reachable.');
  return undefined;
}
