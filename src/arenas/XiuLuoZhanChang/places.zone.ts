import { chooseSome, contestantsOf, crossCard } from '@zone/arenas/contestants';
import { type Place, pageOf, placeOf, placesOf } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import type { Of } from '@/protocol/message';
import { CS_31741, CS_31747, SC_31742, SC_31744, SC_31748 } from './XiuLuoZhanChang.messages';

const PODIUM = 3;
const OFFERED = 5;
/** So many of them are better than a player who has a place. */
const BETTER = 3;

/** Who holds the places, the best first. Players come in with their first victory. */
const ladder = zoneState((zone) => ({ places: contestantsOf(zone) }));

export const standing = playerState(() => ({
  historyRank: 0,
  totalTime: 0,
  /** 1 while battles are skipped. */
  status: 0,
  /** The achievements that are claimed. */
  ids: [] as number[],
  offered: [] as Player[],
  /** How often opponents have been chosen. */
  turn: 0,
}));

export default (zone: Zone): void => {
  setFoe(zone, BuzhenType.xiuluozhanchang, (_, rank) => holderOf(zone, rank));
  zone.on(CS_31741, (player, { status }) => {
    if (status === 1) chooseOpponents(player);
    tellOpponents(player);
  });
  zone.on(CS_31747, tellPage);
};

/** Only those are left who are made up. */
export function clearPlaces(zone: Zone): void {
  ladder(zone).places = contestantsOf(zone);
}

export function holderOf(zone: Zone, rank: number): Player | undefined {
  return ladder(zone).places[rank - 1];
}

export function rankOf(player: Player): number {
  return ladder(player.zone).places.indexOf(player) + 1;
}

/** Players who have no place yet stand behind everybody. */
export function standOf(player: Player): number {
  return rankOf(player) || ladder(player.zone).places.length + 1;
}

export function behind(player: Player): Player[] {
  return ladder(player.zone).places.slice(standOf(player));
}

/** Gives the winner the place of somebody better, who gets his or the last one. */
export function swap(winner: Player, loser: Player): void {
  const { places } = ladder(winner.zone);
  const [from, to] = [standOf(winner) - 1, standOf(loser) - 1];
  if (from < to) return;
  places[to] = winner;
  places[from] = loser;
  const state = standing(winner);
  state.historyRank = Math.min(state.historyRank || to + 1, to + 1);
}

/** Everybody who has a place. */
export function placesIn(zone: Zone): Place[] {
  return placesOf(ladder(zone).places);
}

const structOf = (holder: Player) => ({ rank: rankOf(holder), playerData: crossCard(holder) });

export function podiumOf(zone: Zone) {
  return ladder(zone).places.slice(0, PODIUM).map(structOf);
}

/** Chooses new opponents, without the latest one: some who are better, and the others behind the player. */
export function chooseOpponents(player: Player, latest?: Player): void {
  const places = ladder(player.zone).places.filter((holder) => holder !== latest);
  const isPlaced = places.includes(player);
  const own = isPlaced ? places.indexOf(player) : places.length;
  const reach = Math.max(OFFERED, Math.ceil(own / 3));
  const state = standing(player);
  state.turn++;
  const better = places.slice(Math.max(0, own - reach), own);
  const first = chooseSome(better, isPlaced ? BETTER : OFFERED, state.turn);
  const others = places.slice(own + 1, own + 1 + reach);
  state.offered = [...first, ...chooseSome(others, OFFERED - first.length, state.turn)];
}

/** A new season takes their places from some. */
export function opponentsOf(player: Player) {
  const { offered } = standing(player);
  if (!offered.length || !offered.every(rankOf)) chooseOpponents(player);
  return standing(player)
    .offered.map(structOf)
    .sort((a, b) => a.rank - b.rank);
}

export function tellOpponents(player: Player): void {
  player.send(SC_31742, { enemys: opponentsOf(player) });
}

export function tellPlace(player: Player): void {
  player.send(SC_31744, { ...standing(player), myRank: rankOf(player) });
}

function tellPage(player: Player, { page }: Of<typeof CS_31747>): void {
  const places = placesIn(player.zone);
  const entryOf = ({ rank, player }: Place) => ({ rank, playerInfo: crossCard(player) });
  const own = placeOf(places, player);
  player.send(SC_31748, { page, ranks: pageOf(places, page).map(entryOf), myRank: own && entryOf(own) });
}
