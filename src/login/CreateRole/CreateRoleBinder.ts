/*
 * Puts the role creation's only screen class under a binder of its own.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { CreateRoleView } from './CreateRoleView';

export const CreateRoleBinder = binder('CreateRoleBinder', [CreateRoleView]);
