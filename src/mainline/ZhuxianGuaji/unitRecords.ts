/*
 * Joins the formation of a side with the counts of a battle, matched by `puid`, into records to
 * show. `mostOf` supplies the largest value of that side, which each counted unit carries beside
 * its own.
 */
import type { BattleCountStruct, CampData, SC_690 } from '@/battle/Fight/Fight.messages';
import { Config } from '@/tables/Config';
import type { UnitRecord } from './UnitRecord';

const ATTACKERS = 1;

/** The counts of one type for all units of a side, in the order of its formation. */
export function unitRecords({ battleCountStruct }: SC_690, side: CampData, type: number): UnitRecord[] {
  const most = mostOf(battleCountStruct[side.camp === ATTACKERS ? 0 : 1], type);
  const units = battleCountStruct.flatMap(({ generalCountStruct }) => generalCountStruct);
  return side.formStrut.flatMap(({ gid, puid, level, star, skinId }) => {
    if (!gid) return [];
    const pet = { name: Config.yishou_209[gid]?.name ?? '', kind: gid, level, star, skinId };
    const unit = units.find((one) => one.puid === puid);
    // A unit without any counts stays in the list with 0, whereas one that lacks just this type is
    // logged and left out.
    if (!unit) return { ...pet, value: 0, most: 0 };
    const count = unit.countStruct.find(({ countType }) => countType === type);
    if (count) return { ...pet, value: Math.abs(count.countValue), most };
    console.warn(`找不到计数类型为${type}的战斗值，form.puid = ${puid}`);
    return [];
  });
}

function mostOf(side: BattleCountStruct | undefined, type: number): number {
  const counts =
    side?.generalCountStruct.filter(({ gid }) => gid).flatMap(({ countStruct }) => countStruct) ?? [];
  const values = counts.filter(({ countType }) => countType === type);
  // The 0 keeps a side without counts from giving -Infinity. Signs are dropped, so -500 counts as
  // 500.
  return Math.max(0, ...values.map(({ countValue }) => Math.abs(countValue)));
}
