// eslint-disable-next-line no-restricted-imports
import { makeAutoObservable } from 'mobx';

/**
 * Views follow the fields of a model, and its methods keep their object when handed on. It is the first line of
 * a constructor. What a field holds is replaced, never changed in place; every field begins with a value.
 */
export function makeModel(model: object): void {
  makeAutoObservable(model, {}, { autoBind: true, deep: false });
}
