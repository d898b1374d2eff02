import { activityState, beginOf, periodOf } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import type { Values } from '@/protocol/MessageType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { News } from './News';
import { type PengLaiBuilder, type PengLaiMsg, SC_31852, SC_31882, SC_31894 } from './PengLaiGe.messages';

interface Tower {
  /** The highest one that is finished. */
  floor: number;
  /** Who has finished the floors on show, the highest first. */
  topBuilders: Values<PengLaiBuilder>[];
  news: Values<PengLaiMsg>[];
  /** When a neighbour builds next. */
  nextBuild: number;
}

const { PengLaiGe_Ta } = UIConstEnum;
const BUILDS_A_FLOOR = 10;
const BUILDS_TO_GOLD = 50;
/** Of all parts of the event. */
export const TERM = { days: 7, from: 22 };
const FLOORS_ON_SHOW = 3;
const MOST_NEWS = 50;
const SECONDS_BETWEEN_NEIGHBOURS = 60;

export const builderOf = activityState(PengLaiGe_Ta)((player) => ({
  built: isNeighbour(player) ? Math.round(player.role.level ** 3 / 1400) : 0,
  /** After so many more of his builds a floor of his is golden. */
  toGold: BUILDS_TO_GOLD,
}));

/** The towers by the time of their founding. */
const towers = zoneState(() => new Map<number, Tower>());

/** Whether a player looks on or not, the neighbours build as well. */
export default (zone: Zone): void => {
  zone.onBeat(() => {
    if (!periodOf(zone, PengLaiGe_Ta) || zone.time < towerOf(zone).nextBuild) return;
    towerOf(zone).nextBuild = zone.time + SECONDS_BETWEEN_NEIGHBOURS;
    buildTower(Random.gInst().pick(neighboursIn(zone)), BUILDS_A_FLOOR);
  });
};

const neighboursIn = ({ players }: Zone) => players.filter(isNeighbour);

/** How often everybody has built. */
export function buildsIn({ players }: Zone): number {
  return players.reduce((sum, player) => sum + builderOf(player).built, 0);
}

const floorsIn = (zone: Zone) => Math.floor(buildsIn(zone) / BUILDS_A_FLOOR);

export function towerOf(zone: Zone): Tower {
  const begin = beginOf(zone, PengLaiGe_Ta);
  const tower = towers(zone).get(begin) ?? found(zone);
  towers(zone).set(begin, tower);
  return tower;
}

/** Neighbours have begun it. */
function found(zone: Zone): Tower {
  const builders = neighboursIn(zone).slice(0, FLOORS_ON_SHOW);
  const floor = floorsIn(zone);
  return {
    floor,
    topBuilders: builders.map(({ card }, index) => ({ playerBase: card, gold: Number(index === 1) })),
    news: builders.map(({ role }, index) => newsOf(News.Floor, role.name, floor - index)).reverse(),
    nextBuild: zone.time + SECONDS_BETWEEN_NEIGHBOURS,
  };
}

/** At most one floor at a time; `tell` answers the player before everybody hears of it. */
export function buildTower(player: Player, times: number, tell = () => {}): void {
  const { zone, role } = player;
  const tower = towerOf(zone);
  const builder = builderOf(player);
  builder.built += times;
  builder.toGold = Math.max(0, builder.toGold - times);
  const floor = floorsIn(zone);
  const isFinished = floor > tower.floor;
  const isGolden = isFinished && !builder.toGold;
  if (isFinished) {
    const top = { playerBase: player.card, gold: Number(isGolden) };
    Object.assign(tower, { floor, topBuilders: [top, ...tower.topBuilders].slice(0, FLOORS_ON_SHOW) });
  }
  if (isGolden) builder.toGold = BUILDS_TO_GOLD;
  tell();
  const kind = isGolden ? News.GoldenFloor : News.Floor;
  const msg = isFinished ? newsOf(kind, role.name, floor) : newsOf(News.Build, role.name, times);
  tower.news = [...tower.news, msg].slice(-MOST_NEWS);
  zone.tellAll(SC_31852, { msg });
  zone.tellAll(SC_31894, { serverFloor: buildsIn(zone) });
  if (isFinished) zone.tellAll(SC_31882, { curTower: floor, topBuilders: tower.topBuilders });
}

function newsOf(brocastId: News, name: string, count: number): Values<PengLaiMsg> {
  return { brocastId, params: [name, String(count)] };
}
