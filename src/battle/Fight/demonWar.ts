import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FightCtrl } from './FightCtrl';

export interface DemonWar {
  isCaptainForMe(): boolean;
  /** Whether the group plays on while the player is away. */
  getHoutaiInfo(): boolean;
}

export interface DemonWarCtrl {
  /** The whole group skips the fight. */
  CG31639(): void;
  /** The floor is done for the whole group. */
  CG31643(floor: number): void;
}

/** In the war against the demons three play as one, and their captain leads. */
export const isDemonWar = (): boolean =>
  FightCtrl.gInst().fightData?.sysid === UIConstEnum.XianMoZhiZhan_porch;

export const isCaptain = (): boolean => findInstance<DemonWar>('XianMoZhiZhanVo')?.isCaptainForMe() ?? false;
