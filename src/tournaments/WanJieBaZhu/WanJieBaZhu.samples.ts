/*
 * Supplies made-up data with which the tournament's views can be shown without a real tournament.
 * hold fills the store with a state and prepares answers to the requests for hall, brackets and
 * ranks; offer does the same for the guesses and builds on hold. The table at the end names, for
 * each sample, the view's id and, where needed, its preparation, its data and the taps to make.
 * Figures are computed from an index, so they are the same on each run, apart from the start time.
 */
import { NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { ServerTime } from '@/core/time/ServerTime';
import { kindCalled } from '@/pets/YiShou/kinds';
import { NProtoNum } from '@/protocol/NProtoNum';
import { MagicWeaponStruct, ShowTeamStrut } from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TournamentState } from './TournamentState';
import {
  AwmChallengeInfo,
  AwmGuessInfo,
  AwmRecordInfo,
  AwmRoundInfo,
  AwmZoneTop,
  FightGroupInfo,
  FinalRoundInfo,
  GuessPlayerInfo,
  HeroPointRankInfo,
  PkData,
  PkInfo,
  PlayerInfo,
  SC_10372,
  SC_10374,
  SC_10376,
  SC_10378,
  SC_10380,
  SC_10382,
  SC_10388,
  SC_10392,
  SC_10394,
  ZonePointRankInfo,
} from './WanJieBaZhu.messages';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

const screens = UIConstEnum;
/**
 * Zone of the player with the same index, so person works for 0 to 7 only.
 */
const ZONES = [12, 5, 8, 3, 7, 21, 16, 9];
const TEAMS: readonly (readonly Beast[])[] = [
  ['fenghuang', 'qinglong', 'baize', 'jiuwei', 'tianma', 'kuiniu'],
  ['zhulong', 'xuanwu', 'qiongqi', 'baihu', 'luanniao', 'pixiu'],
];

/**
 * The lower the index, the stronger the player: 0 has level 99, stage 8 and strength 2,864,000,
 * while 7 has level 92, stage 1 and strength 1,947,000. Ids start at 1, so player 0 has hid 1.
 */
const person = (index: number) => ({
  hid: index + 1,
  name: NAMES[index],
  zoneid: ZONES[index],
  level: 99 - index,
  stage: 8 - index,
  icon: 2001 + (index % 4),
  frame: 3001 + (index % 3),
  strength: 2_864_000 - 131_000 * index,
});

/** Pairs of fighters, of whom the first one has won. */
const round = (fighters: readonly number[], isFought = true) =>
  fighters.flatMap((fighter, index) =>
    index % 2
      ? []
      : PkInfo.create({
          pkId: index / 2 + 1,
          playerInfo: [fighter, fighters[index + 1] ?? 0].map((one, side) =>
            PlayerInfo.create({ ...person(one), winNum: isFought ? 2 - 2 * side + side : 0 }),
          ),
        }),
  );

/**
 * Each list holds the winners of the one before: 0, 3, 1 and 2 win the first round by 2 to 1, then
 * 0 and 1 win theirs. The last match is still to be fought, so both sides have 0 wins. Changing a
 * pairing means changing the rounds after it.
 */
const ROUNDS = [round([0, 7, 3, 4, 1, 6, 2, 5]), round([0, 3, 1, 2]), round([0, 1], false)];

function hold(state: TournamentState, worship = 0): void {
  const store = WanJieBaZhuCtrl.gInst();
  const answers = OwnAnswers.gInst();
  const startTime = ServerTime.gInst().serverTime + 7200;
  const playerInfo = [1, 2, 3, 4].map((index) => PlayerInfo.create(person(index)));
  const { hid, name, zoneid, level, icon, frame, strength } = person(0);
  const top = {
    topRoleId: hid,
    topName: name,
    topZoneid: zoneid,
    topLev: level,
    topIcon: icon,
    topFrame: frame,
  };
  const hall = SC_10378.create({
    ...top,
    topStrength: strength,
    topModel: 1002,
    zoneRank: 1,
    playerInfo,
    worship,
  });
  // The position gives the type, so this is zone 5 for type 2 and an id of 0 for types 1 and 3.
  const awmGuessInfo = [0, 5, 0].map((guessId, index) => AwmGuessInfo.create({ type: index + 1, guessId }));
  const ranks = SC_10392.create({
    zonePointRankInfo: ZONES.map((zone, index) =>
      ZonePointRankInfo.create({ zoneid: zone, point: 120 - 10 * index }),
    ),
    heroPointRankInfo: ZONES.map((_, index) =>
      HeroPointRankInfo.create({ name: NAMES[index], point: 60 - 5 * index }),
    ),
  });
  const roundInfo = ROUNDS.map((pkInfo) =>
    AwmRoundInfo.create({ fightGroupInfo: [FightGroupInfo.create({ fightGroupId: 1, pkInfo })] }),
  );
  // Unlike the last round of the groups, the final counts as fought, and player 0 wins it, who is
  // also the champion of the hall.
  const finalRoundInfo = [round([0, 2, 1, 3]), round([0, 1])].map((pkInfo) =>
    FinalRoundInfo.create({ pkInfo }),
  );
  answers.give(NProtoNum.CS_10377, () => store.SC_10378(hall));
  answers.give(NProtoNum.CS_10373, () => store.SC_10374(SC_10374.create({ roundInfo })));
  answers.give(NProtoNum.CS_10375, () => store.SC_10376(SC_10376.create({ finalRoundInfo })));
  answers.give(NProtoNum.CS_10391, () => store.SC_10392(ranks));
  // Comes after the answers are given, so a request that the new state may cause already finds its
  // answer.
  store.SC_10372(SC_10372.create({ state, startTime, myMainZoneId: ZONES[0], awmGuessInfo, worship }));
}

