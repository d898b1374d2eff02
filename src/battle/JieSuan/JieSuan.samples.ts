/*
 * Builds results for showing both outcomes of a battle without fighting one. Both samples open the
 * same view id, and `isWin` alone makes the difference between the pages.
 */
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ResultRecord } from './ResultRecord';

const FENGHUANG = 404080;
const YOULANG = 404540;

/** With the pet that has done most. */
export function resultOf(isWin: boolean, gid: number, itemStruct: ItemStruct[] = []): ResultRecord {
  // With a single unit in the count, any value makes it the one that has done most, so `gid`
  // chooses the figure.
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  // Camp 1 is the player's own side.
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const data = SC_690.create({ battleCountStruct, itemStruct });
  return { sysid: UIConstEnum.MainLineChalSpecificReward, isWin, data };
}

export default {
  MainLineChalRewardView: {
    id: UIConstEnum.MainLineChalReward,
    data: resultOf(true, FENGHUANG, [ItemStruct.create({ type: 4, num: 20 })]),
    seconds: 2,
  },
  MainLineChalFailView: { id: UIConstEnum.MainLineChalReward, data: resultOf(false, YOULANG) },
} satisfies Samples;
