/** The server's key for a WeChat authorisation that still lacks a phone number. */
export type MapId = string | number;

/** 0 stands for none. */
export function readMapId(value: unknown): MapId {
  return (typeof value === 'string' || typeof value === 'number') && value ? value : 0;
}
