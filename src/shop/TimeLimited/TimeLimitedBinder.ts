/*
 * Registers the two views and the page mark together under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { selectBtn } from './selectBtn';
import { TimeLimitedView } from './TimeLimitedView';
import { WakeUpGiftView } from './WakeUpGiftView';

export const TimeLimitedBinder = binder('TimeLimitedBinder', [TimeLimitedView, WakeUpGiftView, selectBtn]);
