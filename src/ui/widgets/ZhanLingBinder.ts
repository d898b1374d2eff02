/*
 * Passes two classes of the pass folder to `binder` as ZhanLingBinder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ZhanlingComp } from './pass/ZhanlingComp';
import { ZhanlingItem } from './pass/ZhanlingItem';

export const ZhanLingBinder = binder('ZhanLingBinder', [ZhanlingComp, ZhanlingItem]);
