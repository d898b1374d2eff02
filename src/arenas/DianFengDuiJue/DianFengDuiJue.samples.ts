/*
 * Sets the screens of the duel up with made-up data, so that they can be shown without playing.
 * `prepare` is the base and puts the player into a running season; the functions for a match and
 * for the records call it first and then add their own part. The table at the end joins such a
 * function with the screen's id and, where the screen takes some, its data.
 */
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31760, SC_31768, TopBattleRecord, TopRankStruct } from './DianFengDuiJue.messages';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const screen = UIConstEnum;

/**
 * Zone and score of the first three places. The scores fall, so the position in the list gives the
 * rank; zone 0 is the player's own.
 */
const LEADERS = [
  [0, 15_012],
  [8, 14_008],
  [3, 14_005],
] as const;

/** In the midst of a season. */
function prepare(): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  const now = ServerTime.gInst().serverTime;
  // 12.3 days are 12 days and about 7 hours, so a countdown has both days and hours to show.
  const endTime = now + 12.3 * DAY;
  // The numbers give a mixed picture. With 7 matches today the box for 3 is claimed, the one for 6
  // is ready and the one for 10 is out of reach. With 23 challenges the pass has reached its steps
  // at 5, 10, 15 and 20, of which the free track is claimed up to 10.
  const state = SC_31760.create({
    score: 12_003,
    historyScore: 12_003,
    myRank: 36,
    count: 7,
    challengeTime: 23,
    freeCount: 2,
    canBuyCount: 5,
    rewardIds: [1, 2, 3, 4, 5, 6, 7, 8, 9],
    dayReward: [3],
    season: { beginTime: now - DAY, endTime },
    topOderData: { qs: 9001, buy: 0, freeFloor: 10, pubFloor: 0, endTime },
    rank: LEADERS.map(([zoneId, score], index) => {
      return TopRankStruct.create({ rank: index + 1, score, base: madeUpPlayer(index + 1, { zoneId }) });
    }),
  });
  OwnAnswers.gInst().give(NProtoNum.CS_31781);
  // The state goes in through the controller's own handler, while the match and the records are
  // put straight into the Vo.
  DianFengDuiJueCtrl.gInst().SC_31760(state);
}

function prepareMatch(): void {
  prepare();
  const playerData = TopRankStruct.create({ score: 13_002, base: madeUpPlayer(2) });
  DianFengDuiJueVo.gInst().setPipeiPlayer(SC_31768.create({ playerData }));
}

function prepareRecords(): void {
  prepare();
  // `win` runs 1, 0, 1, 0, so won and lost matches take turns. `time` also names a recording, so
  // it has to differ from record to record.
  const records = [0, 3, 6, 9].map((zoneId, index) =>
    TopBattleRecord.create({
      time: 1_772_416_800 - index * 5_000,
      win: (index + 1) % 2,
      attacker: madeUpPlayer(0),
      defence: madeUpPlayer(index + 1, { zoneId }),
    }),
  );
  DianFengDuiJueVo.gInst().saveRecord({ records });
  OwnAnswers.gInst().give(NProtoNum.CS_31775);
}

/**
 * The outcome travels as JSON text in `extJson`, where `final_result` is 1 for a win and 2 for a
 * defeat. Both ids are the same, so a lost match leads to the same result screen as a won one.
 */
function resultOf(isWin: boolean, gid: number): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const enemy = { name: NAMES[1], icon: 2003, frame: 3002 };
  const outcome = { final_result: isWin ? 1 : 2, score: 12_003, enemy_score: 13_005, enemy };
  const { DianFengDuiJue_jiesuan: sysid } = screen;
  const data = SC_690.create({ battleCountStruct, extJson: JSON.stringify(outcome) });
  return { sysid, failSysid: sysid, isWin, data };
}

/**
 * The arrangement is opened through its controller, which is why its sample has no `id`.
 */
function arrangeTeams(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.dianFengDuiJue,
    deploymentStatus: BuzhenViewState.default,
    multiPageName: 'DianFengDuiJueBuZhenView',
  });
}

export default {
  DianFengDuiJueMainView: { prepare, id: screen.DianFengDuiJue_Main },
  'BuzhenView.peakDuel': { prepare: arrangeTeams },
  DianFengDuiJueDuiJueView: { prepare: prepareMatch, id: screen.DianFengDuiJue_duiJue, sweep: 'restless' },
  DianFengDuiJueWarComView: {
    prepare: () => {
      FightCtrl.gInst().fightData = SC_690.create({ extJson: JSON.stringify({ result: '1_2_0' }) });
    },
    id: screen.DianFengDuiJue_WarCom,
  },
  DianFengDuiJueJieSuanView: { prepare, id: screen.MainLineChalReward, data: resultOf(true, 404080) },
  'DianFengDuiJueJieSuanView.lost': {
    prepare,
    id: screen.MainLineChalReward,
    data: resultOf(false, 404540),
  },
  DianFengDuiJueDuanWeiUpView: { prepare, id: screen.DianFengDuiJue_DuanWeiUp },
  DianFengDuiJueRankView: {
    // The list needs a page of the ladder besides the season's state, and pages count from 1. The
    // sample of the prizes goes without it.
    prepare: () => {
      prepare();
      DianFengDuiJueCtrl.gInst().CG31763(1);
    },
    id: screen.DianFengDuiJue_Rank,
    data: 0,
  },
  'DianFengDuiJueRankView.prizes': { prepare, id: screen.DianFengDuiJue_Rank, data: 1 },
  DianFengDuiJueRecordView: { prepare: prepareRecords, id: screen.DianFengDuiJue_Recrod },
  DianFengDuiJueTaskView: { prepare, id: screen.DianFengDuiJue_DwRward },
  DianFengDuiJueZhanLingView: { prepare, id: screen.DianFengDuiJue_ZhanLing },
} satisfies Samples;
