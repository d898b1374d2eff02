/*
 * Takes a connection from its first message to a seat in the zone. Logging in stores account and
 * realm on the connection and looks for a role; if there is none, the client may create one, and
 * entering then seats and welcomes it. Roles are kept by realm and account in the zone's state, so
 * they outlast a connection but not the zone. The later steps rely on what logging in has left on
 * the connection.
 */
import { EAST, HOUR } from '@/core/time/duration';
import { CS_101, CS_105, SC_102, SC_106 } from '@/protocol/login.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_250, SC_252 } from '@/protocol/server.messages';
import type { Connection } from './Connection';
import { lobby } from './lobby/lobby';
import { Kick, type Player } from './Player';
import { Refusal } from './Refusal';
import { zoneState } from './states';
import type { Zone } from './Zone';

type Step = (connection: Connection, body: Uint8Array) => void;

const LONGEST_NAME = 6;

/** What clients may ask before they have a role. */
export const loginSteps: ReadonlyMap<NProtoNum, Step> = new Map<NProtoNum, Step>([
  [NProtoNum.CS_101, logIn],
  [NProtoNum.CS_105, createRole],
  [NProtoNum.CS_103, enter],
  [NProtoNum.CS_107, comeBack],
  [NProtoNum.CS_251, beat],
]);

/** Roles by zone and account. */
const roles = zoneState(() => new Map<string, Player>());

export function roleOf(zone: Zone, account: string, zoneId: number): Player | undefined {
  return roles(zone).get(keyOf(account, zoneId));
}

/**
 * The number comes first, so a slash within an account can't make two keys alike: realm 1 with
 * 'a/b' gives '1/a/b'.
 */
function keyOf(account: string, zoneId: number): string {
  return `${zoneId}/${account}`;
}

function logIn(connection: Connection, body: Uint8Array): void {
  const { zone } = connection;
  const { openid, zoneid } = JSON.parse(CS_101.decode(body).loginData);
  if (lobby(zone).maintenance) {
    connection.refuse(Kick.Maintenance);
    return;
  }
  connection.account = String(openid);
  connection.zoneId = Number(zoneid);
  // Null here is what later allows createRole to go ahead; the reply tells the client which way to
  // take.
  connection.player = roleOf(zone, connection.account, connection.zoneId) ?? null;
  connection.send(SC_102, { rtn: connection.player ? 1 : 0 });
}

function createRole(connection: Connection, body: Uint8Array): void {
  const { zone, account, zoneId } = connection;
  // Ignored without a reply before login, or when the connection has a role already, so a repeated
  // request can't replace it.
  if (!account || connection.player) return;
  const { type, name } = CS_105.decode(body);
  const refusal = faultOf(name, zone);
  if (refusal) {
    connection.send(SC_250, { code: refusal });
    connection.send(SC_106, { rtn: 0 });
    return;
  }
  const player = zone.addPlayer(name, zoneId);
  // Type 1 keeps the model that the new player came with, type 2 takes the one after it.
  player.role.modelId += type - 1;
  // The same key that logIn looks up, so the account finds this role when it connects again.
  roles(zone).set(keyOf(account, zoneId), player);
  connection.player = player;
  const { time, openDays } = zone.calendar;
  connection.send(SC_106, { rtn: 1, heroId: player.id, currentTime: time, betweenOpen: openDays });
}

export function faultOf(name: string, zone: Zone): Refusal | null {
  if (!name.trim()) return Refusal.NameEmpty;
  // Spreading counts code points, so a rare character that takes two UTF-16 units counts as one.
  // Six pass, seven don't.
  if ([...name].length > LONGEST_NAME) return Refusal.NameTooLong;
  return zone.players.some(({ role }) => role.name === name) ? Refusal.NameTaken : null;
}

/** The client has just been loaded. */
function enter(connection: Connection): void {
  // Counted before the welcome, since states made by `loginState` begin anew when this number
  // changes. A mere comeBack leaves it alone and so keeps them.
  if (connection.player) connection.player.logins++;
  comeBack(connection);
}

/** After a restart the zone no longer knows those who do. */
function comeBack(connection: Connection): void {
  const { zone, player } = connection;
  if (!player) {
    connection.refuse(Kick.LineLost);
    return;
  }
  // Seated first, so that the welcome finds the new connection on the player.
  takeSeat(connection, player);
  zone.welcome(player);
}

/** One client plays a role at a time: the latest. */
function takeSeat(connection: Connection, player: Player): void {
  // The former client is sent away while the player still points to its connection. Entering twice
  // over the same one kicks nobody.
  if (player.connection && player.connection !== connection) player.kick(Kick.OtherDevice);
  player.connection = connection;
}

function beat(connection: Connection): void {
  const { zone, player } = connection;
  // Answered even without a role.
  connection.send(SC_252, { time: zone.time, gmt: EAST / HOUR });
  // Until it has entered, the client knows nothing of its role, and can make nothing of what the time brings.
  if (player?.connection === connection) zone.beat(player);
}
