import { fight, type Terms } from '@zone/battle/fight';
import type { Team, Warrior } from '@zone/battle/Team';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { shi_wan } from '@/core/enums/ComConst';
import { artefactsOf } from '@/growth/Fabao/Fabao.zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import type { Values } from '@/protocol/MessageType';
import { CS_193, CS_199 } from '@/protocol/role.messages';
import { CS_707 } from '@/protocol/server.messages';
import type { PositionStruct } from '@/protocol/structs';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { enemyOf, figureOf, formationOf } from '../BuZhen/BuZhen.zone';
import { BuzhenType } from '../BuZhen/BuzhenType';
import { madeUpTeam } from '../BuZhen/madeUpTeam';
import { usualAttributes, usualPower } from '../BuZhen/usualAttributes';
import { keepClear } from '../VideoView/VideoView.zone';
import { CS_691, SC_690 } from './Fight.messages';

type Report = Values<SC_690>;
type Seats = readonly Values<PositionStruct>[];

/** Of the side that is shown, which wins. */
const RECORDED_LEVEL = 160;
const BEATEN_LEVEL = 130;
const BATTLEFIELDS = 5;
const ARTEFACTS = [{ weaponId: 1, starLevel: 3 }];
const ATTRIBUTES = [LIFE, ATTACK, ARMOUR, WARD];

/** Every battle that was fought, to be seen again. */
const kept = zoneState(() => new Map<number, Report>());

export default (zone: Zone): void => {
  zone.on(CS_691, (player, { selfNum, enemyNum }) => {
    const seed = kept(zone).size;
    const { level } = player.role;
    const own = { ...flagOf(player), warriors: madeUpWarriors(seed, level).slice(0, selfNum) };
    const enemy = { ...flagOf(player), warriors: madeUpWarriors(seed + 1, level).slice(0, enemyNum) };
    startBattle(player, own, enemy, { system: UIConstEnum.MainLineChallenge });
  });
  zone.on(CS_193, (player, { hid }) => {
    const rival = zone.find(hid);
    if (!rival) return;
    const { qiecuo } = BuzhenType;
    const details = { level: rival.role.level };
    startBattle(player, ownTeam(player, qiecuo), ownTeam(rival, qiecuo), {
      system: UIConstEnum.qiecuo,
      details,
    });
  });
  zone.on(CS_199, (player, { battleId }) => replay(player, kept(zone).get(battleId)));
  zone.on(CS_707, (player, { sysid, recordUid }) => {
    replay(player, sysid === shi_wan ? recording(recordUid) : kept(zone).get(recordUid));
  });
};

function replay(player: Player, report: Report | undefined): void {
  if (report) player.send(SC_690, { ...report, record: 1 });
}

interface Occasion extends Partial<Terms> {
  readonly system: number;
  /** The stage that a victory clears: its best battles can be watched. */
  readonly stage?: number;
  /** What the system says of the battle, perhaps by how it has ended. */
  readonly details?: object | ((hasWon: boolean, fought: Report) => object);
  /** For a victory, and for a defeat. */
  readonly rewards?: Report['itemStruct'];
  readonly consolation?: Report['itemStruct'];
}

/** Fights a battle, shows it to the player and keeps it; says whether the player has won. */
export function startBattle(player: Player, own: Team, enemy: Team, occasion: Occasion): boolean {
  const report = recordBattle(player.zone, own, enemy, occasion);
  player.send(SC_690, report);
  if (!hasWon(report)) return false;
  if (occasion.stage !== undefined) keepClear(player, occasion.system, occasion.stage, report);
  return true;
}

/** Fights a battle that nobody looks at now. */
export function recordBattle(zone: Zone, own: Team, enemy: Team, occasion: Occasion): Report {
  const battles = kept(zone);
  const {
    system,
    type = battleTypeOf(system),
    seed = battles.size + 1,
    isTrial,
    wounds,
    details = {},
    rewards = [],
    consolation = [],
  } = occasion;
  const fought = fight([own, enemy], { system, type, seed, isTrial, wounds });
  const isWon = hasWon(fought);
  const said = typeof details === 'function' ? details(isWon, fought) : details;
  const report = {
    ...fought,
    extJson: JSON.stringify(said),
    itemStruct: isWon ? rewards : consolation,
  };
  battles.set(seed, report);
  return report;
}

/** Two players meet with the teams that they have seated for a mode, which bears the number of its system. */
export function recordMatch(
  one: Player,
  two: Player,
  mode: BuzhenType,
  occasion: Partial<Occasion> = {},
): Report {
  return recordBattle(one.zone, ownTeam(one, mode), ownTeam(two, mode), { system: mode, ...occasion });
}

