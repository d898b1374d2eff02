/*
 * Sets up what the war's screens show when they are opened on their own. The prepare functions
 * hand messages to the controller as if the server had sent them, or leave an answer with
 * OwnAnswers for the moment a screen asks. The more special ones call prepare() first, which tells
 * that the war is on. The exported table pairs each view with its preparation, the id that opens
 * it and its data.
 */
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ServerTime } from '@/core/time/ServerTime';
import { RankStruct } from '@/player/Rank/Rank.messages';
import { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import {
  GodDemonTeam,
  GodDemonTeamMember,
  SC_31600,
  SC_31604,
  SC_31620,
  SC_31624,
  SC_31628,
  SC_31630,
  SingleHeadData,
} from './XianMoZhiZhan.messages';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const screen = UIConstEnum;
const WAR = screen.XianMoZhiZhan_porch;
const [WARM_UP, RUNNING] = [1, 2];
const FLOOR = 3;

const playerOf = (index: number) => madeUpPlayer(index, { rid: 900_101 + index });

/** By the seats; 0 leaves one free. */
const teamOf = (teamId: number, players: readonly number[], finishTime = 0) =>
  GodDemonTeam.create({
    teamId,
    finishTime,
    teamMembers: players.flatMap((player, index) => {
      // A free seat yields no member, yet the index still counts it: [4, 0, 3] gives two members
      // with warOrder 1 and 3. Players count from 1, so that 0 can mean nobody, and player 4 is
      // playerOf(3).
      if (!player) return [];
      const place = { leader: Number(index === 0), state: Number(index === 1), warOrder: index + 1 };
      return GodDemonTeamMember.create({ baseStruct: playerOf(player - 1), ...place });
    }),
  });

const TEAMS = [teamOf(1, [1, 2, 0]), teamOf(2, [4, 0, 3]), teamOf(3, [5, 6, 7]), teamOf(4, [8, 0, 0])];

/** The player sits on the first seat, as captain or not. */
function ownTeam(leader: number): GodDemonTeam {
  // The tenth made-up player lends the first seat everything but rid and name, which come from the
  // player's own role.
  const team = teamOf(5, [10, 4, 0]);
  const { heroId: rid = 0, name = '' } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const [own, other] = team.teamMembers;
  if (own?.baseStruct) Object.assign(own.baseStruct, { rid, name });
  if (own && other) Object.assign(own, { leader });
  // A team has one captain: ownTeam(0) lets the other member lead.
  if (other) other.leader = 1 - leader;
  return team;
}

/**
 * The answer is left before the first message goes in, so a screen that asks for the teams at once
 * finds it there. Both messages carry the same myTeam; otherwise the list would contradict what
 * SC_31600 said.
 */
function prepare(state = RUNNING, myTeam?: GodDemonTeam): void {
  OwnAnswers.gInst().give(NProtoNum.CS_31603, () => {
    XianMoZhiZhanCtrl.gInst().SC_31604(SC_31604.create({ team: TEAMS, myTeam }));
  });
  XianMoZhiZhanCtrl.gInst().SC_31600(
    SC_31600.create({ actId: WAR, state, changeCount: 3, point: 320, myTeam }),
  );
}

function prepareRanks(): void {
  prepare();
  // Eight places from 640 down to 360 points, as 640 - 40 * 7 = 360.
  const rankList = NAMES.slice(0, 8).map((_, index) =>
    RankStruct.create({
      rank: index + 1,
      value: 640 - 40 * index,
      attach: index % 2 ? '' : '40',
      playerInfo: playerOf(index),
    }),
  );
  OwnAnswers.gInst().give(NProtoNum.CS_31627, () =>
    XianMoZhiZhanCtrl.gInst().SC_31628(SC_31628.create({ rankList })),
  );
}

function prepareSummit(): void {
  prepare();
  const { serverTime } = ServerTime.gInst();
  // The finish times lie 3600, 2900 and 2200 before the server's time, so they differ and none is
  // in the future. The third team has a free seat.
  const topTeams = [teamOf(1, [1, 2, 3]), teamOf(2, [5, 6, 7]), teamOf(3, [4, 0, 8])].map((team, index) => {
    return { ...team, finishTime: serverTime - 3600 + 700 * index };
  });
  OwnAnswers.gInst().give(NProtoNum.CS_31619, () =>
    XianMoZhiZhanCtrl.gInst().SC_31620(SC_31620.create({ topTeams })),
  );
}

/** Of each state one. */
function prepareTasks(): void {
  prepare();
  const tasks = XianMoZhiZhanVo.gInst()
    .getXianMoZhiZhanZhuliArr()
    .map(({ id, cs: [goal = 0] }, index) => {
      // States run 1, 0, 0, 2 and begin anew at the fifth task. Tasks in state 0 stand at progress
      // 1, the others at their full goal.
      const state = [1, 0, 0, 2][index % 4] ?? 0;
      return TaskStruct.create({ id, state, progress: state ? goal : 1 });
    });
  TaskCtrl.gInst().TaskMap.set(WAR, new Map(tasks.map((task) => [task.id, task])));
}

function battle(): SC_690 {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid: 404080, countStruct })];
  // The details travel as JSON text within the message. Put through pointsLine, they read
  // 仙魔积分+85(助力积分+20，大神积分+5).
  return SC_690.create({
    sysid: WAR,
    battleCountStruct: [BattleCountStruct.create({ camp: 1, generalCountStruct })],
    extJson: JSON.stringify({ guanKa: FLOOR, end: 1, point: 85, point2: 20, point3: 5 }),
    itemStruct: [
      ItemStruct.create({ type: 4, num: 60 }),
      ItemStruct.create({ type: 1, configId: 1102, num: 2 }),
    ],
  });
}

