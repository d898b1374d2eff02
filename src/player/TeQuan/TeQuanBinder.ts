/*
 * Registers the card and its screen together under one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TeQuanItem } from './TeQuanItem';
import { TeQuanView } from './TeQuanView';

export const TeQuanBinder = binder('TeQuanBinder', [TeQuanItem, TeQuanView]);
