/*
 * Pairs the id that unlocks a draw with its page and its red dot, and filters the list by what is
 * open now. Nothing is cached: a call asks FuncOpenCtrl afresh. The order of the table is kept but
 * its gaps are closed, so with shenYanxi locked and the second open, FaxiangGanwuView moves to
 * index 0.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ScreenName } from '@/ui/framework/view/Screen';

interface Draw {
  readonly sysId: UIConstEnum;
  readonly page: ScreenName;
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
  return DRAWS.filter(({ sysId }) => FuncOpenCtrl.gInst().isOpen(sysId));
}
