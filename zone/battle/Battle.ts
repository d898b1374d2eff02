/*
 * Fights two camps against each other round by round and records each visible step as a frame. A
 * unit's turn picks a skill and its targets, strikes or helps them, then lays marks and lets the
 * fallen rise; the end of the round works off the marks. Frames gather in one list that goes to
 * `rounds` when the round is over, and the length of `rounds` in turn sets how hard blows are and
 * how weak help is. All luck comes from one source, so adding, dropping or moving a draw changes
 * the rest of a seeded battle.
 */
import { BUFFS, Mark } from '@/battle/Fight/buffs';
import type { SkillStruct, TargetStruct } from '@/battle/Fight/Fight.messages';
import { BuffChange, BuffState, reportType, useTime } from '@/battle/Fight/FightConst';
import { EAttrType } from '@/battle/Fight/NFightFloatConst';
import { Aim, ARTEFACT_PLAN, isKind, type SkillPlan } from '@/battle/Fight/skillPlans';
import type { Random } from '@/layer/Random';
import type { Values } from '@/protocol/MessageType';
import { edge } from './edge';
import type { Team } from './Team';
import { Unit } from './Unit';

type Frame = Values<SkillStruct>;
type Struck = Values<TargetStruct>;

/** What a great skill takes. */
const RAGE = 4;
/** Blows are worth more than the attack says, and more with each round, so that battles are short. */
const FURY = { first: 1.2, grows: 1.2 };
/** What helps companions fades with each round. */
const KINDNESS = 0.75;
/**
 * The share of a blow that gets through whatever the defence.
 */
const LEAST_DAMAGE = 0.05;
const CRITICAL = { chance: 0.15, factor: 1.6 };
const DODGE_CHANCE = 0.05;
const BURN = 0.06;
const FEAR = 0.7;
const MIGHT = 1.2;
const REVENGE = 0.3;
const RISEN = 0.3;
const LUCK_CHANCE = 0.3;
const [BURN_BUFF, MIGHT_BUFF] = [101, 601];
const FRONT_SEATS = 3;
const ARTEFACTS_EVERY = 3;
/** Every star of every artefact counts. */
const GAIN_OF_A_STAR = 0.02;
/** The seat of the artefacts' figure. */
export const FIGURE = 7;

/**
 * Camps count from 1, so seat 3 of the second camp is 203, and the artefacts' figure of the first
 * is 107.
 */
export function idOf(camp: number, site: number): number {
  return 100 * camp + site;
}

/** Fights a battle out, and writes down what can be seen of it. */
export class Battle {
  readonly units: readonly Unit[];
  readonly rounds: { readonly round: number; readonly skillStruct: Frame[] }[] = [];
  #frames: Frame[] = [];
  #marks = 0;

  constructor(
    private readonly teams: readonly Team[],
    private readonly chance: Random,
  ) {
    // This is also the order of acting: seat by seat, the first camp before the second, as in 101,
    // 201, 102, 202.
    this.units = teams
      .flatMap(({ warriors }, side) =>
        warriors.map((warrior) => new Unit(idOf(side + 1, warrior.site), side + 1, warrior)),
      )
      .sort((a, b) => a.warrior.site - b.warrior.site || a.camp - b.camp);
  }

  fight(limit: number): void {
    for (let round = 1; round <= limit && !this.#isOver; round++) {
      // A new list each time, since the last one now belongs to its entry in `rounds`.
      this.#frames = [];
      // True in rounds 2, 5, 8 and so on, before any unit acts.
      if (round % ARTEFACTS_EVERY === 2) for (const camp of [1, 2]) this.#useArtefacts(camp);
      for (const unit of this.units) if (!this.#isOver) this.#act(unit);
      this.#endRound();
      // Added last, so that during a round `rounds.length` counts only the finished ones: 0 in the
      // first.
      this.rounds.push({ round, skillStruct: this.#frames });
    }
  }

  /** Who attacks has to win in time. */
  get hasWon(): boolean {
    // Only the second camp counts here. If the rounds run out while any of it lives, the first
    // camp has not won.
    return !this.#living(2).length;
  }

  get #isOver(): boolean {
    return !this.#living(1).length || !this.#living(2).length;
  }

  get #fury(): number {
    // 1.2 in the first round, 1.44 in the second, 1.728 in the third.
    return FURY.first * FURY.grows ** this.rounds.length;
  }

  #living(camp: number): Unit[] {
    return this.units.filter((unit) => unit.camp === camp && unit.isAlive);
  }

