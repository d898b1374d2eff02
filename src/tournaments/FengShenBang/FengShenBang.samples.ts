/*
 * Prepares made-up tournament states in which the screens can be shown without a real server. Each
 * state goes through hold, which registers answers to the client's requests and also puts the
 * first data straight into the store. The players, matches, bets and packets all come from a few
 * index-based helpers, so the same index means the same person on every screen. The table at the
 * end joins a screen with its state and the data that it opens with.
 */
import { lineUp } from '@test/lineUp';
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  ChampionBattleData,
  ChampionChatMsg,
  ChampionRedPacket,
  ChampionRedReward,
  ChampionTeamData,
  GroupRedRecord,
  GuessNum,
  GuessStruct,
  MyGuessStruct,
  PersonChampionInfo,
  SC_31102,
  SC_31104,
  SC_31110,
  SC_31112,
  SC_31114,
  SC_31122,
  SC_31126,
  SC_31128,
  StageTime,
} from './FengShenBang.messages';
import { Stage } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { PacketPage } from './FengShenBangHbSkin';

const screens = UIConstEnum;
/**
 * Players with an even index get the first line-up and those with an odd index the second, so
 * neighbours in a match differ.
 */
const TEAMS: readonly (readonly Beast[])[] = [
  ['qilin', 'tianma', 'xuanwu', 'baize', 'jiuwei', 'qinglong'],
  ['fenghuang', 'qiongqi', 'pixiu', 'zhulong', 'bifang', 'kuiniu'],
];
const WORDS = [
  '云中鹤这手开局太稳了',
  '墨染山河第三回合就要发力',
  '全押云中鹤！[#1]',
  '上届也是她俩',
  '开打开打',
];

const store = () => FengShenBangCtrl.gInst();

const side = (index: number) =>
  ChampionTeamData.create({
    baseInfo: madeUpPlayer(index),
    team: lineUp(madeUpPlayer(index), TEAMS[index % 2]),
  });

/**
 * By default the reportId equals the result, so an open match has 0 and offers no replay. The
 * extra fields are spread last and win over the defaults, as group 2 does in one of the
 * semifinals.
 */
const match = (round: number, one: number, two: number, result = 0, more: Partial<ChampionBattleData> = {}) =>
  ChampionBattleData.create({
    round,
    group: 1,
    result,
    reportId: result,
    oneTeam: side(one),
    twoTeam: side(two),
    support: 70,
    ...more,
  });

/**
 * Only the first round of the group, won by players 4, 3, 6 and 2; the later slots of the bracket
 * stay without a match.
 */
const group = [match(64, 4, 5, 1), match(64, 7, 3, 2), match(64, 6, 1, 1), match(64, 0, 2, 2)];
/**
 * The order and the results fit together: 0, 3, 1 and 2 win the first four matches, 0 beats 3 and
 * 1 beats 2, the losers 3 and 2 meet, and 0 wins the final against 1. A changed result needs its
 * later matches changed too.
 */
const lastEight = [
  ...[match(8, 0, 7, 1), match(8, 5, 3, 2), match(8, 1, 6, 1), match(8, 4, 2, 2)],
  ...[match(4, 0, 3, 1), match(4, 1, 2, 1, { group: 2 }), match(2, 3, 2, 2), match(1, 0, 1, 1)],
];

/**
 * One of each outcome: a lost bet without guessPoint, a won one, and one still open. With the
 * tables' unit of 100 and prize of 190, two units make the 200 that is staked and the 380 that is
 * won.
 */
const bets = [
  match(32, 2, 3, 1),
  match(16, 0, 3, 1, { guessPoint: 380 }),
  match(8, 0, 1, 0, { guessPoint: 200 }),
];

