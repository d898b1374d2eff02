import type { Player } from '@zone/Player';
import { dailyState, playerState, zoneState } from '@zone/states';
import { numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { guildOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import { giveLooks } from '@/player/Setting/Setting.zone';
import type { Of } from '@/protocol/message';
import { CS_197 } from '@/protocol/role.messages';
import { isFriend } from '../Friend/Friend.zone';
import type { ChatShowStruct, ChatStruct, PlayerData } from './Chat.messages';
import { CS_451, CS_459, CS_463, CS_465, SC_452, SC_458, SC_460, SC_464, SC_466 } from './Chat.messages';
import { Constant } from './constants';

/** Rows of the table of status texts. */
enum ChatRefusal {
  TooLong = 45101,
  NoReceiver = 45102,
}

const SHARED_DUEL = 2011;
const REMEMBERED = 50;
const CLOUD_BUBBLE = 5002;
const LINES_FOR_BUBBLE = 100;

/** What was said last: in the channels of all, and in each guild. */
const spoken = zoneState(() => new Map<object | ChatChannel, ChatStruct[]>());

/** What a player and each of his partners have written to each other. */
const letters = playerState(() => new Map<Player, ChatShowStruct[]>());

/** How many letters each partner has written to a player while he was away. */
const missed = playerState(() => new Map<Player, number>());

/** Whose words a player doesn't want to hear. */
export const blockedBy = playerState(() => new Set<Player>());

/** How much a player has said to his guild. */
const toGuild = playerState(() => ({ lines: 0 }));

const reports = dailyState(() => ({ left: numberIn(Constant.ReportsADay) }));

export default (zone: Zone): void => {
  zone.on(CS_451, (player, { type, content }) => {
    if (!accepts(player, content)) return;
    speak(player, type, content);
    if (type === ChatChannel.Gang && guildOf(player)) toGuild(player).lines++;
  });
  zone.on(CS_459, (player, { type }) => {
    const place = placeOf(player, type);
    const lines = place === undefined ? [] : (spoken(zone).get(place) ?? []);
    const blocked = [...blockedBy(player)].map(({ id }) => id);
    const contents = lines.filter(({ playerdata }) => !blocked.includes(playerdata?.rid ?? 0));
    player.send(SC_460, { type, contents });
  });
  zone.on(CS_463, (player, { rid, content }) => {
    const partner = zone.find(rid);
    if (!partner || partner === player) player.send(SC_458, { result: ChatRefusal.NoReceiver });
    else if (accepts(player, content)) whisper(player, partner, content);
  });
  giveLooks(zone, [CLOUD_BUBBLE], (player) => toGuild(player).lines >= LINES_FOR_BUBBLE);
  zone.on(CS_465, report);
  zone.on(CS_197, (player, { battleId, type }) => speak(player, type, String(battleId), SHARED_DUEL));
  zone.onEnter(deliverMissed);
  zone.onDay((player) => player.send(SC_466, reports(player)));
};

/** A player says something to all who hear the channel and him, himself among them. */
export function speak(player: Player, type: ChatChannel, content: string, gid = 0): void {
  const { zone } = player;
  const place = placeOf(player, type);
  if (!place) return;
  const message = { type, content, gid, playerdata: writerOf(player) };
  const lines = spoken(zone).get(place) ?? [];
  spoken(zone).set(place, [...lines, message].slice(-REMEMBERED));
  const hearers = type === ChatChannel.Gang ? guildOf(player)?.members : zone.players;
  for (const hearer of hearers ?? []) if (!blockedBy(hearer).has(player)) hearer.send(SC_452, message);
}

export function whisper(player: Player, partner: Player, content: string): void {
  const chatMsg = { playerId: player.id, content, time: player.zone.time };
  for (const [one, other] of [
    [player, partner],
    [partner, player],
  ] as const) {
    if (one === partner && blockedBy(partner).has(player)) continue;
    letters(one).set(other, [...lettersOf(one, other), chatMsg].slice(-REMEMBERED));
    one.send(SC_464, { chatMsg });
    if (!one.connection) missed(one).set(other, (missed(one).get(other) ?? 0) + 1);
  }
}

/** What friends have written comes with their list. */
function deliverMissed(player: Player): void {
  const strangers = [...missed(player)].filter(([writer]) => !isFriend(player, writer));
  for (const [writer, count] of strangers)
    for (const chatMsg of lettersOf(player, writer).slice(-count)) player.send(SC_464, { chatMsg });
  missed(player).clear();
}

export function lettersOf(player: Player, partner: Player): readonly ChatShowStruct[] {
  return letters(player).get(partner) ?? [];
}

/** Of both only the player forgets them. */
export function forgetLetters(player: Player, partner: Player): void {
  letters(player).delete(partner);
}

/** Where the words of a channel are kept; undefined where the player can't speak. */
function placeOf(player: Player, type: ChatChannel): object | ChatChannel | undefined {
  if (type === ChatChannel.Gang) return guildOf(player);
  return type === ChatChannel.World || type === ChatChannel.Cross ? type : undefined;
}

function accepts(player: Player, content: string): boolean {
  const isShort = content.length <= numberIn(Constant.LongestText);
  if (!isShort) player.send(SC_458, { result: ChatRefusal.TooLong });
  return isShort && content !== '';
}

function report(player: Player, _: Of<typeof CS_465>): void {
  const today = reports(player);
  if (today.left) today.left--;
  player.send(SC_466, today);
}

function writerOf({ id: rid, zoneId, role }: Player): PlayerData {
  const { name, icon: headId, frame: headUi, level, titleId: titleid, militaryRank } = role;
  const looks = { headId, headUi, titleid, reincarnationLevel: role.chatFrame };
  return { rid, name, level, militaryRank, zoneId, gangId: role.unionId, ...looks };
}