/**
 * Figures fall with the index: zones go from 420 to 280 million, and guesses from 1286 to 26. A
 * ninth entry would bring guessNum below zero.
 */
function offer(): void {
  hold(TournamentState.Announced);
  const challengeInfo = ZONES.map((zoneid, index) =>
    AwmChallengeInfo.create({
      zoneid,
      totalStrength: 420_000_000 - 20_000_000 * index,
      playerInfo: [1, 5, 6, 4].map((one) => PlayerInfo.create(person(one))),
    }),
  );
  const guessPlayerInfo = ZONES.map((_, index) =>
    GuessPlayerInfo.create({ ...person(index), guessNum: 1286 - 180 * index }),
  );
  // One request gets two messages, as CS_10379 declares: the zones with type 1, the players with
  // type 3.
  OwnAnswers.gInst().give(NProtoNum.CS_10379, () => {
    WanJieBaZhuCtrl.gInst().SC_10380(SC_10380.create({ type: 1, challengeInfo }));
    WanJieBaZhuCtrl.gInst().SC_10382(SC_10382.create({ type: 3, guessPlayerInfo }));
  });
}

/**
 * A match of 2 to 1 whose winner ids 1, 2, 1 are the hids of players 0 and 1. The sides differ on
 * purpose in size: the first has five magic weapons of 4 stars, the second three of 3 stars.
 */
const record = () =>
  SC_10388.create({
    winNum1: 2,
    winNum2: 1,
    playerInfo: [0, 1].map((index) => PlayerInfo.create(person(index))),
    recordInfo: [1, 2, 1].map((winnerId, index) => AwmRecordInfo.create({ recordId: index + 1, winnerId })),
    pkData: TEAMS.map((team, side) =>
      PkData.create({
        showTeamStrut: team.map((beast, index) =>
          ShowTeamStrut.create({ gid: kindCalled(beast), starLevel: 10 - index }),
        ),
        magicWeaponStruct: Array.from({ length: 5 - 2 * side }, (_, index) =>
          MagicWeaponStruct.create({ weaponId: index + 1, starLevel: 4 - side }),
        ),
      }),
    ),
  });

/**
 * A key with a part after the dot is a further sample of the same view, reached by other taps.
 */
export default {
  WanJieBaZhuView: { prepare: () => hold(TournamentState.Over), id: screens.wanjiebazhu, seconds: 1 },
  WanJieBaZhuRewardView: { id: screens.wanjiebazhu_reward },
  WanJieBaZhuTaoView: {
    prepare: () => hold(TournamentState.Announced),
    id: screens.wanjiebazhu_taotai,
    data: BracketPage.Groups,
  },
  'WanJieBaZhuTaoView.finals': {
    // Starts from the same state and page as the sample above; the tap alone makes the difference.
    prepare: () => hold(TournamentState.Announced),
    id: screens.wanjiebazhu_taotai,
    data: BracketPage.Groups,
    taps: ['WanJieBaZhuTaoView.rightZhezhao'],
  },
  WanJieBaZhuGroupView: {
    id: screens.wanjiebazhu_group,
    data: SC_10394.create({
      awmZoneTop: NAMES.slice(0, 4).map((name, index) => AwmZoneTop.create({ name, zoneid: ZONES[index] })),
    }),
  },
  WanJieBaZhuGuessView: {
    prepare: offer,
    id: screens.wanjiebazhu_guess,
    taps: ['WanJieBaZhuGuessView.list[1]'],
  },
  'WanJieBaZhuGuessView.player': {
    prepare: offer,
    id: screens.wanjiebazhu_guess,
    taps: ['WanJieBaZhuGuessView.playerTab'],
  },
  WanJieBaZhuRecodeView: { id: screens.wanjiebazhu_record, data: record() },
} satisfies Samples;