/** The player fights in the round; 0 for the time before the next tournament. */
function hold(stage: Stage, type = 64): void {
  const now = ServerTime.gInst().serverTime;
  const answers = OwnAnswers.gInst();
  // leftTime holds the moment at which the stage ends, not a duration, so it is counted from the
  // server's time.
  const stageTime = StageTime.create({ stage, type, leftTime: now + 42 });
  const [info, talk] = [infoAt(stageTime, now), whatIsSaid()];
  answers.give(NProtoNum.CS_31101, () => store().SC_31102(info));
  answers.give(NProtoNum.CS_31103, () => store().SC_31104(talk));
  // Whichever type is asked for, both lists are given: 0 for his own matches and 1 for his bets.
  answers.give(NProtoNum.CS_31109, () => {
    store().SC_31110(SC_31110.create({ type: 0, battleData: ownMatches() }));
    store().SC_31110(SC_31110.create({ type: 1, battleData: bets }));
  });
  // Gives the same two brackets to every request, so groups other than 1 get no matches from here.
  answers.give(NProtoNum.CS_31111, () => {
    store().SC_31112(SC_31112.create({ group: 1, battleData: group }));
    store().SC_31112(SC_31112.create({ group: 0, battleData: lastEight }));
  });
  answers.give(NProtoNum.CS_31113, () =>
    store().SC_31114(SC_31114.create({ battleData: match(1, 0, 1, 0, { stageTime }) })),
  );
  // Ends after the present time, and within the 180 that the tables let a packet wait.
  offerPacket(now + 135);
  // Sent without being asked for, so that the store is filled even for a screen that makes no
  // request of its own.
  store().SC_31102(info);
  store().SC_31104(talk);
}

/**
 * Sets no finalRank, so that the player still counts as in the tournament and his match can be
 * shown.
 */
function infoAt(stage: StageTime, now: number) {
  return SC_31102.create({
    stage,
    nextTime: now + 9 * HOUR,
    nextTimeEnd: now + HOUR,
    ranks: [0, 1, 2, 3].map((index) => madeUpPlayer(index)),
    personInfo: PersonChampionInfo.create({
      join: 1,
      myRank: 36,
      historyRank: 12,
      arenaRank: 21,
      guessPoint: 1200,
      getPoint: 600,
      group: 1,
    }),
  });
}

/** In the chat, and by those who guess. */
function whatIsSaid() {
  const guesses = [0, 1].map((one) =>
    MyGuessStruct.create({
      guessRank: one + 1,
      guess: GuessStruct.create({ guessPeronData: madeUpPlayer(one) }),
    }),
  );
  // The counts fall by 157 from one player to the next, from 1286 down to 187 for the eighth; a
  // ninth would still have 30, a tenth would be negative.
  return SC_31104.create({
    myGuss: guesses,
    myOldGuss: guesses,
    gussList: NAMES.slice(0, 8).map((_, index) =>
      GuessStruct.create({
        guessPeronData: madeUpPlayer(index),
        guessNum: [1, 2, 3, 4].map((rank) => GuessNum.create({ guessRank: rank, num: 1286 - 157 * index })),
      }),
    ),
    chatMsg: WORDS.map((msg, index) => ChampionChatMsg.create({ msg, name: NAMES[index + 3], zoneId: 5 })),
  });
}

/**
 * Takes over the id and name of the role that is logged in, so that the first side is the player
 * himself. The open match of round 16 comes first, because his tab takes the first entry as the
 * current one.
 */
function ownMatches(): ChampionBattleData[] {
  const { heroId = 0, name = '' } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const own = ChampionTeamData.create(side(4));
  own.baseInfo = madeUpPlayer(4, { rid: heroId, name });
  const matches = [match(16, 4, 5), match(32, 4, 6, 1), match(64, 4, 7, 1)];
  return matches.map((one) => Object.assign(one, { oneTeam: own }));
}

/**
 * Offers one packet in two ways, at once and in answer to CS_31125, and its log in answer to
 * CS_31127. Item 1118 with a count of 3 agrees with what the table szjc_113 puts into a packet.
 */
