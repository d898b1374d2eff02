/*
 * Groups the three mail components under one binder name for the UI framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { EmailContentView } from './EmailContentView';
import { EmailItem } from './EmailItem';
import { EmailView } from './EmailView';

export const EmailBinder = binder('EmailBinder', [EmailView, EmailItem, EmailContentView]);
