/*
 * Gathers the three component classes of the hub in one binder for the framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { WayToGrow } from './WayToGrow';
import { ZhuzhenView } from './ZhuzhenView';
import { zhuzhenBtnCon } from './zhuzhenBtnCon';

export const ZhuZhenBinder = binder('ZhuZhenBinder', [WayToGrow, ZhuzhenView, zhuzhenBtnCon]);
