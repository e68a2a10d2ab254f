import type { Operator } from '../operator';
import { aboutPage } from './aboutPage';
import { helpEndpoints } from './helpEndpoints';
import { identityEndpoints } from './identityEndpoints';
import { loginEndpoints } from './loginEndpoints';
import { profileEndpoints } from './profileEndpoints';
import { registerEndpoints } from './registerEndpoints';

export function accountEndpoints(op: Operator): void {
  aboutPage(op);
  helpEndpoints(op);
  profileEndpoints(op);
  loginEndpoints(op);
  registerEndpoints(op);
  identityEndpoints(op);
}
