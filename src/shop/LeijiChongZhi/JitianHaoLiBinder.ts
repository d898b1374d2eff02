/*
 * Hands the page's one component class to the binding manager.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { JitianHaoLiView } from './JitianHaoLiView';

export const JitianHaoLiBinder = binder('JitianHaoLiBinder', [JitianHaoLiView]);
