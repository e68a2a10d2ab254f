export type Json = object;

/** What the server sends back, before any transport. */
export interface OperatorReply {
  status: number;
  headers: Record<string, string>;
  body: string;
}

/** A handler returns one of these when its answer is no JSON record. */
export class Document {
  constructor(
    readonly text: string,
    readonly type = 'text/html; charset=utf-8',
    readonly status = 200,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Thrown by a handler: the request is refused with a message for the member. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 400,
  ) {
    super(message);
  }
}

export const ok = <T extends Json>(record?: T) => ({ code: 200, msg: '操作成功', ...record });

/** Some endpoints speak of `status` and `message` instead, so a refusal carries all four. */
export const refused = (code: number, msg: string) => ({ code, status: code, msg, message: msg });

export const loginExpired = () => refused(9999, '登录已过期，请重新登录');
