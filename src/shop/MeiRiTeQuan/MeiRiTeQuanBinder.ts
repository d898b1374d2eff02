/*
 * Hands the privilege page and its description line to the binding manager.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { MeiRiTeQuanItem } from './MeiRiTeQuanItem';
import { MeiRiTeQuanView } from './MeiRiTeQuanView';

export const MeiRiTeQuanBinder = binder('MeiRiTeQuanBinder', [MeiRiTeQuanItem, MeiRiTeQuanView]);
