import { asFlag, asFunction, asNumber, asText } from '../util/read';

/**
 * Route parameters come from screens, from server records and from links, where everything is text.
 * A screen reads each once, on entry, with one of these.
 */
export type ParamReader<T> = (value: unknown) => T;

export const param = {
  text:
    (fallback = ''): ParamReader<string> =>
    (value) =>
      asText(value, fallback),
  number:
    (fallback = 0): ParamReader<number> =>
    (value) =>
      asNumber(value, fallback),
  flag: (): ParamReader<boolean> => asFlag,
  /** A callback of the opener; a link cannot bring one. */
  callback:
    <F extends (...args: never[]) => unknown>(): ParamReader<F | undefined> =>
    (value) =>
      asFunction<F>(value),
  /** A record handed over by the opener; undefined when it is missing. */
  record:
    <T extends object>(): ParamReader<T | undefined> =>
    (value) =>
      typeof value === 'object' && value !== null ? (value as T) : undefined,
};

export type ParamSchema = Record<string, ParamReader<unknown>>;
export type ParamValues<Schema extends ParamSchema> = { [Name in keyof Schema]: ReturnType<Schema[Name]> };

export function readParams<Schema extends ParamSchema>(schema: Schema, given: object): ParamValues<Schema> {
  const entries = Object.entries(schema).map(([name, read]) => [
    name,
    read(Object.hasOwn(given, name) ? (given as Record<string, unknown>)[name] : undefined),
  ]);
  return Object.fromEntries(entries) as ParamValues<Schema>;
}
