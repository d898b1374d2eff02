/*
 * Ranks the players of a zone and answers their questions, likes and claims. No ranking is stored:
 * `placesOn` works it out anew on each call from the figure function given to `rankBy`. On the way
 * it brings two records of the board up to date, who holds which place since when and who was
 * first at which goal. `firstsOn` and `claim` just read the latter, so they know as much as the
 * last ranking has noted.
 */
import { pageOf } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState, zoneState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { award } from '../Bag/Bag.zone';
import {
  CS_1451,
  CS_1453,
  CS_1455,
  type FirstAchieveStruct,
  type RankStruct,
  SC_1452,
  SC_1454,
  SC_1456,
} from './Rank.messages';
import type { rankType } from './RankConst';

/** What a player is ranked by. */
interface Figure {
  readonly value: number;
  /** The kind of the pet behind it. */
  readonly attach?: string;
}

/** Gives null for who has no place. */
type FigureOf = (player: Player) => Figure | null;

/**
 * Serves for places and for goals alike; in both cases `time` is when the player came to hold the
 * place.
 */
interface Holder {
  readonly player: Player;
  readonly time: number;
}

interface Board {
  readonly figureOf: FigureOf;
  /** Who holds the places, and since when. */
  holders: readonly Holder[];
  /** Who has reached its goals first, from the first goal on. */
  readonly firsts: Holder[];
}

const PAGE = 20;

const boards = zoneState(() => new Map<number, Board>());
/** How many players like a player, by his id. */
const likes = zoneState(() => new Map<number, number>());
/**
 * Ids of the players whom this player likes. No board is noted with them, so a like given on one
 * board counts on all.
 */
const liked = playerState(() => new Set<number>());
/** Goals whose reward the player has taken. */
const claimed = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  zone.onQuestion(CS_1451, tellPage);
  zone.on(CS_1453, like);
  zone.on(CS_1455, claim);
};

/** Fills a board; one that nobody fills is empty. */
export function rankBy(zone: Zone, type: rankType, figureOf: FigureOf): void {
  // A second call for the same type replaces the board, and its holders and firsts start from
  // nothing.
  boards(zone).set(type, { figureOf, holders: [], firsts: [] });
}

function tellPage(player: Player, { type, page }: Of<typeof CS_1451>): void {
  // Must come before `firstsOn` below, since the ranking is what adds new firsts.
  const places = placesOn(player.zone, type);
  player.send(SC_1452, {
    type,
    page,
    myrank: places.find(({ playerInfo }) => playerInfo.rid === player.id),
    rankList: pageOf(places, page, PAGE),
    firstList: firstsOn(player.zone, type),
    rewards: claimedOn(player, type),
    zhanList: [...liked(player)],
  });
}

/** Everybody on a board, the best first. */
export function placesOn(zone: Zone, type: number) {
  const board = boards(zone).get(type);
  if (!board) return [];
  const ranked = zone.players
    .flatMap((player) => {
      // Null becomes an empty list, which `flatMap` drops, so who has no figure gets no place.
      const figure = board.figureOf(player);
      return figure ? { player, ...figure } : [];
    })
    .sort((a, b) => b.value - a.value);
  // The first ranking counts places as held since the zone opened, or since now if the opening is
  // still ahead. Later changes count from the moment of the ranking that finds them.
  const isNew = !board.holders.length;
  const { time, calendar } = zone;
  const since = isNew ? Math.min(time, calendar.openTime) : time;
  // A time lasts as long as the same player stays at the same place. If the second overtakes the
  // first, both places start anew.
  board.holders = ranked.map(({ player }, index) => {
    const holder = board.holders[index];
    return holder?.player === player ? holder : { player, time: since };
  });
  const best = ranked[0];
  const goals = goalsOn(type);
  // The number of firsts is also the index of the next goal. With goals at 10, 20 and 30 and a
  // best value of 25, an empty list gets two entries in one go. Past the last goal, `Infinity`
  // ends the loop. Entries stay when somebody else takes the lead.
  while (best && best.value >= (goals[board.firsts.length]?.mubiao ?? Infinity)) {
    board.firsts.push({ player: best.player, time: board.holders[0]?.time ?? time });
  }
  return ranked.map(({ player, value, attach }, index) => ({
    rank: index + 1,
    value,
    attach,
    time: board.holders[index]?.time,
    zan: likes(zone).get(player.id),
    playerInfo: player.card,
  })) satisfies Values<RankStruct>[];
}

/**
 * Keeps the order of the table, where the rows of a board rise, so an index here fits the same
 * index in `firsts`.
 */
function goalsOn(type: number) {
  return allRows('p_103').filter(({ leixing }) => leixing === type);
}

function firstsOn(zone: Zone, type: number): Values<FirstAchieveStruct>[] {
  const goals = goalsOn(type);
  const firsts = boards(zone).get(type)?.firsts ?? [];
  return firsts.map(({ player, time }, index) => ({
    value: goals[index]?.mubiao,
    time,
    playerInfo: player.card,
  }));
}

function claimedOn(player: Player, type: number): number[] {
  return goalsOn(type).flatMap(({ key }) => (claimed(player).has(key) ? key : []));
}

/** Everybody can be liked once, for good. */
function like(player: Player, { type, rank }: Of<typeof CS_1453>): void {
  const { zone } = player;
  // Ranks count from 1. One beyond the board gives no id, and the like is dropped without an
  // answer, as is a second like for the same player.
  const id = placesOn(zone, type)[rank - 1]?.playerInfo.rid;
  if (id === undefined || liked(player).has(id)) return;
  liked(player).add(id);
  likes(zone).set(id, (likes(zone).get(id) ?? 0) + 1);
  // Ranks again after the like, so that `zan` in the answer includes it.
  player.send(SC_1454, { rankStruct: placesOn(zone, type)[rank - 1] });
}

function claim(player: Player, { type }: Of<typeof CS_1455>): void {
  // Goals are reached in their order, so as many from the start are open as there are firsts.
  // Everybody may claim them, not just who was first: with three firsts and one key taken, two
  // rewards are paid.
  const reached = goalsOn(type).slice(0, firstsOn(player.zone, type).length);
  const waiting = reached.filter(({ key }) => !claimed(player).has(key));
  if (!waiting.length) {
    player.refuse(Refusal.NothingReady);
    return;
  }
  for (const { key } of waiting) claimed(player).add(key);
  award(
    player,
    waiting.flatMap(({ reward }) => reward),
  );
  player.send(SC_1456, { type, rewards: claimedOn(player, type) });
}
