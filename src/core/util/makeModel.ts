// eslint-disable-next-line no-restricted-imports
import { intercept, makeAutoObservable } from 'mobx';

/**
 * Views follow the fields of a model, and its methods keep their object when handed on. It is the first line of
 * a constructor. What a field holds is replaced, never changed in place; every field begins with a value.
 */
export function makeModel(model: object): void {
  makeAutoObservable(model, {}, { autoBind: true, deep: false });
  // No view would follow a change in place, so while developing it fails.
  if (__DEV__) {
    intercept(model, (change) => {
      if ('newValue' in change) freeze(change.newValue);
      return change;
    });
  }
}

/** A record, or a list with all that is in it. */
function freeze(value: unknown): void {
  if (Array.isArray(value)) value.forEach(freeze);
  if (Array.isArray(value) || (value && Object.getPrototypeOf(value) === Object.prototype)) Object.freeze(value);
}
