/*
 * Supplies the trial's views with sample data. `fight` hands the controller the same messages that
 * the server would send, so the views draw from the store as they do in play. The exported record
 * says for each sample what to prepare, which id to open and with what data.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { resultOf } from '@/battle/JieSuan/JieSuan.samples';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { battles } from '@/guild/activities/ZongZuTrial/ZongZuTrial.samples';
import { kindCalled } from '@/pets/YiShou/kinds';
import { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SCALE } from '../items';
import { NorthFishReport, SC_23802, SC_23858, SC_23860 } from '../NorthFish.messages';
import { rankList } from '../NorthFish.samples';
import { NorthFishCtrl } from '../NorthFishCtrl';

const { NorthFish_shilian, NorthFish_tiaozhanRank, NorthFish_tiaozhanRecord } = UIConstEnum;
const fish = () => NorthFishCtrl.gInst();

/** The player has fought, and the milestones are claimed up to one. */
function fight(rank = 5): void {
  OwnAnswers.gInst().give(NProtoNum.CS_23857);
  // The damage passes four of the five milestones, up to 5,000,000, and two are listed as claimed.
  // So the page shows claimed, due and unreached ones side by side.
  const [totalHurt, rewardList] = [5_862_400, [1001, 1002]];
  fish().SC_23802(SC_23802.create({ qs: 1, totalHurt, rewardList, actDay: 3 }));
  // Copies the shared ranking with its numbers a thousandfold, and leaves the original as it is
  // for other samples.
  const others = rankList.map((other) => ({ ...other, num: 1000 * other.num }));
  fish().SC_23858(SC_23858.create({ qs: 1, rankList: others, rank, hort: totalHurt }));
  const reportList = battles.map((battle) => NorthFishReport.create(battle));
  fish().SC_23860(SC_23860.create({ qs: 1, reportList }));
}

/** The best battle of the trial so far. */
export function wonTrial(sysid: UIConstEnum): ResultRecord {
  const { isWin, data } = resultOf(true, kindCalled('fenghuang'));
  // This battle's damage equals the highest, which makes it the best so far; the day's former best
  // is lower.
  const [curDamage, dayMaxDamage, maxDamage] = [-9_950_017, -3_260_800, -9_950_017];
  const itemStruct = [
    ItemStruct.create({ type: 4, num: 80 }),
    ItemStruct.create({ type: 1, configId: SCALE, num: 12 }),
  ];
  // The battle message carries the damage as JSON text, not in fields of its own.
  const extJson = JSON.stringify({ curDamage, dayMaxDamage, maxDamage });
  return {
    sysid,
    isWin,
    data: SC_690.create({ ...data, extJson, itemStruct }),
  };
}

/**
 * Shared by two samples, of which the second goes on to tap the share button.
 */
const records = { prepare: () => fight(), id: NorthFish_tiaozhanRecord };

/**
 * `data` reaches the view's `open`, where 1 selects the rewards; place 7 then falls in the bracket
 * from 4 to 10. The result is built as this module loads, while `prepare` fills the store only
 * when its sample is wanted.
 */
export default {
  NorthFishChallengeView: { prepare: () => fight(), id: NorthFish_shilian },
  NorthFishChallgeRankView: { prepare: () => fight(), id: NorthFish_tiaozhanRank },
  'NorthFishChallgeRankView.rewards': { prepare: () => fight(7), id: NorthFish_tiaozhanRank, data: 1 },
  NorthFishChallgeRecordView: records,
  'NorthFishChallgeRecordView.share': {
    sweep: 'restless',
    ...records,
    taps: ['NorthFishChallgeRecordView.list[0].shareBtn'],
  },
  NorthFishJieSuanView: {
    id: UIConstEnum.MainLineChalReward,
    data: wonTrial(UIConstEnum.NorthFish_tiaozhanJieSuan),
    seconds: 2,
  },
} satisfies Samples;
