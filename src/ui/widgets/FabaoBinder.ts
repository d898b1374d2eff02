/*
 * Passes the attribute, skill detail and star classes of the growth folder to `binder` as
 * FabaoBinder. A class imported but not listed stays out of it.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { AttrChangeCom } from './growth/AttrChangeCom';
import { FabaoSkillDetailItem } from './growth/FabaoSkillDetailItem';
import { FabaoSkillDetailView } from './growth/FabaoSkillDetailView';
import { FabaoStarAttrItem } from './growth/FabaoStarAttrItem';
import { FabaoStarAttrView } from './growth/FabaoStarAttrView';

export const FabaoBinder = binder('FabaoBinder', [
  AttrChangeCom,
  FabaoSkillDetailItem,
  FabaoSkillDetailView,
  FabaoStarAttrItem,
  FabaoStarAttrView,
]);
