/*
 * Keeps the six territories of a zone and the people who stand in them. Players come in through
 * moveIn and go through giveUp, while hold puts a new holder in by force. These three go through
 * leave first, which is what keeps a player to one post at a time. When a territory loses its
 * holder, lose alarms the people left in it and clear empties it; the new state is then told to
 * the whole zone.
 */
import { seasonOf } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Guild, guildOf, onLeave } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { LingdiType } from './LingdiType';
import { CS_21305, SC_21304, SC_21306, SC_21308 } from './ZongZuLinDi.messages';

export interface Territory {
  readonly id: number;
  readonly kind: LingdiType;
  /** None while its guard holds it. */
  holder: Player | null;
  /** How strong its defence still is, of a hundred. */
  health: number;
  /** By their places. */
  readonly helpers: Map<number, Player>;
}

enum Alert {
  None = 0,
  Taken,
  HelpOver,
}

export const FULL = 100;
/** Rows of the table of status texts. */
export enum TerritoryRefusal {
  SeasonOver = 21_301,
  NoAttack = 21_302,
  /** The territory has another holder than the player sees. */
  Changed = 21_303,
  Taken,
  Night,
}

const { gaoji, zhongji, zhuanshu } = LingdiType;

/**
 * The ids run from 1 to 6, which leaves 0 free to mean "no post" in SC_21306.
 */
export const territories = zoneState(() =>
  [gaoji, gaoji, zhongji, zhongji, zhuanshu, zhuanshu].map((kind, index): Territory => {
    return { id: index + 1, kind, holder: null, health: FULL, helpers: new Map() };
  }),
);

export default (zone: Zone): void => {
  zone.on(CS_21305, inGuild(moveIn));
  zone.on(NProtoNum.CS_21319, giveUp);
  onLeave(zone, giveUp);
  zone.on(NProtoNum.CS_21307, (player) => {
    // Answers with the stored alert set back to None, so the same loss is not reported again;
    // notifyParams keeps its last value.
    player.send(SC_21308, Object.assign(alertOf(player), { notifyType: Alert.None }));
  });
};

/**
 * Stored for each player, so that an alert can still be asked for after the message about it went
 * out.
 */
export const alertOf = playerState(() => ({ notifyType: Alert.None, notifyParams: 0 }));

/** Whether the guilds fight. */
export const isSeason = (zone: Zone) => seasonOf(zone, UIConstEnum.ZongZuLinDi_Main).stage === 0;

export function territoryAt(zone: Zone, id: number): Territory | undefined {
  return territories(zone).find((territory) => territory.id === id);
}

/** Where a player stands guard, or helps. */
export function postOf(player: Player): Territory | undefined {
  return territories(player.zone).find(
    ({ holder, helpers }) => holder === player || [...helpers.values()].includes(player),
  );
}

export function structOf({ id, kind, holder, health, helpers }: Territory) {
  return {
    id,
    type: kind,
    maxHp: FULL,
    curHp: health,
    clanId: holder?.role.unionId ?? 0,
    player: holder && { player: holder.card },
    helpList: [...helpers].map(([index, { card: player }]) => ({ index, player })),
  };
}

export function tellTerritory(zone: Zone, territory: Territory): void {
  zone.tellAll(SC_21304, { territoryList: [structOf(territory)] });
}

/** Whoever was there before has lost it. */
export function hold(player: Player, territory: Territory, health = FULL): void {
  // Leaving comes first: a player who has helped in this very territory is then no longer among
  // those whom lose alarms.
  leave(player);
  lose(territory);
  Object.assign(territory, { holder: player, health });
  tellTerritory(player.zone, territory);
}

/** Helps in a place that is free, or moves into a territory that nobody fights for. */
function moveIn(player: Player, _guild: Guild, { territoryId, index }: Of<typeof CS_21305>): void {
  const territory = territoryAt(player.zone, territoryId);
  if (!territory) return;
  if (!isSeason(player.zone)) {
    player.refuse(TerritoryRefusal.SeasonOver);
    return;
  }
  const { kind, holder, helpers } = territory;
  const isHelp = index >= 0;
  // A place to help needs an ally as holder and an index below the row's xz: with xz at 3, the
  // places 0 to 2 are open. A negative index asks for the territory itself, which is open to this
  // kind alone.
  const isOpen = isHelp
    ? areAllied(territory, player) && index < rowIn(table('zzld_217'), kind).xz
    : kind === zhuanshu;
  // The holder cannot help himself: leave would first empty the territory that he wants to help.
  const isTaken = holder === player || (isHelp ? helpers.has(index) : holder !== null);
  if (!isOpen || isTaken) {
    player.refuse(isOpen ? TerritoryRefusal.Taken : TerritoryRefusal.Changed);
    // The player's view may be out of date, so the refusal comes with the present state.
    tellTerritory(player.zone, territory);
    return;
  }
  leave(player);
  // helpers is still the right map after leave, because clear empties it in place and never
  // replaces it.
  if (isHelp) helpers.set(index, player);
  else territory.holder = player;
  tellTerritory(player.zone, territory);
  tellPost(player);
  report(player, TaskKind.HoldTerritory);
}

export function tellPost(player: Player): void {
  player.send(SC_21306, { territoryId: postOf(player)?.id ?? 0 });
}

function giveUp(player: Player): void {
  leave(player);
  tellPost(player);
}

/** With its holder a territory loses its helpers, too. */
export function leave(player: Player): void {
  const post = postOf(player);
  if (!post) return;
  if (post.holder === player) {
    // The holder is taken out before lose runs, so whoever goes by choice gets no alarm, but the
    // helpers do.
    post.holder = null;
    lose(post);
  } else for (const [place, helper] of post.helpers) if (helper === player) post.helpers.delete(place);
  tellTerritory(player.zone, post);
}

/** Its people hear of it. */
function lose(territory: Territory): void {
  const { holder, helpers, kind } = territory;
  // The alarms must go out before clear, which forgets whom to tell.
  if (holder) alarm(holder, Alert.Taken, kind);
  for (const helper of helpers.values()) alarm(helper, Alert.HelpOver, kind);
  clear(territory);
}

/**
 * Tells nobody. The end of a season calls it directly, so no alarms are sent then.
 */
export function clear(territory: Territory): void {
  territory.holder = null;
  territory.health = FULL;
  territory.helpers.clear();
}

function alarm(player: Player, notifyType: Alert, notifyParams: LingdiType): void {
  // The 0 is written out because postOf would still find the old post here: clear has not run yet.
  player.send(SC_21306, { territoryId: 0 });
  player.send(SC_21308, Object.assign(alertOf(player), { notifyType, notifyParams }));
}

/**
 * A territory held by its guard has no allies, so nobody can help there.
 */
export const areAllied = ({ holder }: Territory, player: Player) =>
  holder !== null && guildOf(holder) === guildOf(player);