function holdBattle(): void {
  FightCtrl.gInst().fightData = battle();
}

function prepareBattle(): void {
  prepareTasks();
  holdBattle();
  // heads(2001, 1) gives the heads 2001 to 2003 with the first one dead, heads(2005, 2) gives 2005
  // to 2007 with the first two dead.
  const heads = (first: number, fallen: number) =>
    [0, 1, 2].map((index) => SingleHeadData.create({ head: first + index, dead: Number(index < fallen) }));
  const [first, second] = XianMoZhiZhanVo.gInst().getXianMoZhiZhanZhuliArr();
  XianMoZhiZhanCtrl.gInst().SC_31630(
    SC_31630.create({
      myTeamData: heads(2001, 1),
      enemyTeamData: heads(2005, 2),
      zhuLiIds: [first?.id ?? 0, second?.id ?? 0],
    }),
  );
}

/**
 * Built once when the module loads, so it must not depend on anything that a preparation sets up.
 */
const result: ResultRecord = { sysid: screen.XianMoZhiZhan_JieSuan, data: battle(), isWin: true };

/**
 * A tab isn't opened by itself: the id is that of the war's page, and sysId tells which tab it
 * shows.
 */
const tab = (prepareTab: () => void, sysId: number) => ({ prepare: prepareTab, id: WAR, data: { sysId } });

export default {
  XianMoZhiZhanBaseView: { prepare: prepareRanks, id: WAR },
  XianMoZhiZhanRankView: tab(prepareRanks, screen.XianMoZhiZhan_rank),
  XianMoZhiZhanDuiWuListView: tab(() => prepare(), screen.XianMoZhiZhan_zudui),
  XianMoZhiZhanZhuliView: tab(prepareTasks, screen.XianMoZhiZhan_zhuli),
  XianMoZhiZhanDengDingView: tab(prepareSummit, screen.XianMoZhiZhan_dengding),
  XianMoZhiZhanZuDuiView: {
    prepare: () => prepare(RUNNING, ownTeam(1)),
    id: screen.XianMoZhiZhan_cjzhudui,
  },
  'XianMoZhiZhanZuDuiView.member': {
    prepare: () => prepare(RUNNING, ownTeam(0)),
    id: screen.XianMoZhiZhan_cjzhudui,
  },
  XianMoZhiZhanYuReView: { prepare: () => prepare(WARM_UP), id: screen.XianMoZhiZhan_YueLe },
  XianMoZhiZhanWarCom: { prepare: prepareBattle, id: screen.XianMoZhiZhan_WarCom },
  XianMoZhiZhanZhuliBuffTipsView: {
    prepare: () => prepare(),
    id: screen.XianMoZhiZhan_ZhuliBuffTips,
    data: 101,
  },
  XianMoZhiZhanDuiZhangHouTaiTipsView: {
    prepare: () => prepare(),
    id: screen.XianMoZhiZhan_houtaiTips,
    sweep: 'once',
  },
  XianMoZhiZhanWinJieSuanView: {
    sweep: 'once',
    prepare: () => {
      prepare(RUNNING, ownTeam(1));
      holdBattle();
    },
    id: screen.XianMoZhiZhan_WinJieSuan,
  },
  XianMoZhiZhanJieSuanView: { id: screen.MainLineChalReward, data: result },
  XianMoZhiZhanHongBaoView: {
    prepare: () => {
      prepare();
      // The rain belongs over the city, so that has to be open beneath it.
      ViewMgr.open(screen.main_city);
    },
    id: screen.XianMoZhiZhan_hongBao,
    seconds: 5,
    sweep: 'restless',
  },
  XianMoZhiZhanHongBaoItemView: {
    id: screen.XianMoZhiZhan_lqhongBaoItem,
    data: SC_31624.create({ leftNum: 3, reward: 88, team: TEAMS[2] }),
  },
} satisfies Samples;