function offerPacket(endTime: number): void {
  const myReward = ChampionRedReward.create({
    baseInfo: madeUpPlayer(4),
    reward: ItemStruct.create({ type: 4, num: 50 }),
  });
  const packet = ChampionRedPacket.create({
    baseInfo: madeUpPlayer(0),
    joinNum: 128,
    endTime,
    myReward,
    round: 64,
  });
  const records = [4, 2, 5, 1, 3].map((one) =>
    ChampionRedReward.create({
      baseInfo: madeUpPlayer(one),
      reward: ItemStruct.create({ type: 1, configId: 1118, num: 3 }),
    }),
  );
  const log = SC_31128.create({ records: [GroupRedRecord.create({ round: 64, records })] });
  const answers = OwnAnswers.gInst();
  answers.give(NProtoNum.CS_31125, () => store().SC_31126(SC_31126.create({ packets: [packet] })));
  answers.give(NProtoNum.CS_31127, () => store().SC_31128(log));
  store().SC_31122(SC_31122.create({ redPacket: packet }));
}

/**
 * The type decides which bracket opens: 64 leads to the groups, 8 to the last eight.
 */
const rest = () => hold(Stage.Waiting, 8);
const round = () => hold(Stage.Betting);
const finals = () => hold(Stage.Betting, 8);
/**
 * Tab 0 is the player's match, 1 the bracket, 2 the guesses and bets, 3 the podium.
 */
const tab = (tabIndex: number) => ({ id: screens.fengshenbang, data: { tabIndex }, seconds: 1 });

/**
 * A state is given as a function and built when it is called, but matches and players under data
 * are made as soon as the module loads. They must not depend on the role or the server's time.
 */
export default {
  FengShenBangSkin: { prepare: rest, ...tab(3) },
  'FengShenBangSkin.mine': { prepare: round, ...tab(0) },
  'FengShenBangSkin.waiting': { prepare: rest, ...tab(0) },
  'FengShenBangSkin.groups': { prepare: round, ...tab(1), sweep: 'decides' },
  'FengShenBangSkin.bracket': { prepare: finals, ...tab(1) },
  'FengShenBangSkin.bets': { prepare: finals, ...tab(2) },
  'FengShenBangSkin.emoji': {
    prepare: finals,
    ...tab(2),
    taps: ['Child_FengShenBang_Jc.chatcomp.faceBtn'],
  },
  'FengShenBangSkin.guesses': { prepare: rest, ...tab(2) },
  'FengShenBangSkin.results': { prepare: rest, ...tab(2), taps: ['Child_FengShenBang_Jc.lastTab'] },
  FengShenBangMyScSkin: { prepare: round, id: screens.fengshenbang_bisai_my },
  FengShenBangRuleSkin: { id: screens.fengshenbang_rule },
  FengShenBang_RewardShowSkin: { id: screens.fengshenbang_rewardshow },
  FengShenBangLookSkin: { id: screens.fengshenbang_goBattle, data: match(16, 0, 1), seconds: 1 },
  FengShenBangWinSkin: { id: screens.fengshenbang_winfail, data: match(16, 0, 1, 1), seconds: 1 },
  FengShenBangRank3Skin: {
    prepare: rest,
    id: screens.fengshenbang_rank3,
    data: [0, 1, 2].map((index) => madeUpPlayer(index)),
    seconds: 1,
  },
  FengShenBang_JingCaiDia: { prepare: rest, id: screens.fengshenbang_jingcai_dia, data: 3 },
  FengShenBang_JingCai_UseSkin: {
    prepare: finals,
    id: screens.fengshenbang_jc_use,
    data: { type: 1, side: side(0) },
  },
  FengShenBang_JingCai_MyDia: { prepare: finals, id: screens.fengshenbang_jingcai_log },
  FengShenBangJcRewardSkin: { prepare: finals, id: screens.fengshenbang_jc_reward },
  FengShenBangHbSkin: {
    prepare: finals,
    id: screens.fengshenbang_hongbao,
    data: PacketPage.Join,
    sweep: 'once',
  },
  'FengShenBangHbSkin.reward': {
    prepare: finals,
    id: screens.fengshenbang_hongbao,
    data: PacketPage.Reward,
  },
  FengShenBangHbLogSkin: { prepare: finals, id: screens.fengshenbang_hb_log },
} satisfies Samples;
