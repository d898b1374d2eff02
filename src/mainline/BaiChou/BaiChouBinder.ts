/*
 * Gathers the component classes of the BaiChou package under one binder name; importing it also
 * loads their modules, which runs the view registrations on BaiChouEntry.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BaiChouAwardItem } from './BaiChouAwardItem';
import { BaiChouDayItem } from './BaiChouDayItem';
import { BaiChouEntry } from './BaiChouEntry';
import { BaiChouView } from './BaiChouView';
import { MainLineChapterListItem } from './MainLineChapterListItem';
import { MainLineChapterRewardView } from './MainLineChapterRewardView';

export const BaiChouBinder = binder('BaiChouBinder', [
  BaiChouAwardItem,
  BaiChouDayItem,
  BaiChouEntry,
  BaiChouView,
  MainLineChapterListItem,
  MainLineChapterRewardView,
]);
