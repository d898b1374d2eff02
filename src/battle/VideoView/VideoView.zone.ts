import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { FIELD, keeperOf } from '@/mainline/DemonTower/floors';
import type { Values } from '@/protocol/MessageType';
import { CS_30901, SC_30902 } from '@/protocol/server.messages';
import type { PositionStruct, RecordStruct } from '@/protocol/structs';
import { formationOf } from '../BuZhen/BuZhen.zone';
import { BuzhenType } from '../BuZhen/BuzhenType';
import { madeUpTeam } from '../BuZhen/madeUpTeam';
import type { SC_690 } from '../Fight/Fight.messages';
import { recordBattle, teamWith } from '../Fight/Fight.zone';

type Report = Values<SC_690>;

interface Clear {
  readonly record: RecordStruct;
  readonly rounds: number;
}

/** The best clears of a stage. */
interface Best {
  readonly fastest: Clear;
  readonly lowest: Clear;
}

const { TowerOfNine } = BuzhenType;
/** Two neighbours, by their places in the list, have climbed the tower up to this floor before everyone else. */
const VETERANS = [0, 7];
const CLIMBED = 100;
const LEVELS_AHEAD = 10;

const best = zoneState(() => new Map<string, Best>());

export default (zone: Zone): void => {
  zone.on(CS_30901, (player, { sysId, passId }) => {
    player.send(SC_30902, { sysId, passId, ...bestClears(zone, sysId, passId) });
  });
};

/** The fastest battle that has cleared a stage, and that of the weakest. */
export function bestClears(zone: Zone, sysId: number, stage: number) {
  const key = keyOf(sysId, stage);
  if (sysId === TowerOfNine && stage <= CLIMBED && !best(zone).has(key)) recallVeterans(zone, stage);
  const { fastest, lowest } = best(zone).get(key) ?? {};
  return { fastest: fastest?.record, lowest: lowest?.record };
}

/** Their battles are fought when somebody wants to see them. */
function recallVeterans(zone: Zone, floor: number): void {
  const { name, seed, level } = keeperOf(floor);
  const veterans = zone.players.filter(isNeighbour).filter((_, place) => VETERANS.includes(place));
  for (const [index, veteran] of veterans.entries()) {
    const pets = madeUpTeam(index, level + LEVELS_AHEAD);
    const guardians = { ...teamWith(veteran, madeUpTeam(seed, level)), playerName: name };
    const occasion = { system: TowerOfNine, type: FIELD };
    const report = recordBattle(zone, teamWith(veteran, pets), guardians, occasion);
    const time = zone.time - (index + 2) * DAY;
    keep(best(zone), keyOf(TowerOfNine, floor), clearOf(veteran, pets, report, time));
  }
}

/** Remembers a battle that has cleared a stage, if it was faster or fought with less power than all before. */
export function keepClear(player: Player, sysId: BuzhenType, stage: number, report: Report): void {
  const pets = formationOf(player, sysId).teamList[0]?.pointData ?? [];
  keep(best(player.zone), keyOf(sysId, stage), clearOf(player, pets, report, player.zone.time));
}

function keep(stages: Map<string, Best>, key: string, clear: Clear): void {
  const { fastest = clear, lowest = clear } = stages.get(key) ?? {};
  stages.set(key, {
    fastest: clear.rounds < fastest.rounds ? clear : fastest,
    lowest: powerIn(clear) < powerIn(lowest) ? clear : lowest,
  });
}

function powerIn({ record }: Clear): number {
  return record.playerInfo?.fight ?? 0;
}

function clearOf(player: Player, pointData: PositionStruct[], report: Report, time: number): Clear {
  const { battleUid: reportId = 0, roundSkillStruct = [] } = report;
  return { record: { reportId, playerInfo: player.card, time, pointData }, rounds: roundSkillStruct.length };
}

function keyOf(sysId: number, stage: number): string {
  return `${sysId} ${stage}`;
}
