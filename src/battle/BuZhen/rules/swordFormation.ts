import { findInstance } from '@/layer/classes';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { commonRules } from './commonRules';
import type { SeatRules } from './SeatRules';

interface SwordFormation {
  /** The pets as they entered. */
  getYishouArr(): readonly YiShouVo[];
  readonly generals: readonly { readonly generals: number; readonly generalHp: number }[];
}

const formation = () => findInstance<SwordFormation>('ZhuXianJianZhenCtrl');

function life({ id }: YiShouVo): number | undefined {
  return formation()?.generals.find(({ generals }) => generals === id)?.generalHp;
}

/** Wounds last, and the dead stay where they are. */
export const swordFormation: Partial<SeatRules> = {
  pets: () => formation()?.getYishouArr() ?? commonRules.pets(),
  bars: (pet) => (life(pet) === 0 ? '已阵亡，无法上阵' : undefined),
  fillPasses: () => [(pet) => life(pet) !== 0],
  life,
};
