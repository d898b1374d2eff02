import { component } from '@/layer/layout/component';
import type * as Login from '../Login.pkg';

/** The player's role in a zone. */
export class LoginHead extends component<typeof Login.LoginHead>('Login', 'LoginHead') {}
