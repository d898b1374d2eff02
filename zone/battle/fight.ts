import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { Random } from '@/layer/Random';
import type { Values } from '@/protocol/MessageType';
import { table } from '../tables';
import { Battle, FIGURE, idOf } from './Battle';
import type { Team } from './Team';
import type { Unit } from './Unit';
import { keepWounds, type Wounds, woundedTeam } from './wounds';

export interface Terms {
  /** The system that fights. */
  readonly system: number;
  /** The kind of battle: its row in `zdlx_008`. */
  readonly type: number;
  /** The same battle goes the same way again. */
  readonly seed: number;
  /** Only the damage counts: the attackers win however it ends. */
  readonly isTrial?: boolean;
  /** With these the attackers begin, and the battle changes them: for modes whose wounds last. */
  readonly wounds?: Wounds;
}

const USUAL_LIMIT = 15;

/** Lets two teams fight, the attackers first, and gives the whole report. */
export function fight([attacker, defender]: readonly [Team, Team], terms: Terms): Values<SC_690> {
  const { wounds } = terms;
  const teams = [wounds ? woundedTeam(attacker, wounds) : attacker, defender];
  const chance = new Random();
  chance.seed(terms.seed);
  const battle = new Battle(teams, chance);
  const before = battle.units.map(unitToForm);
  battle.fight(table('zdlx_008')[terms.type]?.huihe ?? USUAL_LIMIT);
  if (wounds) keepWounds(battle.units, wounds);
  const hasWon = battle.hasWon || terms.isTrial === true;
  const wins = [hasWon, !hasWon];
  return {
    battleUid: terms.seed,
    sysid: terms.system,
    battleTypeIndex: terms.type,
    extJson: '{}',
    campData: teams.map((team, side) => {
      const units = before.filter((_, index) => battle.units[index]?.camp === side + 1);
      return campOf(team, side + 1, units);
    }),
    roundSkillStruct: battle.rounds,
    battleResultStruct: teams.map(({ playerId, playerName, icon, frame }, side) => {
      return { camp: side + 1, isWin: Number(wins[side]), playerId, playerName, icon, frame };
    }),
    battleCountStruct: teams.map((_, side) => ({
      camp: side + 1,
      generalCountStruct: battle.units.filter(({ camp }) => camp === side + 1).map(countsOf),
    })),
  };
}

/** The figure stands there for its artefacts. */
function campOf({ strength, artefacts = [], figure }: Team, camp: number, units: Form[]) {
  const hasFigure = figure && artefacts.length;
  const figures = hasFigure ? [{ puid: idOf(camp, FIGURE), site: FIGURE, battleType: figure }] : [];
  return { camp, campStrength: strength, formStrut: [...units, ...figures], magicWeaponStruct: artefacts };
}

type Form = ReturnType<typeof unitToForm>;

function unitToForm({ id, warrior, life: nowHp, shield: hudun }: Unit) {
  const { site, gid, level, star, skinId, skinStarLevel, life: hpMax } = warrior;
  return { puid: id, site, gid, level, star, skinId, skinStarLevel, hpMax, nowHp, hudun };
}

function countsOf({ id, warrior, counts }: Unit) {
  const values = [counts.damage, counts.taken, counts.healing];
  return {
    puid: id,
    gid: warrior.gid,
    countStruct: values.map((countValue, index) => ({ countType: index + 1, countValue })),
  };
}
