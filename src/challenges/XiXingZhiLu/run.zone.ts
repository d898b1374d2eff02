/*
 * Plays a run through the waves of one stage on the server, keeping the run in the player's state
 * between messages. Beginning a run replaces the old one and fights at once; a win moves it to the
 * next wave and may leave an offer, and a pick clears that offer so that the next fight can go on.
 * Wounds and blessings last for the whole run and feed each later battle. A loss or the end of the
 * stage leaves no next wave and sends the settlement.
 */
import type { Team, Warrior } from '@zone/battle/Team';
import { lifeLeft, type Wounds } from '@zone/battle/wounds';
import { type Goods, gather, structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { MathUtils } from '@/core/utils/MathUtils';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { JADE, STONES } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { BLESSINGS, type Blessing, type Boon } from './blessings';
import { keeperOf } from './keepers';
import { SYSTEMS } from './road';
import { terrainOf } from './terrains';
import { CS_20001, CS_20007, CS_20013, SC_20002, SC_20006, SC_20008, SC_20014 } from './XiXingZhiLu.messages';
import { firstWaveOf, progressOf, waveCalled } from './XiXingZhiLu.zone';

type Wave = Row<'xxzlbs_216'>;
type Offer = Values<Of<typeof SC_20006>>;

interface Run {
  /** The wave to fight; nothing once the run is over. */
  next?: Wave;
  /**
   * The share of life left by pet, from 0 for the fallen to 1 for the unhurt; the same map goes
   * into each battle of the run.
   */
  readonly wounds: Wounds;
  /** The buffs picked, by their ids. */
  readonly blessings: Map<number, Blessing>;
  /** What is offered, until one is picked, and the battle that has brought it. */
  offer?: Offer;
  /**
   * Kept so that the same report can be sent again while an offer waits.
   */
  fought?: ReturnType<typeof recordBattle>;
  /** For the settlement: the player has them already. */
  readonly gains: Goods[];
}

/** The formation screen shows this battlefield for all difficulties. */
const FIELD = 2;
/**
 * The most that is offered; fewer when not enough blessings are left.
 */
const OFFERED = 3;

/**
 * A player starts with a run that has no wave, so a fight before any beginning does nothing.
 */
const latest = playerState((): { run: Run } => ({ run: begun() }));
const begun = (next?: Wave): Run => {
  return { next, wounds: new Map(), blessings: new Map(), gains: [] };
};

export default (zone: Zone): void => {
  // The formation screen asks without a wave, before the first.
  setFoe(zone, BuzhenType.XiXingzhilu, (player, wave) => {
    // A wave of 0 counts as none too.
    const id = wave || firstWaveOf(player)?.id;
    return id ? keeperOf(id) : undefined;
  });
  zone.on(CS_20001, begin);
  zone.on(CS_20007, pick);
  zone.on(CS_20013, fight);
};

/** Every run begins with the first wave of its stage. */
function begin(player: Player, { id }: Of<typeof CS_20001>): void {
  // The player can begin only the stage that the first wave belongs to; another id is dropped and
  // the current run stays.
  const first = firstWaveOf(player);
  if (first?.dygk !== id) return;
  // Has to come before the fight, which reads the run from the state.
  latest(player).run = begun(first);
  player.send(SC_20002, {});
  report(player, TaskKind.Battle);
  fight(player);
}

/** What the client shows after a battle is told before its report. */
function fight(player: Player): void {
  const { run } = latest(player);
  // Who goes on without a pick has never seen this battle: its report was lost with the line.
  if (run.offer) {
    // Sends the stored offer and battle again without fighting, so asking twice cannot change the
    // outcome.
    tell(player, run);
    return;
  }
  const { next: wave, wounds } = run;
  if (!wave) return;
  const own = teamFor(player, wave);
  const fought = recordBattle(player.zone, own, enemyTeam(player, BuzhenType.XiXingzhilu, wave.id), {
    system: SYSTEMS[wave.nd] ?? 0,
    type: FIELD,
    details: { wareId: wave.id },
    wounds,
  });
  const following = waveCalled(wave.next);
  // A following wave of another stage ends the run even after a win.
  run.next = hasWon(fought) && following?.dygk === wave.dygk ? following : undefined;
  // Comes before the offer and the settlement: the offer reports life after healing, and the
  // settlement includes what this wave has brought.
  if (hasWon(fought)) pass(player, wave);
  run.fought = fought;
  if (run.next && wave.buff.length) run.offer = offerFor(player, wave, own);
  if (!run.next) player.send(SC_20014, { reward: structsOf(gather(run.gains)) });
  tell(player, run);
}

function tell(player: Player, { offer, fought }: Run): void {
  if (offer) player.send(SC_20006, offer);
  if (fought) player.send(SC_690, fought);
}

function teamFor(player: Player, { dygk, gk }: Wave): Team {
  // Terrain and blessings count alike, as boons.
  const boons = [terrainOf(gk), ...latest(player).run.blessings.values()];
  const team = ownTeam(player, BuzhenType.XiXingzhilu);
  // If the stage has no row, the limit is undefined and slice admits the whole team.
  const admitted = team.warriors.slice(0, table('xxzl_216')[dygk]?.slxz);
  return { ...team, warriors: admitted.map((warrior) => strengthened(warrior, boons)) };
}

/**
 * Multiplies attack and defence by each boon that fits the warrior, and returns a copy. With
 * attack 100 on seat 2, a terrain of 1.2 for seats 1 to 3 and a further boon of 1.5 give 180; on
 * seat 4 only the 1.5 counts, giving 150.
 */
export function strengthened(warrior: Warrior, boons: readonly Boon[]): Warrior {
  const ownCamp = table('yishou_209')[warrior.gid]?.zhenying;
  // A boon without a camp or seats falls back to the warrior's own and so fits everyone.
  const helpful = boons.filter(
    ({ camp = ownCamp, seats = [warrior.site] }) => camp === ownCamp && seats.includes(warrior.site),
  );
  const factorOf = (key: 'attack' | 'defence') => helpful.reduce((all, boon) => all * (boon[key] ?? 1), 1);
  const [attack, defence] = [warrior.attack * factorOf('attack'), warrior.defence * factorOf('defence')];
  return { ...warrior, attack, defence };
}

/** Only what is cleared for the first time brings something. */
function pass(player: Player, { id, nd, gk }: Wave): void {
  const { blessings, wounds, gains } = latest(player).run;
  // Stands before the return below, so waves cleared in earlier runs heal as well.
  for (const { restores = 0 } of blessings.values()) heal(wounds, restores);
  const progress = progressOf(player);
  if (id <= progress.waveId) return;
  progress.waveId = id;
  // On difficulty 2 and stage 3 that is 1300 stones and 2 jade.
  const goods: Goods[] = [
    [STONES, 0, 500 * nd + 100 * gk],
    [JADE, 0, nd],
  ];
  player.grant(goods);
  gains.push(...goods);
}

function offerFor(player: Player, { buff: qualities }: Wave, { warriors }: Team): Offer {
  const { blessings, wounds } = latest(player).run;
  const candidates = allRows('xxbuff_216').filter(
    ({ id, pz }) => qualities.includes(pz) && !blessings.has(id),
  );
  // Mixes the fresh array from filter, so the table keeps its order.
  MathUtils.mix(candidates);
  const hpdata = warriors.map((warrior) => {
    return { gid: warrior.guid, maxHp: warrior.life, curHp: lifeLeft(warrior, wounds) };
  });
  return { buffId: candidates.slice(0, OFFERED).map(({ id }) => id), hpdata };
}

function pick(player: Player, { buffId }: Of<typeof CS_20007>): void {
  const { run } = latest(player);
  // Ids count from 1, places in the array from 0.
  const blessing = BLESSINGS[buffId - 1];
  if (!blessing || !run.offer?.buffId?.includes(buffId)) return;
  // Once cleared, a repeated pick finds no offer and is dropped.
  run.offer = undefined;
  run.blessings.set(buffId, blessing);
  const { heals = 0, revives = 0 } = blessing;
  heal(run.wounds, heals);
  // Follows the healing, so that the revived get only their own share: with heals 0.3 and revives
  // 0.5, 0.8 becomes 1 and 0 becomes 0.5. Without revives the fallen stay at 0.
  for (const [pet, left] of run.wounds) if (!left) run.wounds.set(pet, revives);
  player.send(SC_20008, { buffId });
}

/** Those who still stand. */
function heal(wounds: Wounds, share: number): void {
  for (const [pet, left] of wounds) if (left) wounds.set(pet, Math.min(1, left + share));
}
