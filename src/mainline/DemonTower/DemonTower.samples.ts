/*
 * Prepares the tower's screens with made-up data so that they can be shown without playing. The
 * views of the climb share one progress, which climb feeds into DemonTowerCtrl as if the server
 * had sent it. The result pages need no such step, because their whole record travels with them as
 * data.
 */
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_900 } from './DemonTower.messages';
import { DemonTowerCtrl } from './DemonTowerCtrl';

const YINGLONG = 404_210;

/** The first level of the pass is bought; some of everything can be claimed. */
function climb(): void {
  // At floor 72 the ten-floor node of 70 is cleared while claims stop at 60, so a node reward is
  // waiting.
  DemonTowerCtrl.gInst().SC_900(
    SC_900.create({
      towerId: 72,
      dailyReceiveId: 70,
      nodeReceiveId: 60,
      buyWarOrderAdv: [1],
      warOrderReceiveId: 65,
      warOrderAdvFirst: [1],
    }),
  );
}

/**
 * The mode's own details travel as a JSON string in extJson, and each reward is a triple of type,
 * configId and amount.
 */
function won(systemID: number, details: object, rewards: readonly [number, number, number][]): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid: YINGLONG, countStruct })];
  const itemStruct = rewards.map(([type, configId, num]) => ItemStruct.create({ type, configId, num }));
  const data = SC_690.create({
    battleCountStruct: [BattleCountStruct.create({ camp: 1, generalCountStruct })],
    extJson: JSON.stringify(details),
    itemStruct,
  });
  // sysid stays the same for all modes; systemID tells which mode was won.
  return { sysid: UIConstEnum.demon_tower_battle, systemID, isWin: true, data };
}

const { MainLineChalReward, demon_tower, zhuxianjianzhen, zongzu_trial } = UIConstEnum;
const result = (data: ResultRecord) => ({ id: MainLineChalReward, data, seconds: 2 });

/**
 * The three result samples differ in systemID and details, and the guild one has no rewards, which
 * covers the empty list.
 */
export default {
  DemonTowerMainView: { prepare: climb, id: demon_tower, seconds: 1 },
  DemonTowerRewardView: { prepare: climb, id: UIConstEnum.demon_tower_reward },
  DemonTowerDayRewardView: { prepare: climb, id: UIConstEnum.demon_tower_day_reward },
  DemonZhanlingView: { prepare: climb, id: UIConstEnum.demon_zhanling },
  DemonTowerBarrleView: result(
    won(demon_tower, { id: 72 }, [
      [5, 0, 8200],
      [4, 0, 5],
    ]),
  ),
  'DemonTowerBarrleView.stage': result(won(zhuxianjianzhen, { bossFloor: 3 }, [[4, 0, 50]])),
  'DemonTowerBarrleView.guild': result(won(zongzu_trial, { damage: 1_286_400, change: true }, [])),
} satisfies Samples;
