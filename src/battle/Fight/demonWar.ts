import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FightCtrl } from './FightCtrl';

/** Whether a battle of the God-Demon war runs: there three play as one, and their captain leads. */
export function isDemonWar(): boolean {
  const control = FightCtrl.gInst();
  return control.getFightType() > 0 && control.fightData?.sysid === UIConstEnum.XianMoZhiZhan_porch;
}

export const isCaptain = (): boolean => findInstance('XianMoZhiZhanVo')?.isCaptainForMe() ?? false;

/** Whether somebody else sets the speed of the battle that runs. */
export const isLed = (): boolean => isDemonWar() && !isCaptain();
