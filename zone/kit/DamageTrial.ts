import { type Foe, formationOf } from '@/battle/BuZhen/BuZhen.zone';
import type { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import type { ChatChannel } from '@/core/enums/ChatChannel';
import type { Values } from '@/protocol/MessageType';
import type { RecordStruct } from '@/protocol/structs';
import { speak } from '@/social/Chat/Chat.zone';
import type { Team } from '../battle/Team';
import { type Goods, structsOf } from '../goods';
import type { Player } from '../Player';
import type { StateMaker } from '../states';

export interface TrialReport {
  readonly damage: number;
  readonly record: Values<RecordStruct>;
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
  /** What the result page reads, by the player's best battles so far. */
  readonly detailsOf: (damage: number, before: readonly TrialReport[], player: Player) => object;
  readonly rewards?: readonly Goods[];
}

const DAMAGE = 1;
/** So many of a player's battles are kept, the best ones. */
const KEPT = 10;
const TOUGHNESS = 10_000;
const MIDDLE_SEAT = 2;

/** Battles against a beast that nobody can beat: what counts is the damage. */
export class DamageTrial {
  readonly #achieved: (player: Player) => { damage: number; reports: readonly TrialReport[] };

  constructor(private readonly terms: Terms) {
    this.#achieved = terms.state(() => ({ damage: 0, reports: [] }));
  }

  /** Of all the player's battles in this trial. */
  damageOf(player: Player): number {
    return this.#achieved(player).damage;
  }

  /** The best first. */
  reportsOf(player: Player): readonly TrialReport[] {
    return this.#achieved(player).reports;
  }

  /** Fights, and shows it to the player. */
  fight(player: Player): void {
    const { system, mode, beastFor, detailsOf, rewards = [] } = this.terms;
    const { zone } = player;
    const achieved = this.#achieved(player);
    const battle = recordBattle(zone, ownTeam(player, mode), outliving(beastFor(player)), {
      system,
      isTrial: true,
      details: (_, fought) => detailsOf(damageIn(fought), achieved.reports, player),
      rewards: structsOf(rewards),
      consolation: structsOf(rewards),
    });
    const damage = damageIn(battle);
    const { pointData } = formationOf(player, mode).teamList[0] ?? {};
    const record = { reportId: battle.battleUid, playerInfo: player.card, time: zone.time, pointData };
    const reports = [...achieved.reports, { damage, record }];
    achieved.reports = reports.sort((a, b) => b.damage - a.damage).slice(0, KEPT);
    achieved.damage += damage;
    player.grant(rewards);
    player.send(SC_690, battle);
  }

  /** Shows one of the player's battles to others, and says whether there is such a one. */
  share(player: Player, reportId: number, channel: ChatChannel): boolean {
    const isKept = this.reportsOf(player).some(({ record }) => record.reportId === reportId);
    if (isKept) speak(player, channel, String(reportId), this.terms.notice);
    return isKept;
  }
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
function damageIn({ battleCountStruct = [] }: Values<SC_690>): number {
  const counts =
    battleCountStruct[0]?.generalCountStruct?.flatMap(({ countStruct = [] }) => countStruct) ?? [];
  return counts
    .filter(({ countType }) => countType === DAMAGE)
    .reduce((sum, { countValue = 0 }) => sum + countValue, 0);
}
