import { Constant } from '@/activities/container/constants';
import { type Foe, formationOf } from '@/battle/BuZhen/BuZhen.zone';
import type { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { guildOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import type { Values } from '@/protocol/MessageType';
import type { RecordStruct } from '@/protocol/structs';
import { speak } from '@/social/Chat/Chat.zone';
import type { Team } from '../battle/Team';
import { madeUpDamage } from '../core/madeUpPets';
import { isNeighbour } from '../core/neighbours';
import { type Goods, structsOf } from '../goods';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';
import { dailyState, type StateMaker } from '../states';
import { numberIn } from '../tables';
import type { Zone } from '../Zone';
import { type RankedPlace, rank } from './ladder';

export interface TrialReport {
  readonly damage: number;
  readonly record: Values<RecordStruct>;
}

/** The player's best damage before a battle. */
interface Bests {
  readonly best: number;
  readonly bestToday: number;
}

interface Terms {
  readonly system: number;
  readonly mode: BuzhenType;
  /** The row of the table of notices that shared battles stand under. */
  readonly notice: number;
  /** What begins it anew, such as `activityState(id)`. */
  readonly state: StateMaker;
  /** It outlives everybody. */
  readonly beastFor: (player: Player) => Team;
  /** What the result page reads, if not how the damage compares. */
  readonly detailsOf?: (damage: number, before: Bests) => object;
  readonly rewards?: readonly Goods[];
}

const DAMAGE = 1;
/** So many of a player's battles are kept, the best ones. */
const KEPT = 10;
const TOUGHNESS = 10_000;
const MIDDLE_SEAT = 2;
const PLACES = 100;
/** A row of the table of status texts. */
const NO_FIGHT_LEFT = 23_884;

/** Battles against a beast that nobody can beat, some a day: what counts is the damage. */
export class DamageTrial {
  readonly #achieved: (player: Player) => { damage: number; reports: readonly TrialReport[] };
  readonly #today = dailyState(() => ({ fights: 0, best: 0 }));

  constructor(private readonly terms: Terms) {
    this.#achieved = terms.state(() => ({ damage: 0, reports: [] }));
  }

  /** Of all the player's battles in this trial. */
  damageOf(player: Player): number {
    return this.#achieved(player).damage;
  }

  /** Who has done most damage. Those who are made up have fought on one day. */
  ranksIn(zone: Zone): RankedPlace[] {
    const fights = numberIn(Constant.TrialFights);
    const damageOf = (player: Player) =>
      isNeighbour(player) ? fights * madeUpDamage(player) : this.damageOf(player);
    return rank(zone.players, damageOf).slice(0, PLACES);
  }

  /** The best first. */
  reportsOf(player: Player): readonly TrialReport[] {
    return this.#achieved(player).reports;
  }

  /** Fights, and shows it to the player, if he may still do so today; says whether he did. */
  fight(player: Player): boolean {
    const { system, mode, beastFor, detailsOf = compare, rewards = [] } = this.terms;
    const { zone } = player;
    const achieved = this.#achieved(player);
    const today = this.#today(player);
    if (today.fights >= numberIn(Constant.TrialFights)) {
      player.refuse(NO_FIGHT_LEFT);
      return false;
    }
    const before = { best: achieved.reports[0]?.damage ?? 0, bestToday: today.best };
    const battle = recordBattle(zone, ownTeam(player, mode), outliving(beastFor(player)), {
      system,
      isTrial: true,
      details: (_, fought) => detailsOf(damageIn(fought), before),
      rewards: structsOf(rewards),
      consolation: structsOf(rewards),
    });
    const damage = damageIn(battle);
    const { pointData } = formationOf(player, mode).teamList[0] ?? {};
    const record = { reportId: battle.battleUid, playerInfo: player.card, time: zone.time, pointData };
    const reports = [...achieved.reports, { damage, record }];
    achieved.reports = reports.sort((a, b) => b.damage - a.damage).slice(0, KEPT);
    achieved.damage += damage;
    today.best = Math.max(today.best, damage);
    today.fights++;
    player.grant(rewards);
    player.send(SC_690, battle);
    return true;
  }

  /** Shows one of the player's battles to others, if there is such a one, and says whether it did. */
  share(player: Player, reportId: number, channel: ChatChannel): boolean {
    if (channel === ChatChannel.Gang && !guildOf(player)) {
      player.refuse(Refusal.NoGuild);
      return false;
    }
    const isKept = this.reportsOf(player).some(({ record }) => record.reportId === reportId);
    if (isKept) speak(player, channel, String(reportId), this.terms.notice);
    return isKept;
  }
}

function compare(curDamage: number, { best, bestToday }: Bests): object {
  return { curDamage, dayMaxDamage: bestToday, maxDamage: best };
}

/** A beast alone on its side. It grows with the pets that are seated against it. */
export function loneBeast(player: Player, mode: BuzhenType, name: string, general: number): Foe {
  const seats = formationOf(player, mode).teamList[0]?.pointData ?? [];
  const level = Math.max(1, ...seats.map(({ feature }) => feature?.level ?? 1));
  const feature = { star: 1, level, skin: 0, skinStar: 0 };
  return {
    name,
    seed: general,
    level,
    beast: { position: MIDDLE_SEAT, general, generalOnlyKey: 0, feature },
  };
}

function outliving(beast: Team): Team {
  return { ...beast, warriors: beast.warriors.map((one) => ({ ...one, life: one.life * TOUGHNESS })) };
}

/** What the attackers have done. */
export function damageIn({ battleCountStruct = [] }: Values<SC_690>): number {
  const counts =
    battleCountStruct[0]?.generalCountStruct?.flatMap(({ countStruct = [] }) => countStruct) ?? [];
  return counts
    .filter(({ countType }) => countType === DAMAGE)
    .reduce((sum, { countValue = 0 }) => sum + countValue, 0);
}
