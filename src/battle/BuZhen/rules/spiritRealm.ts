import { Config } from '@/tables/Config';
import { BuzhenType } from '../BuzhenType';
import { BuzhenVo } from '../BuzhenVo';
import type { SeatRules } from './SeatRules';

const { yaolingMijing } = BuzhenType;

function realm() {
  return Config.ylmjlx_271[Number(BuzhenVo.gInst().getMapConfigByBuzhenType(yaolingMijing)?.agrs)];
}

function hasEnoughChaosPets(): boolean {
  const seats = Object.values(BuzhenVo.gInst().getSelfBuzhenByType(yaolingMijing));
  const chaosPets = seats.filter(({ yishouInfo }) => yishouInfo.isHunDun());
  return chaosPets.length >= (realm()?.tszy ?? Number.POSITIVE_INFINITY);
}

/** A realm admits one camp, and a few chaos pets. */
export const spiritRealm: Partial<SeatRules> = {
  bars: (pet) => {
    const camp = realm()?.zdzy ?? pet.realm;
    // Those of other camps sit there from the main line, or from the last realm.
    const isSeated = BuzhenVo.gInst().intheBuzhenbyUUID(pet.id);
    return isSeated || pet.isHunDun() || pet.realm === camp ? undefined : '需要上阵指定阵营的异兽！';
  },
  refuses: (pet) => (pet.isHunDun() && hasEnoughChaosPets() ? '混沌异兽数量达到上限！' : undefined),
  fillPasses: () => [(pet) => !spiritRealm.bars?.(pet) && !spiritRealm.refuses?.(pet)],
  fillsByLevel: false,
};
