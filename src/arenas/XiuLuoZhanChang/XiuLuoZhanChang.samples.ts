/*
 * Sets up the arena's screens with made-up data, one entry for each state worth looking at. The
 * plain preparation writes into the shared XiuLuoZhanChangVo; the one for a placed player builds
 * on it and then hands whole messages to the controller, so that dots and events follow as they do
 * after a real answer. The two results need no preparation, since their record carries all their
 * data.
 */
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31740, SC_31788, XiuLuoEnemy, XiuLuoReport } from './XiuLuoZhanChang.messages';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

const screen = UIConstEnum;

/** The player has come far enough, and has been attacked. */
function prepare(): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  const vo = XiuLuoZhanChangVo.gInst();
  // A best place of 18 reaches the bands that end at 20, 50 and 999, with the keys 5, 6 and 7.
  // Only 7 is claimed, so two achievements are left to take.
  Object.assign(vo.xiuluozhizhanInfo, { historyRank: 18, ids: [7] });
  // Four battles, each 5,000 older than the one before: a victory, two defeats and a victory, so
  // that both kinds of row are seen.
  const reports = [1, 0, 0, 1].map((result, index) =>
    XiuLuoReport.create({
      time: 1_772_416_800 - index * 5_000,
      result,
      playerData: madeUpPlayer(index),
      enemyData: madeUpPlayer(4),
    }),
  );
  // Attacks (0) and defences (1) share one array, so a change to it would show on both pages.
  for (const type of [0, 1]) vo.recordMap.set(type, reports);
  OwnAnswers.gInst().give(NProtoNum.CS_31745);
}

/**
 * The place and the person are chosen apart: rank is the place, index picks the made-up player.
 */
function holderOf(rank: number, index: number): XiuLuoEnemy {
  return XiuLuoEnemy.create({ rank, playerData: madeUpPlayer(index) });
}

/** The player has a place: whoever stands behind him can be swept. */
function prepareArena(): void {
  prepare();
  for (const request of [NProtoNum.CS_31757, NProtoNum.CS_31741]) OwnAnswers.gInst().give(request);
  // Counted from the present server time, so the season has a little over three days left whenever
  // the sample is shown.
  const seasonEndTime = ServerTime.gInst().serverTime + 280_000;
  // The season has to be known before the state arrives, because the dots are worked out while the
  // state is taken in.
  XiuLuoZhanChangCtrl.gInst().SC_31788(SC_31788.create({ seasonEndTime }));
  // With the player at 21, the places 12, 15 and 18 are better than his, while 24 and 27 stand
  // behind him and can be swept. The made-up players 2 to 6 hold them.
  const enemys = [12, 15, 18, 24, 27].map((rank, index) => holderOf(rank, index + 2));
  const rankList = [1, 2, 3].map((rank, index) => holderOf(rank, index));
  const state = { myRank: 21, historyRank: 18, totalTime: 40, status: 1, ids: [7], enemys, rankList };
  XiuLuoZhanChangCtrl.gInst().SC_31740(SC_31740.create(state));
}

/**
 * Makes the record of a finished battle with one general's count in it. The opponent and the new
 * place travel as JSON text inside the message, and a defeat brings the place 0.
 */
function resultOf(isWin: boolean, gid: number): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const enemy = { name: NAMES[1], icon: 2003, frame: 3002 };
  const extJson = JSON.stringify({ enemy, rank: isWin ? 18 : 0 });
  // The same id serves victory and defeat, so both lead to the arena's own result.
  const { xiuLuoZhanchang_jiesuan: sysid } = screen;
  return { sysid, failSysid: sysid, isWin, data: SC_690.create({ battleCountStruct, extJson }) };
}

/**
 * The results open under the id of the main line's reward screen; it is the record that names the
 * arena's result.
 */
export default {
  XiuLuoZhanChangMainView: { prepare, id: screen.xiuLuoZhanchang_Main, seconds: 1 },
  'XiuLuoZhanChangMainView.placed': {
    prepare: prepareArena,
    id: screen.xiuLuoZhanchang_Main,
    seconds: 1,
  },
  XiuLuoZhanChangRankView: {
    prepare,
    id: screen.xiuLuoZhanchang_Main,
    taps: ['XiuLuoZhanChangMainView.btn_rank'],
  },
  XiuLuoZhanChangRawardView: { prepare, id: screen.xiuLuoZhanchang_reward, data: 0 },
  XiuLuoZhanChangRecrodView: { prepare, id: screen.xiuLuoZhanchang_recrod, data: 1 },
  'XiuLuoZhanChangRecrodView.attacks': { prepare, id: screen.xiuLuoZhanchang_recrod, data: 0 },
  XiuLuoZhanChangChengJiuView: { prepare, id: screen.xiuLuoZhanchang_changjiu },
  XiuLuoZhanChangJieSuanView: { id: screen.MainLineChalReward, data: resultOf(true, 404080) },
  'XiuLuoZhanChangJieSuanView.lost': {
    id: screen.MainLineChalReward,
    data: resultOf(false, 404540),
  },
} satisfies Samples;
