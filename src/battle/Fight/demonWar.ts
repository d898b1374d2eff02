import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FightCtrl } from './FightCtrl';

/** Whether a battle of the God-Demon war runs: there three play as one, and their captain leads. */
export function isDemonWar(): boolean {
  const control = FightCtrl.gInst();
  return control.getFightType() > 0 && control.fightData?.sysid === UIConstEnum.XianMoZhiZhan_porch;
}

export const isCaptain = (): boolean => findInstance('XianMoZhiZhanVo')?.isCaptainForMe() ?? false;

/** Whether the player waits for his team's next battle on the war's page, where the absence of his captain has led him. */
export const isWaitingOutside = (): boolean =>
  isDemonWar() && ViewMgr.gInst().isShowById(UIConstEnum.XianMoZhiZhan_porch, true);

/** Whether somebody else sets the speed of the battle that runs. */
export const isLed = (): boolean => isDemonWar() && !isCaptain();
