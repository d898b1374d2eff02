/*
 * Runs the weekly contest of the guilds for land. A change of season calls begin or finish, and
 * between them the zone's beat hands the clock to passTo, which catches up in turns of ten
 * minutes: earn credits the people at their posts, and every twelfth turn raid lets a guild of
 * neighbours move. They share the state in contests, whose time marks how far the count has come.
 * finish has to count up to the end of the fighting before it saves the standings, pays and
 * clears, because the prizes are read from the same maps.
 */
import { keepSeasons, type Season, seasonOf } from '@zone/arenas/Season';
import { isNeighbour } from '@zone/core/neighbours';
import { payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { restartTasks } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Guild, guildOf, guildsOf, onLeave } from '../../core/ZongZuBase/Guilds.zone';
import { attack } from './battles.zone';
import { Constant } from './constants';
import { isFightTime } from './isFightTime';
import { LingdiType } from './LingdiType';
import { areAllied, clear, FULL, hold, isSeason, postOf, structOf, territories } from './territories.zone';
import { SC_21304, SC_21315, SC_21318, SC_21320, type Standings } from './ZongZuLinDi.messages';
import { tellSeason } from './ZongZuLinDi.zone';

const SYSTEM = UIConstEnum.ZongZuLinDi_Main;
/** From Monday, 10:00, to Friday, 22:00; then the guilds rest. */
const STAGES = [108 * HOUR, 60 * HOUR];
/** Points come every ten minutes, and other guilds every two hours. */
const TURN = 600;
const TURNS_TO_RAID = 12;
const HEALING = 10;
/** The first season has been running for so long when the zone opens. */
const HEAD_START = 30 * TURN;
/**
 * How many guilds the standings show, and also the id of the prize row that serves this rank and
 * the ones below it.
 */
const GUILDS = 4;

/**
 * finish empties points and guilds, while last keeps its result for later requests. turns runs on
 * from season to season, so the order of the raids does not start anew.
 */
const contests = zoneState((zone) => ({
  /** Until when everything has been counted. */
  time: zone.time - HEAD_START,
  turns: 0,
  points: new Map<Player, number>(),
  guilds: new Map<Guild, number>(),
  last: {} as Values<Standings>,
}));

export default (zone: Zone): void => {
  keepSeasons(zone, SYSTEM, STAGES, tellSeason, (season) => {
    if (season.stage) finish(zone, season);
    else begin(zone, season);
  });
  zone.onBeat(() => {
    // Nothing is counted while the guilds rest; begin later moves time past that gap.
    if (isSeason(zone)) passTo(zone, zone.time);
  });
  onLeave(zone, (_, guild) => {
    // An empty guild would otherwise keep its rank in the standings.
    if (!guild.members.length) contests(zone).guilds.delete(guild);
  });
  zone.on(NProtoNum.CS_21317, (player) => player.send(SC_21318, contests(zone).last));
};

/** When the latest season begins, and its last second. */
export function timesOf(zone: Zone) {
  const season = seasonOf(zone, SYSTEM);
  return { openTime: season.begin, endTime: season.endOf(0) - 1 };
}

export const pointsOf = (player: Player) => contests(player.zone).points.get(player) ?? 0;

export function standingsOf(zone: Zone): Values<Standings> {
  const { guilds, points } = contests(zone);
  const coinList = best(guilds)
    .slice(0, GUILDS)
    .map(([{ name, members }, coin], index) => {
      return { rank: index + 1, coin, name, zoneId: members[0]?.zoneId ?? 0 };
    });
  const [first] = best(points);
  const hasMvp = first && first[1] >= numberIn(Constant.MvpPoints);
  return hasMvp ? { coinList, mvp: first[0].card, mvpCoin: first[1] } : { coinList };
}

/**
 * Highest first, in a new array, so the map keeps its order. The sort is stable: on a tie, whoever
 * entered the map earlier stays ahead.
 */
const best = <T>(points: ReadonlyMap<T, number>) => [...points].sort(([, a], [, b]) => b - a);

function begin(zone: Zone, season: Season): void {
  contests(zone).time = season.begin;
  restartTasks(zone, SYSTEM);
}