  #act(unit: Unit): void {
    // Frost costs the whole turn, and with it the point of anger that a normal skill brings.
    if (!unit.isAlive || hasMark(unit, Mark.Frost)) return;
    // A bound unit keeps its rage and goes on gaining by normal skills, so it can use the great
    // one once it is free.
    const isGreat = unit.anger >= RAGE && !hasMark(unit, Mark.Bind);
    const plan = isGreat ? unit.great : unit.normal;
    const targets = this.#targetsOf(unit.camp, plan.aim, unit.warrior.site);
    const changeAnger = isGreat ? -RAGE : 1;
    unit.anger += changeAnger;
    // Help is worth 1, 0.75, then 0.5625 of its strength as the rounds go by, while blows grow by
    // the fury in `#strike`.
    const fading = isKind(plan.aim) ? KINDNESS ** this.rounds.length : 1;
    const strength = plan.power * attackOf(unit) * fading;
    this.#frames.push({
      reportType: reportType.skill,
      releaser: unit.id,
      skillId: plan.id,
      changeAnger,
      targetStruct: isKind(plan.aim)
        ? this.#help(unit, plan, targets, strength)
        : targets.map((target) => this.#strike(unit, target, strength, isGreat ? 0 : 1)),
    });
    if (plan.aim === Aim.Friends) this.#shieldAll(targets, strength);
    if (plan.mark) this.#mark(targets, plan.buff, plan.mark);
    // Comes too late for this blow, whose strength is already fixed. Of its 2 rounds one wears off
    // at the end of this round, so it still holds in the next.
    if (plan.sort === 'strength') this.#mark([unit], MIGHT_BUFF, [2, 1]);
    // Rising comes after the marks, which pass over the fallen, so whoever rises here escapes this
    // skill's mark. The acting unit is included because a blow struck back may have felled it.
    for (const fallen of [...targets, unit]) this.#rise(fallen);
  }

  #targetsOf(camp: number, aim: Aim, site: number): Unit[] {
    const friends = this.#living(camp);
    const enemies = this.#living(3 - camp);
    // Seats 1 to 3 are the front and 4 to 6 stand behind them: seats 2 and 5 both give 1.
    const row = (unit: Unit) => (unit.warrior.site - 1) % FRONT_SEATS;
    const isBack = (unit: Unit) => unit.warrior.site > FRONT_SEATS;
    // Rows differ by 2 at most, so the 9 puts anyone in front before anyone at the back. On a tie
    // the sort keeps the order of `units`: from seat 2, an enemy in seat 1 comes before one in
    // seat 3.
    const distance = (unit: Unit) =>
      Math.abs(row(unit) - ((site - 1) % FRONT_SEATS)) + Number(isBack(unit)) * 9;
    const nearest = enemies.toSorted((a, b) => distance(a) - distance(b)).slice(0, 1);
    const byHealth = (units: readonly Unit[]) => units.toSorted((a, b) => a.health - b.health);
    switch (aim) {
      case Aim.Nearest:
        return nearest;
      case Aim.Weakest:
        return byHealth(enemies).slice(0, 1);
      case Aim.Column:
        // Follows the row of the nearest enemy, not the attacker's own, so it finds someone as
        // long as an enemy lives.
        return enemies.filter((unit) => nearest.some((first) => row(first) === row(unit)));
      case Aim.BackRow: {
        const back = enemies.filter(isBack);
        return back.length ? back : enemies;
      }
      case Aim.Everybody:
        return enemies;
      case Aim.WeakFriends:
        return byHealth(friends).slice(0, 2);
      case Aim.Friends:
        return friends;
    }
  }

  /**
   * Without a unit, as for artefacts, nobody is credited with the damage and nobody is struck
   * back. A dodge ends it after one draw; a hit takes three, for dodging, for a critical blow and
   * for the spread.
   */
  #strike(unit: Unit | null, target: Unit, strength: number, anger = 0): Struck {
    const beAttack = target.id;
    // The target comes first here, because dodging is its own gift; in the other edges the
    // attacker does.
    if (this.chance.next() < DODGE_CHANCE + edge('dodge', target, unit))
      return { beAttack, leftHp: target.life, hudun: target.shield };
    const critical = this.chance.next() < CRITICAL.chance + edge('critical', unit, target);
    const might = 1 + edge('might', unit, target);
    const factor = critical ? might * (CRITICAL.factor + edge('criticalMight', unit, target)) : might;
    const blow = strength * this.#fury * factor * (0.9 + 0.2 * this.chance.next());
    // With a defence of 20 a blow of 1000 does 980; with 990 it does 50, not 10. The spread before
    // it multiplies by 0.9 plus a fifth of the draw.
    const damage = Math.max(blow * LEAST_DAMAGE, blow - target.warrior.defence);
    const lost = target.suffer(Math.max(1, Math.round(damage)));
    target.anger += anger;
    // Credits what was really lost, shield included, not what the blow was worth.
    if (unit) unit.counts.damage += lost.life + lost.shield;
    return {
      beAttack,
      damage: -lost.life,
      leftHp: target.life,
      changeHudun: -lost.shield,
      hudun: target.shield,
      changeAnger: anger,
      critical,
      dodge: 1,
      beiDongPart: unit && target.talent === 'revenge' ? [this.#strikeBack(unit, target)] : [],
    };
  }

  /**
   * Answers with 30% of the target's attack, 300 for 1000, changed by its marks but not by fury,
   * luck or the other's defence. Unlike a blow, it is credited for lost life only.
   */
  #strikeBack(unit: Unit, target: Unit) {
    const lost = unit.suffer(Math.round(attackOf(target) * REVENGE));
    target.counts.damage += lost.life;
    return {
      type: useTime.skill_use,
      targetId: unit.id,
      leftHp: unit.life,
      changeHp: -lost.life,
      leftHudun: unit.shield,
      changeHudun: -lost.shield,
    };
  }

  #help(unit: Unit, { aim }: SkillPlan, targets: readonly Unit[], strength: number): Struck[] {
    return targets.map((target) => {
      // Healing is positive where blows are negative. For Aim.Friends it stays 0, as `#shieldAll`
      // gives them their shields in a frame of its own.
      const damage = aim === Aim.WeakFriends ? target.heal(Math.round(strength)) : 0;
      unit.counts.healing += damage;
      return { beAttack: target.id, damage, leftHp: target.life, hudun: target.shield, dodge: 1 };
    });
  }

  #shieldAll(targets: readonly Unit[], strength: number): void {
    const value = Math.round(strength);
    const buffEffectInfo = targets.map((target) => {
      target.shield += value;
      return { type: BuffChange.Shield, value, value2: target.shield, value4: target.id };
    });
    this.#frames.push({ reportType: reportType.attr, buffEffectInfo });
  }

  /** Marks units with a buff. One that has it already keeps it for longer. */
  #mark(targets: readonly Unit[], buffId: number, [rounds, chance]: readonly [number, number]): void {
    const marked = targets.filter(({ isAlive }) => isAlive && this.chance.next() < chance);
    const buffChangeInfo = marked.flatMap(({ id, marks }) => {
      const known = marks.get(buffId);
      const uid = known?.uid ?? ++this.#marks;
      // Never shortens: a mark with 3 rounds left stays at 3 when one of 2 is laid on it. It keeps
      // its uid too, and is not announced again.
      marks.set(buffId, { uid, rounds: Math.max(rounds, known?.rounds ?? 0) });
      return known ? [] : [changeOf(id, buffId, uid, BuffState.Added)];
    });
    const word = BUFFS.find(({ id }) => id === buffId)?.word;
    const buffEffectInfo = buffChangeInfo.map(({ beReleaser }) => ({
      type: BuffChange.Word,
      value: word,
      value2: beReleaser,
    }));
    if (marked.length) this.#frames.push({ reportType: reportType.buff, buffChangeInfo, buffEffectInfo });
  }

  /** What lies on the units does its work and wears off. */
  #endRound(): void {
    for (const unit of this.units) {
      // Asked for each unit anew, since burning can end the battle halfway through the list.
      if (!unit.isAlive || this.#isOver) continue;
      if (hasMark(unit, Mark.Burn)) this.#burn(unit);
      if (hasMark(unit, Mark.Drain) && unit.anger) this.#changeAnger(unit, -1);
      if (unit.talent === 'luck' && this.chance.next() < LUCK_CHANCE) this.#changeAnger(unit, 1);
      this.#rise(unit);
    }
    const buffChangeInfo = this.units.flatMap(({ id, marks }) =>
      [...marks].flatMap(([buffId, mark]) => {
        // A mark of 1 round goes in the same round it came, so then it hinders only those who have
        // yet to act.
        if (--mark.rounds > 0) return [];
        marks.delete(buffId);
        return [changeOf(id, buffId, mark.uid, BuffState.Removed)];
      }),
    );
    if (buffChangeInfo.length) this.#frames.push({ reportType: reportType.buff, buffChangeInfo });
  }

  #burn(unit: Unit): void {
    // Reckoned from the warrior's life at the start, not from what is left: 3000 of 50,000. The
    // shield is added on top, so that it does not lessen this: with a shield of 500 the unit
    // suffers 3500.
    const { life } = unit.suffer(Math.round(unit.warrior.life * BURN) + unit.shield);
    const change = {
      type: BuffChange.Life,
      value: -life,
      value2: unit.life,
      value3: BURN_BUFF,
      value4: unit.id,
    };
    this.#frames.push({ reportType: reportType.attr, beReleaser: unit.id, buffEffectInfo: [change] });
  }

  #changeAnger(unit: Unit, by: number): void {
    unit.anger += by;
    this.#frames.push({
      reportType: reportType.anger,
      targetStruct: [{ beAttack: unit.id, changeAnger: by }],
    });
  }

  /** The gift of the phoenix. */
  #rise(unit: Unit): void {
    // Happens once in a battle, so it may be called after any harm, whether or not the unit fell.
    // Of 50,000 life it gives back 15,000, and the anger is lost.
    if (unit.isAlive || unit.talent !== 'heal' || unit.hasRisen) return;
    unit.hasRisen = true;
    unit.anger = 0;
    const damage = unit.heal(Math.round(unit.warrior.life * RISEN));
    this.#frames.push(
      {
        reportType: reportType.revive,
        targetStruct: [{ beAttack: unit.id, damage, leftHp: unit.life, dodge: 1 }],
      },
      {
        reportType: reportType.attr,
        buffEffectInfo: [{ type: BuffChange.Word, value: EAttrType.NiePan, value2: unit.id }],
      },
    );
  }

  #useArtefacts(camp: number): void {
    const { artefacts = [], warriors = [] } = this.teams[camp - 1] ?? {};
    // A team without warriors has nobody living, so this also keeps the average below from
    // dividing by zero.
    if (!artefacts.length || this.#isOver) return;
    // The average takes in the fallen and leaves out marks, so artefacts do not weaken as their
    // team does. Ten stars in all make the strike 1.2 times as strong.
    const attack = warriors.reduce((sum, one) => sum + one.attack, 0) / warriors.length;
    const stars = artefacts.reduce((sum, { starLevel }) => sum + starLevel, 0);
    const strength = attack * ARTEFACT_PLAN.power * (1 + GAIN_OF_A_STAR * stars);
    const targets = this.#targetsOf(camp, Aim.Everybody, FIGURE);
    this.#frames.push({
      reportType: reportType.skill,
      releaser: idOf(camp, FIGURE),
      skillId: ARTEFACT_PLAN.id,
      targetStruct: targets.map((target) => this.#strike(null, target, strength)),
    });
    for (const fallen of targets) this.#rise(fallen);
  }
}

function changeOf(unit: number, buffId: number, buffUid: number, buffEffectState: BuffState) {
  return { buffId, beReleaser: unit, buffEffectState, buffUid, buffFloorNum: 1 };
}

/**
 * Marks are kept by buff, not by effect, so different buffs with the same effect count alike.
 */
function hasMark({ marks }: Unit, effect: number): boolean {
  return [...marks.keys()].some((buffId) =>
    BUFFS.some(({ id, effect: own }) => id === buffId && own === effect),
  );
}

/**
 * Worked out anew at each use, so a mark counts from the moment it lies on the unit. Fear and
 * might together give 0.7 * 1.2 = 0.84 of the attack.
 */
function attackOf(unit: Unit): number {
  return (
    unit.warrior.attack * (hasMark(unit, Mark.Fear) ? FEAR : 1) * (hasMark(unit, Mark.Might) ? MIGHT : 1)
  );
}
