/*
 * Runs the trial on the server: battles with the boss of the day, milestones for damage, a ranking
 * and the sharing of reports. `DamageTrial` answers for damage, ranks and reports, `Rewards` for
 * what is claimed, and both are given the same `trialState`. A battle or a claim that succeeds
 * ends in `tell`, which sends the trial's state anew; ranks and reports go out only when asked
 * for.
 */
import type { Team } from '@zone/battle/Team';
import { activityState, dayOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { DamageTrial, loneBeast } from '@zone/kit/DamageTrial';
import { type Prize, payAtEnd, placeOf } from '@zone/kit/ladder';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam } from '@/battle/Fight/Fight.zone';
import { kindCalled } from '@/pets/YiShou/kinds';
import type { Of } from '@/protocol/message';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CREATURES } from '../creatures';
import {
  CS_23853,
  CS_23855,
  CS_23857,
  CS_23859,
  CS_23883,
  SC_23802,
  SC_23858,
  SC_23860,
  SC_23884,
} from '../NorthFish.messages';
import { TERM } from '../term';
import { BOSSES } from './bosses';

const { NorthFish_shilian } = UIConstEnum;
const { yangkunChallge } = BuzhenType;
const SHARED_TRIAL = 4011;

const trialState = activityState(NorthFish_shilian);
/** For the damage that a player has done. */
const milestones = new Rewards({ name: '试炼', state: trialState, reachedBy });

const trial = new DamageTrial({
  system: NorthFish_shilian,
  mode: yangkunChallge,
  notice: SHARED_TRIAL,
  state: trialState,
  beastFor: bossTeam,
  rewards: [[STONES, 0, 2_000]],
});

export default (zone: Zone): void => {
  startActivity(zone, NorthFish_shilian, tell, TERM);
  setFoe(zone, yangkunChallge, bossFor);
  zone.on(CS_23853, fight);
  zone.on(CS_23855, claim);
  zone.on(CS_23857, tellRanks);
  zone.on(CS_23859, (player, { qs }) => {
    player.send(SC_23860, { qs, reportList: trial.reportsOf(player) });
  });
  zone.on(CS_23883, share);
  // Ranks and prizes are passed as functions, to be read when they are paid and not when the zone
  // starts.
  payAtEnd(
    zone,
    NorthFish_shilian,
    '试炼排行',
    () => trial.ranksIn(zone),
    () => prizesIn(zone),
  );
};

const periodNow = ({ zone }: Player) => periodOf(zone, NorthFish_shilian);
const dayNow = ({ zone }: Player) => Math.min(TERM.days, dayOf(zone, NorthFish_shilian));
/**
 * Days count from 1 and the array from 0: day 4 takes index 3, with attack and defence at 1.3. A
 * day outside the array falls back to the first boss.
 */
const bossOf = (player: Player) => BOSSES[dayNow(player) - 1] ?? BOSSES[0];

function tell(player: Player): void {
  const [qs, rewardList] = [periodNow(player), milestones.claimedOf(player)];
  player.send(SC_23802, { qs, totalHurt: trial.damageOf(player), rewardList, actDay: dayNow(player) });
}

/**
 * The foe as the line-up shows it, while `bossTeam` is the one that fights. Both go through
 * `bossOf`, which keeps them the same boss.
 */
function bossFor(player: Player) {
  const { stage, name } = bossOf(player);
  return loneBeast(player, yangkunChallge, name, kindCalled(stage < CREATURES.length ? 'kun' : 'dapeng'));
}

function bossTeam(player: Player): Team {
  const { attack, defence } = bossOf(player);
  const boss = enemyTeam(player, yangkunChallge, 0);
  // Works on copies of the warriors. On day 2 the factors are 1 and 1.5, so a defence of 200
  // becomes 300 and the attack stays.
  const warriors = boss.warriors.map((one) => ({
    ...one,
    attack: one.attack * attack,
    defence: one.defence * defence,
  }));
  return { ...boss, warriors };
}

function fight(player: Player): void {
  // The period is checked first, because `trial.fight` has effects: outside the event no battle
  // may start.
  if (periodNow(player) && trial.fight(player)) tell(player);
}

/**
 * Reads `trial`, which is set up after `milestones`, so it can't be called while the module loads.
 * Damage equal to a milestone reaches it: 50,000 gives the first two. Claimed ones are included
 * here.
 */
function reachedBy(player: Player) {
  return rowsNow(player.zone, NorthFish_shilian, allRows('kzslmb_264'))
    .filter(({ shz }) => shz <= trial.damageOf(player))
    .map(({ ID: id, reward }) => ({ id, reward }));
}

/**
 * Takes no notice of the ID in the message, and tells the player only if something was claimed.
 */
function claim(player: Player): void {
  if (milestones.claimAll(player)) tell(player);
}

function prizesIn(zone: Zone): Prize[] {
  const rows = rowsNow(zone, NorthFish_shilian, allRows('kzslph_264'));
  return rows.map(({ pm: [first = 0, last = 0], reward }) => ({ places: [first, last], reward }));
}

/**
 * Sends back the period it was asked for, which the client compares with its own before it trusts
 * the first place. A player without a place gets no `rank`, and the views read that as 0.
 */
function tellRanks(player: Player, { qs }: Of<typeof CS_23857>): void {
  const places = trial.ranksIn(player.zone);
  player.send(SC_23858, {
    qs,
    rankList: places.map(({ rank, value: num, player: { card } }) => ({ rank, num, player: card })),
    rank: placeOf(places, player)?.rank,
    hort: trial.damageOf(player),
  });
}

function share(player: Player, { type, reportId }: Of<typeof CS_23883>): void {
  // The answer goes out only if the report was shared.
  if (trial.share(player, reportId, type)) player.send(SC_23884, {});
}
