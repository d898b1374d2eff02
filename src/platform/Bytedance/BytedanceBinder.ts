/*
 * Puts the two reward windows of Douyin into one binder under its name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BytdanceAddShortcut } from './BytdanceAddShortcut';
import { BytedanceCeBianLan } from './BytedanceCeBianLan';

export const BytedanceBinder = binder('BytedanceBinder', [BytedanceCeBianLan, BytdanceAddShortcut]);
