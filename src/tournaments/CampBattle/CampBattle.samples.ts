/*
 * Fills the camp battle's screens with made-up data, so that each can be shown at a chosen stage.
 * An entry's `prepare` leads to `enter`, which passes ready messages straight to the controller's
 * SC_ handlers and sets answers for the requests that views send. The knock-out is built up in
 * steps: `side` makes a team, `match` pairs two of them, `bracket` holds six matches and `enter`
 * adds the final.
 */
import { lineUp } from '@test/lineUp';
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { RankStruct } from '@/player/Rank/Rank.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { KeyLongValue } from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CampBattleData,
  CampStageTime,
  CampTeamData,
  CampWinnerData,
  SC_31654,
  SC_31656,
  SC_31658,
  SC_31662,
  SC_31664,
  SC_31666,
  SC_31670,
} from './CampBattle.messages';
import { EStatus } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

const screens = UIConstEnum;
const TEAMS: readonly (readonly Beast[])[] = [
  ['fenghuang', 'qilin', 'xuanwu', 'baize', 'jiuwei', 'qinglong'],
  ['taotie', 'baihu', 'taowu', 'xiangliu', 'bifang', 'zhuyan'],
];

/**
 * The index varies the player, the beasts and the numbers. Support falls by 181 a step: side 7
 * still has 1286 - 1267 = 19, while side 8 would fall below zero. `more` is spread last, so it
 * overrides the defaults.
 */
const side = (index: number, more: Partial<CampTeamData> = {}) =>
  CampTeamData.create({
    baseInfo: madeUpPlayer(index),
    winCount: 5 - (index % 3),
    lossCount: 2,
    jifen: 1286,
    supportNum: 1286 - 181 * index,
    team: lineUp(madeUpPlayer(index), TEAMS[index % 2]),
    ...more,
  });

/**
 * Only the first side carries the player's bet. Any amount other than 0 marks the match as backed,
 * a negative one too.
 */
const match = (type: number, one: number, two: number, result = 0, mySupport = 0) =>
  CampBattleData.create({
    type,
    result,
    reportId: result,
    oneTeam: side(one, { mySupport }),
    twoTeam: side(two),
  });

/**
 * The order must follow ROUNDS: places 0 to 3 are quarter-finals, 4 and 5 semi-finals. The
 * pairings follow from the results: 0, 4, 1 and 2 win, so 0 meets 4 and 1 meets 2; then 0 and 1
 * are left for the final.
 */
const bracket = [
  match(8, 0, 7, 1, 50),
  match(8, 3, 4, 2),
  match(8, 1, 6, 1),
  match(8, 2, 5, 1),
  match(4, 0, 4, 1, -50),
  match(4, 1, 2, 1),
];

