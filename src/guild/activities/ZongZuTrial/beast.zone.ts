/*
 * Sets up the beast side of the guild trial on the server: which trial counts, the state kept for
 * it, and the team that a player meets. The beast shown before a fight and the team fought both
 * follow from the trial at the zone's time.
 */
import type { Team } from '@zone/battle/Team';
import { DamageTrial, loneBeast } from '@zone/kit/DamageTrial';
import type { Player } from '@zone/Player';
import { periodStates, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam } from '@/battle/Fight/Fight.zone';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BEASTS } from './beasts';
import { trialAt } from './trialAt';

const { zzdssShiLian } = BuzhenType;
/** A row of the table of notices. */
const SHARED_TRIAL = 4901;

/** The trial that counts: the next one takes its place once this one is paid, however late that is. */
export const latestTrial = zoneState(({ time }) => ({ begin: trialAt(time).begin, isPaid: false }));
/**
 * Keyed by the latest trial's begin and not by the clock, so its damage can still be read when it
 * is paid late.
 */
export const trialState = periodStates(({ zone }) => latestTrial(zone).begin);

export const trial = new DamageTrial({
  system: UIConstEnum.zongzu_trial,
  mode: zzdssShiLian,
  notice: SHARED_TRIAL,
  state: trialState,
  beastFor: beastTeam,
  // A battle that only equals the best is no new record.
  detailsOf: (damage, { best }) => ({ damage, change: damage > best }),
});

export default (zone: Zone): void => {
  setFoe(zone, zzdssShiLian, beastFor);
};

function beastFor(player: Player) {
  const { ssmz, ssmodel } = rowIn(table('zzsssl_217'), trialAt(player.zone.time).type);
  return loneBeast(player, zzdssShiLian, ssmz, ssmodel);
}

function beastTeam(player: Player): Team {
  const { type } = trialAt(player.zone.time);
  // Types count from 1 and the array from 0. Type 2 takes the second entry with might 0.6, so an
  // attack of 100 becomes 60; a type without an entry keeps its attack.
  const { might = 1 } = BEASTS[type - 1] ?? {};
  const beast = enemyTeam(player, zzdssShiLian, type);
  // Builds new objects, so the team from enemyTeam is not changed and its attack cannot be
  // multiplied twice.
  return { ...beast, warriors: beast.warriors.map((one) => ({ ...one, attack: one.attack * might })) };
}
