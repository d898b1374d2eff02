/*
 * Gathers the component classes of this package for the binder. Some come from the neighbouring
 * folder, whose layout the package exports as well.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChengHaoCom } from '../ZhuangBan/ChengHaoCom';
import { HeadSettingCom } from '../ZhuangBan/HeadSettingCom';
import { ZhuangBan } from '../ZhuangBan/ZhuangBan';
import { ChangeName } from './ChangeName';
import { DuihuanCode } from './DuihuanCode';
import { SettingMain } from './SettingMain';
import { YinLiang } from './YinLiang';
import { ZhenRongGrid } from './ZhenRongGrid';

export const SettingBinder = binder('SettingBinder', [
  ChangeName,
  ChengHaoCom,
  DuihuanCode,
  HeadSettingCom,
  SettingMain,
  YinLiang,
  ZhenRongGrid,
  ZhuangBan,
]);