/** Battles are fought where the formation screen shows them. */
function battleTypeOf(system: number): number {
  const scene = allRows('buzhen_215').find(({ xitong }) => xitong === system)?.zdcjid;
  return allRows('zdlx_008').find((row) => row.scene === scene)?.ID ?? 1;
}

/** Whether the attacker has won. */
export function hasWon({ battleResultStruct }: Report): boolean {
  return battleResultStruct?.[0]?.isWin === 1;
}

/** A player with other pets than his own. */
export function teamWith(player: Player, seats: Seats): Team {
  return { ...flagOf(player), warriors: warriorsIn(seats) };
}

/** The player's side as it is seated for a mode. */
export function ownTeam(player: Player, mode = BuzhenType.MainStory, team = 0): Team {
  const seats = formationOf(player, mode).teamList[team]?.pointData ?? [];
  const powers = seats.map(({ generalOnlyKey = 0 }) => petsOf(player).get(generalOnlyKey)?.strength ?? 0);
  const strength = powers.reduce((sum, power) => sum + power, 0) || player.role.totalStrendth;
  return { ...flagOf(player), strength, warriors: warriorsIn(seats, player) };
}

/** The enemy whom the formation screen of a mode announces. */
export function enemyTeam(player: Player, mode: BuzhenType, key: number): Team {
  const { teamList, magicWeaponStruct, playerModelId } = enemyOf(player, mode, key);
  const [{ npc, pointData } = { npc: { name: '', fight: 0 }, pointData: [] }] = teamList;
  // A beast that fights alone stands for itself.
  const portrait = playerModelId ?? pointData[0]?.general ?? 0;
  return {
    playerId: 0,
    playerName: npc.name,
    icon: table('shezhi_210')[portrait] ? portrait : 0,
    frame: 0,
    strength: npc.fight,
    warriors: warriorsIn(pointData),
    artefacts: magicWeaponStruct,
    figure: playerModelId,
  };
}

function flagOf(player: Player): Omit<Team, 'warriors'> {
  const { id, role } = player;
  return {
    playerId: id,
    playerName: role.name,
    icon: role.icon,
    frame: role.frame,
    strength: role.totalStrendth,
    artefacts: artefactsOf(player),
    figure: figureOf(player),
  };
}

/** The pets of an owner are as strong as he has raised them, all others as their level says. */
function warriorsIn(seats: Seats, owner?: Player): Warrior[] {
  return seats.map((seat) => {
    const { position: site = 0, general: gid = 0, generalOnlyKey = 0, feature } = seat;
    const { star = 1, level = 1, skin, skinStar } = feature ?? {};
    const raised = owner && petsOf(owner).get(generalOnlyKey)?.attrList;
    const attributes = new Map(raised?.map(({ attrKey, attrValue }) => [attrKey, attrValue]));
    const usual = new Map(usualAttributes(seat));
    const [life = 1, attack = 1, armour = 0, ward = 0] = ATTRIBUTES.map(
      (key) => attributes.get(key) ?? usual.get(key),
    );
    const looks = { skinId: skin, skinStarLevel: skinStar };
    const strength = { life, attack, defence: (armour + ward) / 2, specials: attributes };
    return { guid: generalOnlyKey, site, gid, level, star, ...looks, ...strength };
  });
}

const madeUpWarriors = (seed: number, level: number) => warriorsIn(madeUpTeam(seed, level));

/** Those that tables name are made when somebody asks for them. */
function recording(uid: number): Report {
  const side = (playerName: string, icon: number, frame: number, figure: number, seats: Seats): Team => {
    const warriors = warriorsIn(seats);
    const strength = usualPower(seats);
    return { playerId: 0, playerName, icon, frame, strength, warriors, artefacts: ARTEFACTS, figure };
  };
  const teams = [
    side('云中鹤', 2001, 3001, 1001, shownBy(uid, madeUpTeam(2 * uid, RECORDED_LEVEL))),
    side('墨尘', 2004, 3003, 3001, madeUpTeam(2 * uid + 3, BEATEN_LEVEL)),
  ] as const;
  return fight(teams, { system: shi_wan, type: 1 + (uid % BATTLEFIELDS), seed: uid });
}

/** A lineup has a recording, and a skin one that bears its number: the first pet wears it. */
function shownBy(uid: number, seats: readonly PositionStruct[]): Seats {
  const skin = table('yspf_209')[uid];
  if (skin) {
    const feature = { ...seats[0]?.feature, skin: uid, skinStar: 1 };
    return seats.map((seat, index) => (index ? seat : { ...seat, general: skin.dyys, feature }));
  }
  const lineup = allRows('tjzr_209').find(({ luxiang }) => luxiang === uid)?.array;
  return lineup?.flatMap((general, index) => (seats[index] ? { ...seats[index], general } : [])) ?? seats;
}
