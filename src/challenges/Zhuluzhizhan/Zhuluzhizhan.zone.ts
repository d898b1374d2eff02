/*
 * Runs the war for the zone: it answers the requests to fight, to open a star box and to collect
 * the daily reward, and reports a player's whole state through the hook for a new day. Everything
 * rests on the campaign state, which holds the conditions ever met in each stage. Stars are never
 * stored but counted from those sets, and the boxes, the ranking and the daily reward all go by
 * that count. A fight is checked first, then fought, and only a victory is written down and
 * reported.
 */
import type { Wounds } from '@zone/battle/wounds';
import { isNeighbour } from '@zone/core/neighbours';
import { claimOnce } from '@zone/kit/claimOnce';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { isMetBy, type StarCondition } from '@/battle/BuZhen/rules/starConditions';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_30301,
  CS_30303,
  CS_30305,
  SC_30300,
  SC_30302,
  SC_30304,
  SC_30306,
  SC_30308,
} from './Zhuluzhizhan.messages';

const { zhuoluzhizhan } = BuzhenType;
const NOT_YET = 30_301;
/**
 * The kind of condition that needs the outcome of the battle and is therefore judged here; the
 * other kinds go to isMetBy, which looks at the team alone.
 */
const SURVIVORS = 2;

const campaigns = playerState(() => ({
  /** The conditions that each stage has ever met. */
  met: new Map<number, Set<number>>(),
  boxes: [] as number[],
}));
/** The day's reward goes by the stars that it began with. */
const today = dailyState((player) => ({ stars: starsOf(player) }));
const daily = new Rewards({
  name: '涿鹿之战每日奖励',
  state: dailyState,
  // Only the last tier within reach can be claimed, which relies on the rows rising by zxs. With
  // tiers at 3, 6 and 9, a day begun with 7 stars would give the tier at 6 alone; with 2 stars the
  // list is empty.
  reachedBy: (player) =>
    allRows('zlmrjl_222')
      .filter(({ zxs }) => zxs <= today(player).stars)
      .slice(-1),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  // The level grows with chapter and stage: stage 3 of chapter 2 gives 2 * 2 * 3 = 12. The stage
  // serves as the seed, so each has its own. An unknown stage has no foe.
  setFoe(zone, zhuoluzhizhan, (_, stage) => {
    const row = table('zlzzgk_222')[stage];
    if (!row) return undefined;
    const { zj, gk } = row;
    return { name: `涿鹿${zj}-${gk}守将`, seed: stage, level: 2 * zj * gk };
  });
  // A neighbour is ranked by twice the role's level, any other player by stars. Whoever has none
  // gets null instead of a rank value of 0.
  rankBy(zone, rankType.zhuolu, (player) => {
    const value = isNeighbour(player) ? 2 * player.role.level : starsOf(player);
    return value ? { value } : null;
  });
  zone.on(CS_30301, fight);
  zone.on(CS_30303, openBox);
  zone.on(CS_30305, (player, { id }) => {
    if (daily.claim(player, id)) player.send(SC_30306, {});
  });
};

/**
 * Counts one star for each condition met, over all stages or over those of one chapter: sets of 3
 * and 2 conditions make 5.
 */
function starsOf(player: Player, chapter?: number): number {
  return [...campaigns(player).met]
    .filter(([stage]) => chapter === undefined || rowIn(table('zlzzgk_222'), stage).zj === chapter)
    .reduce((sum, [, met]) => sum + met.size, 0);
}

/**
 * The 0 covers a player without victories, for whom Math.max would give -Infinity. A stage won
 * without any star still has its empty set in the map and so counts as passed.
 */
const lastPassed = (player: Player) => Math.max(0, ...campaigns(player).met.keys());

const passOf = (player: Player, id: number) => ({
  id,
  finishIds: [...(campaigns(player).met.get(id) ?? [])],
});

function tell(player: Player): void {
  const { met, boxes } = campaigns(player);
  const { stars } = today(player);
  player.send(SC_30300, {
    maxPass: lastPassed(player),
    passData: [...met.keys()].map((id) => passOf(player, id)),
    rewards: boxes,
    dayRewarded: daily.claimedOf(player).length,
    lastDayStar: stars,
  });
}

/** The stages are fought in their order; those that are won can be fought again. */
function mayFight(player: Player, stage: number): boolean {
  // Whole-number keys of an object come in rising order, so find gives the lowest stage above the
  // last one passed: after 1008 that is 2001. After the final stage it finds none, and only passed
  // stages remain open.
  const stages = Object.keys(table('zlzzgk_222')).map(Number);
  const next = stages.find((id) => id > lastPassed(player));
  return stages.includes(stage) && (stage <= lastPassed(player) || stage === next);
}

function fight(player: Player, { id }: Of<typeof CS_30301>): void {
  if (!mayFight(player, id)) {
    player.refuse(NOT_YET);
    return;
  }
  player.send(SC_30302, {});
  const { met } = campaigns(player);
  const own = ownTeam(player, zhuoluzhizhan);
  const wounds: Wounds = new Map();
  // Must be read before the victory is stored below, or no victory would ever count as the first.
  const isFirst = !met.has(id);
  // Filled by details, which has to run before startBattle returns, since the conditions are
  // stored right after it.
  let stars: number[] = [];
  const hasWon = startBattle(player, own, enemyTeam(player, zhuoluzhizhan, id), {
    system: UIConstEnum.Zhuluzhizhan,
    stage: id,
    wounds,
    details(isWon) {
      // A warrior without an entry in wounds counts as 1 and thus as a survivor; one at 0 does
      // not.
      const survivors = own.warriors.filter(({ guid = 0 }) => (wounds.get(guid) ?? 1) > 0).length;
      const pets = own.warriors.map(({ gid }) => table('yishou_209')[gid]);
      const isMet = (condition: StarCondition) =>
        condition.tjlx === SURVIVORS ? survivors >= condition.cs[1] : isMetBy(condition, pets);
      stars = isWon
        ? rowIn(table('zlzzgk_222'), id).sxtj.filter((star) => isMet(rowIn(table('zlsx_222'), star)))
        : [];
      return { fid: id, stars: JSON.stringify(stars), first: Number(isWon && isFirst) };
    },
  });
  if (!hasWon) return;
  // Joined with what was met before, so a weaker victory takes no star away: conditions 1 and 2 in
  // one battle and 3 in another make three stars.
  met.set(id, new Set([...(met.get(id) ?? []), ...stars]));
  if (isFirst) player.grant(rowIn(table('zlzzgk_222'), id).reward);
  player.send(SC_30308, { passData: passOf(player, id) });
}

function openBox(player: Player, { id }: Of<typeof CS_30303>): void {
  const box = table('zlzjjl_222')[id];
  const { boxes } = campaigns(player);
  // claimOnce stands last, so it is reached only for a box that exists and whose chapter has
  // enough stars. If one of the checks fails, no answer is sent.
  if (!box || starsOf(player, box.zj) < box.star || !claimOnce(player, boxes, id, box.reward)) return;
  player.send(SC_30304, { rewards: [id] });
}
