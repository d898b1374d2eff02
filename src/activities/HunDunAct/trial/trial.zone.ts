/*
 * Runs the server's side of the trial: it registers the activity, answers its requests and pays
 * out the ranking at the end. Fights, damage, ranks and reports are left to one DamageTrial, and
 * the claiming of milestones to one Rewards. Both work on the same `trialState`, so the damage
 * that a fight adds decides which milestones `reachedBy` offers. After a fight `tell` sends the
 * player his new standing, the same message that the activity is started with.
 */
import type { Team } from '@zone/battle/Team';
import { activityState, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { DamageTrial, loneBeast } from '@zone/kit/DamageTrial';
import { payAtEnd, placeOf } from '@zone/kit/ladder';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam } from '@/battle/Fight/Fight.zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { POOLS } from '../chaosPets';
import {
  CS_23511,
  CS_23513,
  CS_23515,
  CS_23517,
  CS_23521,
  SC_23514,
  SC_23516,
  SC_23518,
  SC_23556,
} from '../HunDunAct.messages';
import { entryOf } from '../recruit/recruit.zone';
import { TERM } from '../term';
import { AID_A_STAGE } from './aid';

const { hundun_trial } = UIConstEnum;
const { hunduan_shilian } = BuzhenType;
const SHARED_TRIAL = 4010;

const trialState = activityState(hundun_trial);
/** For the damage that a player has done. */
const milestones = new Rewards({ name: '混沌试炼', state: trialState, reachedBy });

const trial = new DamageTrial({
  system: hundun_trial,
  mode: hunduan_shilian,
  notice: SHARED_TRIAL,
  state: trialState,
  beastFor,
  rewards: [[STONES, 0, 2_000]],
});

/**
 * The ranks and prizes for the end are passed as functions, so they are worked out when `payAtEnd`
 * calls them and not while the zone is being set up.
 */
export default (zone: Zone): void => {
  startActivity(zone, hundun_trial, tell, TERM);
  setFoe(zone, hunduan_shilian, (player, period) => {
    const { name, id } = petOf(period);
    return loneBeast(player, hunduan_shilian, name, id);
  });
  zone.on(CS_23511, fight);
  zone.on(CS_23513, claim);
  zone.on(CS_23515, tellRanks);
  zone.on(CS_23517, (player, { qs }) => {
    player.send(SC_23518, { qs, reportList: trial.reportsOf(player) });
  });
  zone.on(CS_23521, (player, { reportId, type }) => trial.share(player, reportId, type));
  payAtEnd(
    zone,
    hundun_trial,
    '试炼排行',
    () => trial.ranksIn(zone),
    () => prizesIn(zone),
  );
};

const periodNow = (zone: Zone) => periodOf(zone, hundun_trial);
/**
 * Periods count from 1 and the pools from 0, so period 1 takes `POOLS[0]`. A period without a
 * pool, such as 0, falls back to the first one; the pet is the first entry of its pool.
 */
const petOf = (period: number) => (POOLS[period - 1] ?? POOLS[0])[0];

function tell(player: Player): void {
  const [first] = trial.ranksIn(player.zone);
  // `hurtRank` is the entry of the first place, not the player's own, and stays undefined while
  // nobody is ranked.
  player.send(SC_23556, {
    qs: periodNow(player.zone),
    totalHurt: trial.damageOf(player),
    rewardList: milestones.claimedOf(player),
    hurtRank: first && entryOf(first),
  });
}

/** It is the weaker, the further its like has come on the player's side. */
function beastFor(player: Player): Team {
  const period = periodNow(player.zone);
  const own = [...petsOf(player).values()].filter(({ gid }) => gid === petOf(period).id);
  // The best of the player's pets of this kind counts. The leading 1 keeps the stage at 1 or more,
  // also for a player who owns none, so the beast loses at least a tenth of its defence.
  const stage = Math.max(1, ...own.map(({ hundunStage }) => hundunStage));
  const beast = enemyTeam(player, hunduan_shilian, period);
  // At stage 3 the share is 1 - 30 / 100 = 0.7, so a defence of 200 becomes 140. The team and its
  // warriors are copied rather than changed, which leaves what `enemyTeam` returned as it was.
  const share = 1 - (AID_A_STAGE * stage) / 100;
  return { ...beast, warriors: beast.warriors.map((one) => ({ ...one, defence: one.defence * share })) };
}

function fight(player: Player): void {
  // In period 0 no fight is started, and nothing is told when `trial.fight` reports that none took
  // place.
  if (periodNow(player.zone) && trial.fight(player)) tell(player);
}

function reachedBy(player: Player) {
  // A milestone counts as reached when the damage equals its `shz` or exceeds it: 60,000 damage
  // reaches those of 5,000 and 50,000. Claimed ones are still among them, so leaving those out is
  // up to `milestones`.
  return rowsNow(player.zone, hundun_trial, allRows('hdslmb_258'))
    .filter(({ shz }) => shz <= trial.damageOf(player))
    .map(({ ID: id, reward }) => ({ id, reward }));
}

function claim(player: Player): void {
  if (milestones.claimAll(player)) player.send(SC_23514, { rewardList: milestones.claimedOf(player) });
}

function prizesIn(zone: Zone) {
  const rows = rowsNow(zone, hundun_trial, allRows('hdslph_258'));
  // Turns a row's `pm` into the pair of first and last place that the payment works with, so [4,
  // 10] covers seven places that get the same reward.
  return rows.map(({ pm: [first = 0, last = 0], reward }) => ({ places: [first, last] as const, reward }));
}

function tellRanks(player: Player): void {
  const places = trial.ranksIn(player.zone);
  // `rank` stays undefined for a player without a place, while his damage is sent in any case.
  player.send(SC_23516, {
    rankList: places.map(entryOf),
    rank: placeOf(places, player)?.rank,
    hort: trial.damageOf(player),
  });
}
