/*
 * Ties the LoginDialog component of the Login package to a UILabel class.
 */
import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as Login from './Login.pkg';

export class LoginDialog extends component<typeof Login.LoginDialog>('Login', 'LoginDialog', UILabel) {}