/** Prizes go out by mail, and the land is free again. */
function finish(zone: Zone, season: Season): void {
  // Turns since the last beat still count, but only up to the end of the fighting, however late
  // this runs.
  passTo(zone, season.endOf(0));
  const { guilds, points } = contests(zone);
  contests(zone).last = standingsOf(zone);
  const places = best(guilds).flatMap(([{ members }], index) =>
    members.map((player) => ({ rank: index + 1, player })),
  );
  // Row 4 reaches from 4 to Infinity, so the members of a guild in seventh place still fall within
  // its range.
  const prizes = allRows('zzldjl_217').map(({ id, reward }) => {
    return { places: [id, id === GUILDS ? Infinity : id] as const, reward };
  });
  payPlaces(places, prizes, { title: '领地赛季奖励', ladder: '领地赛季宗族排名' });
  const [first] = best(points);
  if (contests(zone).last.mvp && first)
    payPlaces([{ rank: 1, player: first[0] }], [{ places: [1, 1], reward: goodsIn(Constant.MvpReward) }], {
      title: '领地赛季MVP奖励',
      ladder: '领地赛季个人积分榜',
    });
  for (const territory of territories(zone)) clear(territory);
  guilds.clear();
  points.clear();
}

/** Counts the points of all the time that has passed, and lets other guilds attack meanwhile. */
function passTo(zone: Zone, time: number): void {
  const contest = contests(zone);
  const before = contest.turns;
  // Time that does not fill a turn is left for the next call: 1500 seconds give two turns, and 300
  // seconds remain.
  for (; contest.time + TURN <= time; contest.time += TURN) {
    earn(zone);
    // The test reads turns before it grows, the raid's number is taken afterwards: turns of 0, 12
    // and 24 give the raids 0, 1 and 2.
    if (contest.turns++ % TURNS_TO_RAID === 0) raid(zone, Math.floor(contest.turns / TURNS_TO_RAID));
  }
  if (contest.turns === before) return;
  zone.tellAll(SC_21304, { territoryList: territories(zone).map(structOf) });
  zone.tellAll(SC_21315, standingsOf(zone));
  for (const player of zone.players)
    player.send(SC_21320, { coin: pointsOf(player), territoryId: postOf(player)?.id ?? 0 });
}

function earn(zone: Zone): void {
  const { guilds, points } = contests(zone);
  const give = (player: Player, coin: number) => {
    const guild = guildOf(player);
    points.set(player, (points.get(player) ?? 0) + coin);
    if (guild) guilds.set(guild, (guilds.get(guild) ?? 0) + coin);
  };
  for (const territory of territories(zone)) {
    const { kind, holder, helpers } = territory;
    const { zsjf, xzjf } = rowIn(table('zzld_217'), kind);
    if (holder) give(holder, zsjf);
    for (const helper of helpers.values()) give(helper, xzjf);
    territory.health = Math.min(FULL, territory.health + HEALING);
  }
}

/** Guilds take turns, and so does the land. Guards give way to them, players fight, and sleep in peace. */
function raid(zone: Zone, number: number): void {
  const rivals = guildsOf(zone).filter(({ members }) => members.every(isNeighbour));
  const targets = territories(zone).filter(({ kind }) => kind !== LingdiType.zhuanshu);
  const target = targets[number % targets.length];
  // The quotient shifts the pairs by one after each round of targets; without it, four rivals
  // would meet the same land again and again. With four of each, raid 1 sends guild 1 to target 1,
  // and raid 5 sends guild 2 there. Without rivals the index is NaN, guild is undefined, and the
  // raid ends below.
  const guild = rivals[(number + Math.floor(number / targets.length)) % rivals.length];
  const raider = guild?.members.find((member) => !postOf(member));
  if (!target || !raider || areAllied(target, raider)) return;
  // The hour of the counted turn decides, not the present one, so turns that are caught up later
  // are judged by their own time.
  if (!target.holder || isNeighbour(target.holder)) hold(raider, target);
  else if (isFightTime(contests(zone).time)) attack(raider, target);
}
