/*
 * Keeps what a player can earn beside the matches, and tells him how he stands. The rewards and
 * the pass read their progress from the standing and from the day's count, which `matches.zone`
 * raises, so nothing has to be reported to them. `tell` gathers all of it into one message: on a
 * new day, on request, and before a match's last fight.
 */
import { seasonOf } from '@zone/arenas/Season';
import { Pass } from '@zone/kit/Pass';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, periodStates } from '@zone/states';
import { allRows, table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { SC_770 } from '@/battle/BuZhen/BuZhen.messages';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31760 } from './DianFengDuiJue.messages';
import { leadersOf, rankOf, standingOf } from './ladder.zone';
import { ticketsOf, today } from './matches.zone';
import { TIER } from './tiers';

const SYSTEM = UIConstEnum.DianFengDuiJue_Main;
/**
 * The stage in which matches are fought; `findOpponent` refuses in any other, and its end is the
 * end that players are shown.
 */
const MATCHES = 0;
const PASS = 9001;

const seasonState = periodStates(({ zone }) => seasonOf(zone, SYSTEM).number);

/** For the best tier of the season. */
export const tiers = new Rewards({
  name: '巅峰对决段位奖励',
  state: seasonState,
  // Goes by the best score, so a later defeat takes no reward away. With a best of 4200, the row
  // with ID 4 is reached, as 4 * 1000 is not above it, and ID 5 is not.
  reachedBy: (player) =>
    allRows('dfdw_257')
      .filter(({ ID }) => ID * TIER <= standingOf(player).best)
      .map(({ ID: id, reward }) => ({ id, reward })),
});

/** For the matches of a day. */
export const boxes = new Rewards({
  name: '巅峰对决每日宝箱',
  state: dailyState,
  // The count rises with every match begun, won or lost. The threshold serves as the reward's id
  // too, so it has to be unique in the table.
  reachedBy: (player) =>
    allRows('dfmrjl_257')
      .filter(({ win }) => win <= today(player).count)
      .map(({ win: id, reward }) => ({ id, reward })),
});

export const pass = new Pass({
  name: '巅峰战令',
  state: seasonState,
  pointsOf: (player) => standingOf(player).challenges,
  offersFor: () => [rowIn(table('zl_010'), PASS)],
  stepsFor: () =>
    allRows('dfzl_257').map(({ tzcs: at, reward: free, reward2 }) => {
      // The paid track is filed under the same id as the offer, by which `passOf` asks for it.
      return { at, free, paid: { [PASS]: reward2 } };
    }),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onEnter(tellTeams, Turn.Complete);
  zone.on(NProtoNum.CS_31781, (player) => {
    tell(player);
    tellTeams(player);
  });
};

/** A dot says whether one is still without pets. */
function tellTeams(player: Player): void {
  player.send(SC_770, formationOf(player, BuzhenType.dianFengDuiJue));
}

/** Sends a player his whole state. */
export function tell(player: Player): void {
  const { score, best, challenges } = standingOf(player);
  const season = seasonOf(player.zone, SYSTEM);
  player.send(SC_31760, {
    ...today(player),
    dayReward: boxes.claimedOf(player),
    ...ticketsOf(player),
    score,
    historyScore: best,
    myRank: rankOf(player),
    challengeTime: challenges,
    rank: leadersOf(player.zone),
    season: { beginTime: season.begin, endTime: season.endOf(MATCHES) },
    rewardIds: tiers.claimedOf(player),
    topOderData: passOf(player),
  });
}

export function passOf(player: Player) {
  const endTime = seasonOf(player.zone, SYSTEM).endOf(MATCHES);
  return {
    qs: PASS,
    buy: Number(pass.isOpen(player, PASS)),
    freeFloor: pass.claimedUpTo(player),
    pubFloor: pass.claimedUpTo(player, PASS),
    endTime,
  };
}