/** The player belongs to the first camp, and a stage runs. */
function enter(stage: EStatus, extra = ''): void {
  const role = RoleCtrl.gInst().getRoleInfo();
  const now = ServerTime.gInst().serverTime;
  const camps = CampBattleCtrl.gInst();
  // Cleared before the stage is entered, or the controller could open its invitation on top of the
  // screen to be shown.
  camps.isFirstLogin = false;
  // At sign-up the player has no camp yet, so the controller's `camp` falls back on signCamp,
  // which is 1 as well.
  const camp = stage === EStatus.signUpIng ? 0 : 1;
  // An `extra` of '1' becomes '1_' and a time 2600 ahead, which the controller reads as round 1
  // with betting open. An empty one stays empty and gives round 0 with no deadline.
  const time = CampStageTime.create({
    stage,
    stageEnd: now + 30 * HOUR,
    extra: extra && `${extra}_${now + 2600}`,
  });
  // The stage comes first: entering sign-up clears the preliminaries, the ranking and the bracket,
  // and would wipe them if they were set before.
  camps.SC_31666(SC_31666.create({ camp, signCamp: 1, stage: time }));
  const own = side(0);
  if (own.baseInfo) own.baseInfo.rid = role?.heroId ?? 0;
  const coming = CampBattleData.create({ type: 9, oneTeam: own, twoTeam: side(1) });
  const ranks = NAMES.slice(0, 7).map((_, index) =>
    RankStruct.create({ rank: index + 1, playerInfo: madeUpPlayer(index), value: 1500 - 90 * index }),
  );
  camps.SC_31654(SC_31654.create({ startTime: now + 18, campBattleData: coming }));
  camps.SC_31656(SC_31656.create({ ranks, myRank: 12, point: 1286 }));
  const winner = [1, 2, 3].map((one) => CampWinnerData.create({ camp: one, baseInfo: madeUpPlayer(one) }));
  // The final is won by the first side once the run is over, and is open (0) at the other stages.
  const knockout = SC_31658.create({
    camp: 1,
    battleData: [...bracket, match(1, 0, 1, Number(stage === EStatus.unopened))],
  });
  const answers = OwnAnswers.gInst();
  answers.give(NProtoNum.CS_31657, () => camps.SC_31658(knockout));
  answers.give(NProtoNum.CS_31663, () => camps.SC_31664(SC_31664.create({ winner })));
  const battleData = [match(9, 0, 1, 1), match(9, 0, 3, 2)];
  answers.give(NProtoNum.CS_31661, () => camps.SC_31662(SC_31662.create({ battleData })));
  for (const quiet of [NProtoNum.CS_31653, NProtoNum.CS_31655, NProtoNum.CS_31667])
    answers.give(quiet, () => {});
  answers.give(NProtoNum.CS_31655, () => camps.SC_31656(SC_31656.create({ ranks, myRank: 12, point: 1286 })));
  // The strengths fall from 340,000 for camp 1 to 160,000 for camp 4. Without a pet the general is
  // 0.
  answers.give(NProtoNum.CS_31669, () => {
    const [pet = 0] = YiShouCtrl.gInst().yiShouData.keys();
    const campList = [1, 2, 3, 4].map((key) => KeyLongValue.create({ key, value: 400_000 - 60_000 * key }));
    camps.SC_31670(
      SC_31670.create({ campList, campGenerals: [KeyLongValue.create({ key: 1, value: pet })] }),
    );
  });
  // During the knock-out the controller keeps a bracket only if its camp is the player's own, so
  // this needs the stage and camp set above.
  camps.SC_31658(knockout);
  camps.winner = SC_31664.create({ winner });
}

const signUp = () => enter(EStatus.signUpIng);
/**
 * Round 1 is the final, the one match of the bracket still open here.
 */
const knockOut = () => enter(EStatus.zhengsai, '1');
const rest = () => enter(EStatus.unopened);

export default {
  CampBattleSignUpView: { prepare: signUp, id: screens.campBattle, seconds: 1, sweep: 'once' },
  CampBattleLineupView: { prepare: signUp, id: screens.campBattleLineup },
  CampBattleGoPopup: { prepare: knockOut, id: screens.CampBattleGoPopup },
  CampBattleSelectView: {
    prepare: () => enter(EStatus.haixuan),
    id: screens.campBattleSelect,
    seconds: 2,
    sweep: 'once',
  },
  CampBattleScheduleView: { prepare: () => enter(EStatus.haixuan), id: screens.CampBattleSchedule },
  CampBattleRankView: { prepare: () => enter(EStatus.haixuan), id: screens.campBattleRank },
  CampBattleEliminateView: { prepare: knockOut, id: screens.campBattleEliminate, sweep: 'once' },
  'CampBattleEliminateView.over': {
    prepare: rest,
    id: screens.campBattleEliminate,
    data: { isHide: true },
  },
  CampBattlePickView: { prepare: knockOut, id: screens.campBattlePick, data: { all: 1 }, seconds: 1 },
  CampBattleResultView: { prepare: rest, id: screens.campBattleResult, seconds: 1 },
  CampBattleOverlordView: { prepare: rest, id: screens.campBattleOverlord },
  CampBattleAwardView: { prepare: rest, id: screens.campBattleAward },
} satisfies Samples;
