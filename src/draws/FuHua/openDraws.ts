import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findClass } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ScreenClass } from '@/ui/framework/view/Screen';

interface Draw {
  readonly sysId: UIConstEnum;
  readonly page: string;
  readonly dot: ReddotEnum;
}

/** In the order of their tabs. */
const DRAWS: readonly Draw[] = [
  { sysId: UIConstEnum.shenYanxi, page: 'ShenYanxiView', dot: ReddotEnum.shentong_yanxi },
  { sysId: UIConstEnum.faxiang_ganwu, page: 'FaxiangGanwuView', dot: ReddotEnum.faxiang_ganwu },
  { sysId: UIConstEnum.FaBaoChouJiang, page: 'FaBaoChouJiangView', dot: ReddotEnum.FaBaochouJiang_yeqian },
  {
    sysId: UIConstEnum.YuanShengChoujiang,
    page: 'YuanShengChoujiangView',
    dot: ReddotEnum.yuanshenbaojian_yeqian,
  },
  { sysId: UIConstEnum.fuhuaYeQian, page: 'FuHuaView', dot: ReddotEnum.fuhua_yeqian },
];

/** The draws that the player can use. */
export function openDraws(): Draw[] {
  return DRAWS.filter(({ sysId, page }) => pageOf(page) && FuncOpenCtrl.gInst().isOpen(sysId));
}

/** Null for one that is still to come. */
export function pageOf(name: string): ScreenClass | null {
  return findClass<ScreenClass>(name) ?? null;
}
