/*
 * Puts the activity's views into states worth looking at. The prepare functions hand made-up
 * messages straight to the controller's handlers, as if the server had sent them; the table at the
 * end names for a view its preparation, the window to open, and the taps that lead on from there.
 */
import { madeUpPlayer } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { battles } from '@/guild/activities/ZongZuTrial/ZongZuTrial.samples';
import { wonTrial } from '@/minigames/NorthFish/trial/trial.samples';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  ChaosRankStrut,
  ChaosReport,
  ChaosTokenStrut,
  SC_23510,
  SC_23516,
  SC_23518,
  SC_23550,
  SC_23552,
  SC_23556,
  SC_23558,
} from './HunDunAct.messages';
import { HunDunActCtrl } from './HunDunActCtrl';
import { POINTS } from './items';

const { hunduan_act1, hundun_zhaohuan, hundun_zhaohuan_tips } = UIConstEnum;
const { hundun_trial, hundun_trial_jiesuan, hundun_ZhiGou } = UIConstEnum;
const { hundun_task, hundun_zhanling, hundun_libao, MainLineChalReward } = UIConstEnum;
/**
 * A function, so that the controller is fetched when a sample is prepared and not when the module
 * loads.
 */
const store = () => HunDunActCtrl.gInst();

/**
 * Scores fall with the place: a best of 328 gives 328, 164, 109 and 82. Rounding keeps them whole
 * for the integer field.
 */
const rankList = (best: number) =>
  [0, 1, 2, 3].map((index) =>
    ChaosRankStrut.create({
      rank: index + 1,
      num: Math.round(best / (index + 1)),
      player: madeUpPlayer(index, { zoneId: 1 }),
    }),
  );

/** The player has drawn some times. */
function recruit(): void {
  OwnAnswers.gInst().give(NProtoNum.CS_23509);
  const places = rankList(328);
  store().isFirstOpen = false;
  store().SC_23550(SC_23550.create({ qs: 1, selectId: 100, next: 36, drawRank: places[0], recharge: 68 }));
  // Place 7 lies outside the four listed places, so the player's own line has to come from rank
  // and cs and not from the list.
  store().SC_23510(SC_23510.create({ rankList: places, rank: 7, cs: 24 }));
}

function praise(): void {
  // Level 30 is above the 20 that the pop-up's row in the tables names as its condition.
  Object.assign(RoleCtrl.gInst().roleData ?? {}, { level: 30 });
  recruit();
}

/** The player has fought, and claimed the first milestones. */
function fight(): void {
  OwnAnswers.gInst().give(NProtoNum.CS_23515);
  const places = rankList(86_420_000);
  const [totalHurt, rewardList] = [5_862_400, [1001, 1002]];
  store().SC_23556(SC_23556.create({ qs: 1, totalHurt, rewardList, hurtRank: places[0] }));
  // Place 0 stands for a player without a place, and hort repeats the damage from above so that
  // both messages agree.
  store().SC_23516(SC_23516.create({ rankList: places, rank: 0, hort: totalHurt }));
}

/**
 * The points are set as an attribute of the role, not as an item in the bag. The token leaves out
 * buy, so the paid track shows as not bought, with three free steps claimed.
 */
function gather(): void {
  RoleCtrl.gInst()
    .getRoleInfo()
    ?.updateRoleAttribute({ [POINTS]: 760 });
  const token = ChaosTokenStrut.create({ freeList: [1001, 1002, 1003] });
  store().SC_23552(SC_23552.create({ qs: 1, token }));
}

function tellRecords(): void {
  const reportList = battles.map((battle) => ChaosReport.create(battle));
  // The first report keeps the time it came with, the others get the present one, so the list
  // shows different days. slice copies the array but not the reports, so the change reaches those
  // in reportList.
  for (const { record } of reportList.slice(1)) if (record) record.time = GlobalCtrl.gInst().serverTime;
  store().SC_23518(SC_23518.create({ qs: 1, reportList }));
}

/**
 * Shared by the samples of the same window; those that lie deeper spread it and add their taps.
 */
const draws = { prepare: recruit, id: hundun_zhaohuan };
const trial = { prepare: fight, id: hundun_trial };

/**
 * The taps run in order, and each names the view in which it happens. A suffix after the view's
 * name, as in HunDunZmRankView.rewards, tells apart several samples of one view.
 */
export default {
  HunDunActMainView: { prepare: recruit, id: hunduan_act1 },
  HunDunActTips: { prepare: praise, id: hundun_zhaohuan_tips, seconds: 1 },
  HunDunZMView: draws,
  HunDunChangeRewardView: { ...draws, taps: ['HunDunZMView.changeBt'] },
  HunDunZmRankView: { ...draws, taps: ['HunDunZMView.rankBt'] },
  'HunDunZmRankView.rewards': { ...draws, taps: ['HunDunZMView.rankBt', 'HunDunZmRankView.rewardBtn'] },
  'HunDunZmRankView.trial': { ...trial, taps: ['HunDunSLView.rankBt'] },
  HunDunSLView: trial,
  HunDunZyView: { ...trial, taps: ['HunDunSLView.buffBt'] },
  HunDunTrialRecordView: { prepare: tellRecords },
  HunDunShiLianWinView: {
    id: MainLineChalReward,
    data: { ...wonTrial(hundun_trial_jiesuan), systemID: hundun_trial },
    seconds: 2,
  },
  HunDunTaskView: { id: hundun_task },
  HunYuanZlView: { prepare: gather, id: hundun_zhanling },
  HunYuanLiBaoView: { id: hundun_libao },
  HunDunZhiGouView: {
    prepare: () => store().SC_23558(SC_23558.create({ qs: 1, buyList: [1001] })),
    id: hundun_ZhiGou,
  },
} satisfies Samples;
