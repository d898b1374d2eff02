/*
 * Groups the row and the screen of the limited packs in one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { CommeizhoumeiyueItem } from './CommeizhoumeiyueItem';
import { MeiZhouMeiYueXianGouView } from './MeiZhouMeiYueXianGouView';

export const MeiZhouMeiReXiangouBinder = binder('MeiZhouMeiReXiangouBinder', [
  CommeizhoumeiyueItem,
  MeiZhouMeiYueXianGouView,
]);
