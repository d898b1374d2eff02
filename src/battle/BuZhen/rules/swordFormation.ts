/*
 * Takes pets, life and stars from the sword formation's own controller. As long as findInstance
 * gives none, the common pets and each pet's own star are used, nobody is barred and life is
 * undefined.
 */
import { findInstance } from '@/layer/classes';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { commonRules } from './commonRules';
import type { SeatRules } from './SeatRules';

const formation = () => findInstance('ZhuXianJianZhenCtrl');

function life({ id }: YiShouVo): number | undefined {
  return formation()?.generals.find(({ generals }) => generals === id)?.generalHp;
}

/** Wounds last, and the dead stay where they are. */
export const swordFormation: Partial<SeatRules> = {
  pets: () => formation()?.getYishouArr() ?? commonRules.pets(),
  bars: (pet) => (formation()?.checkHp(pet.id) ? '已阵亡，无法上阵' : undefined),
  fillPasses: () => [({ id }) => !formation()?.checkHp(id)],
  asSeated: (pet) => {
    const star = formation()?.getYishouData().get(pet.id)?.star ?? pet.star;
    // The star is set on the result of copy, not on the pet that was handed in.
    return Object.assign(pet.copy(), { star });
  },
  life,
};
