import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { isCaptain } from './demonWar';
import { FightCtrl } from './FightCtrl';

type Next = (isSkipped: boolean) => void;

const walkOn: Next = (isSkipped) => findInstance('XiXingZhiLuVo')?.finishFightChuli(isSkipped);

const NEXT: Readonly<Record<number, Next>> = {
  [UIConstEnum.XixingZhiluPutong]: walkOn,
  [UIConstEnum.XixingZhiluKunNam]: walkOn,
  [UIConstEnum.XixingZhiluEmeng]: walkOn,
  [UIConstEnum.XianMoZhiZhan_porch]: (isSkipped) => {
    if (!isSkipped) settleBattle();
  },
  [UIConstEnum.DianFengDuiJue_Main]: (isSkipped) =>
    findInstance('DianFengDuiJueVo')?.passFightChuli(isSkipped),
};

/** Lets modes of several fights go on to the next one, or to their result. */
export function continueMode(system: number | undefined, isSkipped: boolean): void {
  NEXT[system ?? 0]?.(isSkipped);
}

/** The captain ends the battle for his whole team, which waits for him on the field. */
function settleBattle(): void {
  const war = findInstance('XianMoZhiZhanVo');
  if (isCaptain()) war?.settleBattle();
  else {
    FightCtrl.gInst().awaitNext();
    if (war?.getHoutaiInfo()) ViewMgr.open(UIConstEnum.XianMoZhiZhan_houtaiTips);
  }
}
