import type { Operator } from '../operator';

export function cardEndpoints(_op: Operator): void {}
