/*
 * Puts made-up state into the ladder's stores and names, for each view, the screen id, the data
 * and the preparation to open it with. The preparations build on each other: tasks need the
 * matches, and the matches need the season. The results stand apart, as their record carries all
 * that the view is given.
 */
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SanJieRankStrut, SanJieReportStruct, SC_23000, SC_23004, SC_23008 } from './WenDingSanJie.messages';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const screen = UIConstEnum;
/**
 * The id of the sign-up screen also serves as the key under which the ladder's tasks are stored.
 */
const SYSTEM = screen.WenDingSanJie_BaoMing;
const { Registration, Grouping, Matching } = WenDingSanjieEventStage;

const entryOf = (name: string, place: number, score: number) => {
  return SanJieRankStrut.create({ rank: place, score, player: madeUpPlayer(place, { name }) });
};
/**
 * Each place has 115 points less than the one before: 1860, 1745, 1630, 1515 and 1400. The list is
 * thus already in the order of the ladder.
 */
const ranks = NAMES.slice(0, 5).map((name, index) => entryOf(name, index + 1, 1860 - 115 * index));

/**
 * Feeds the season in through the controller's own handler for the server's message, as if it had
 * just arrived.
 */
function prepare(state: Partial<SC_23000>): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  for (const request of [NProtoNum.CS_23007, NProtoNum.CS_23009]) OwnAnswers.gInst().give(request);
  // Counted from the present server time, so that the countdown has more than a day left whenever
  // the sample is opened.
  const endTime = ServerTime.gInst().serverTime + 1.3 * DAY;
  // `state` is spread last, so that a sample can replace any of the defaults and not just add the
  // stage.
  const season = { endTime, ranks, rank: 36, score: 1286, ...state };
  WenDingSanJieCtrl.gInst().SC_23000(SC_23000.create(season));
}

/** The player fights in the second tier. */
function prepareMatches(): void {
  prepare({ stage: Matching, signUp: 2 });
  WenDingSanJieVo.gInst().saveRankInfo(SC_23008.create({ ranks }));
  // The opponent found is the fourth of the ladder, 1515 points. The `?? null` covers the index
  // access, which could give nothing.
  WenDingSanJieVo.gInst().setPipeiPlayer(SC_23004.create({ player: ranks[3] ?? null }));
  // One battle against each of the ranks, each 5000 seconds older than the one before. Even
  // indexes are won, so both kinds of row show up.
  const reportList = ranks.map((bePlayer, index) =>
    SanJieReportStruct.create({
      time: 1_772_416_800 - index * 5_000,
      isWin: index % 2 === 0,
      player: entryOf('梅', 0, 1286),
      bePlayer,
    }),
  );
  WenDingSanJieVo.gInst().saveRecord({ reportList });
}

function prepareTasks(): void {
  prepareMatches();
  // The index gives the id, so these are tasks 201 to 206, the ones of the second tier, for which
  // `prepareMatches` signs the player up. An id of another tier would find no row in that tier's
  // list.
  const states = [2, 1, 0, 1, 0, 0];
  const tasks = states.map((state, index) => TaskStruct.create({ id: 201 + index, state, progress: index }));
  TaskCtrl.gInst().TaskMap.set(SYSTEM, new Map(tasks.map((task) => [task.id, task])));
}

function resultOf(isWin: boolean, gid: number): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  // One side's gain is shown beside the other's loss. On a defeat the player gets -15 points and
  // -2 places, the opponent +24 and +3; the totals in `coin` and `rank` stay the same either way.
  const [gain, loss] = [
    { addCoin: 24, addRank: 3 },
    { addCoin: -15, addRank: -2 },
  ];
  const myInfo = { headImg: 2001, headFrame: 3001, name: NAMES[0], coin: 1310, rank: 33, winRate: 62 };
  // The rank of -1 lets the view show a side that has no place.
  const beInfo = { headImg: 2007, headFrame: 3002, name: NAMES[1], coin: 1295, rank: -1, winRate: 48 };
  const outcome = isWin ? [gain, loss] : [loss, gain];
  // The outcome travels as a JSON string inside the battle's message, so it has to be serialised
  // here too.
  const extJson = JSON.stringify({
    myInfo: { ...myInfo, ...outcome[0] },
    beInfo: { ...beInfo, ...outcome[1] },
  });
  const { WenDingSanJie_JieSuan: sysid } = screen;
  return { sysid, failSysid: sysid, isWin, data: SC_690.create({ battleCountStruct, extJson }) };
}

/**
 * A name with a dot is another state of the view before the dot. For the second sign-up screen
 * `data` is the tier, for the ranking and the tasks it picks the tab. The results are built when
 * the module loads, the preparations run later.
 */
export default {
  WenDingSanJieBaoMingView: { prepare: () => prepare({ stage: Registration }), id: SYSTEM },
  'WenDingSanJieBaoMingView.signedUp': {
    prepare: () => prepare({ stage: Registration, signUp: 2 }),
    id: SYSTEM,
  },
  'WenDingSanJieBaoMingView.closed': { prepare: () => prepare({ stage: Grouping }), id: SYSTEM },
  WenDingSanJieBaoMingSecondView: {
    prepare: () => prepare({ stage: Registration }),
    id: screen.WenDingSanJie_BaoMingSecond,
    data: 2,
  },
  'WenDingSanJieBaoMingSecondView.highest': {
    prepare: () => prepare({ stage: Registration }),
    id: screen.WenDingSanJie_BaoMingSecond,
    data: 3,
  },
  WenDingSanJiePiPeiView: { prepare: prepareMatches, id: screen.WenDingSanJie_PiPei, seconds: 1 },
  WenDingSanJieDuiJueView: { prepare: prepareMatches, id: screen.WenDingSanJie_duiJue, sweep: 'restless' },
  WenDingSanJieJieSuanView: { id: screen.MainLineChalReward, data: resultOf(true, 404080) },
  WenDingSanJieDiRecordView: { prepare: prepareMatches, id: screen.WenDingSanJie_Record },
  WenDingSanJieRankView: { prepare: prepareMatches, id: screen.WenDingSanJie_Rank, data: 0 },
  'WenDingSanJieRankView.prizes': { prepare: prepareMatches, id: screen.WenDingSanJie_Rank, data: 1 },
  WenDingSanJieTaskRawardView: { prepare: prepareTasks, id: screen.WenDingSanJie_Task, data: 0 },
  'WenDingSanJieJieSuanView.lost': {
    id: screen.MainLineChalReward,
    data: resultOf(false, 404540),
  },
} satisfies Samples;
