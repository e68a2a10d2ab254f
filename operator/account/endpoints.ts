import type { Operator } from '../operator';
import { helpEndpoints } from './helpEndpoints';
import { identityEndpoints } from './identityEndpoints';
import { loginEndpoints } from './loginEndpoints';
import { profileEndpoints } from './profileEndpoints';
import { registerEndpoints } from './registerEndpoints';
import { sitePages } from './sitePages';

export function accountEndpoints(op: Operator): void {
  sitePages(op);
  helpEndpoints(op);
  profileEndpoints(op);
  loginEndpoints(op);
  registerEndpoints(op);
  identityEndpoints(op);
}
