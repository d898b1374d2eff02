/*
 * Checks that rewards which a player has earned but not claimed aren't lost. `live` plays the same
 * weeks twice in separate worlds: an eager player claims once on the fourth day, a forgetful one
 * doesn't, and both send all claims at the end. `wealthOf` then has to give the same for both.
 * Requests go straight to the zone, without the game's screens, and a row of the table says on
 * which day of the zone the story begins and which claims it covers.
 */
import { buy } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { allRows, table } from '@zone/tables';
import { expect, test } from 'vitest';
import { countTreasure } from '@/activities/KaiFuQingDian/treasures.zone';
import { LUXURY, POINTS } from '@/activities/KunLun/kunlun';
import { buildTower } from '@/activities/PengLaiGe/building.zone';
import { standingOf } from '@/arenas/DianFengDuiJue/ladder.zone';
import { today as matchesOf } from '@/arenas/DianFengDuiJue/matches.zone';
import { TIER } from '@/arenas/DianFengDuiJue/tiers';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { FIRST_STAGE, waveAt } from '@/challenges/XiXingZhiLu/road';
import { travelTo } from '@/challenges/XiXingZhiLu/XiXingZhiLu.zone';
import { type Guild, guildOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import { activity } from '@/guild/core/ZongZuHuoYue/ZongZuHuoYue.zone';
import { Random } from '@/layer/Random';
import { climbTo } from '@/mainline/DemonTower/DemonTower.zone';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { CS_6603 } from '@/protocol/activity.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { TableName } from '@/tables/tableNames';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { startRichZone } from './collection';
import { bodyOf } from './harness/bodyOf';
import { wealthOf } from './harness/wealthOf';

/** A request, and the fields of each time that it is sent. */
type Claim = readonly [request: number, all: () => readonly (readonly number[])[]];

const { XianDingYuanShen, faxiang_game_task, treasure_task, hundun_task } = UIConstEnum;
/**
 * Months count from 0, so this is 2 March 2026, 02:00 UTC, or 10:00 at UTC+8: two hours after the
 * day of the game has turned.
 */
const MORNING = Date.UTC(2026, 2, 2, 2);
/**
 * In milliseconds, as `now` counts here, unlike the `DAY` in seconds that the game has.
 */
const DAY = 86_400_000;
const PRODUCT_FOR_648 = 6;
/** Everybody's first ones, who give something each day. */
const FRIENDS = [10_001, 10_002, 10_003];
/** After the first days the player comes seldom. */
const ABSENCES = [1, 1, 1, 1, 1, 1, 7, 14];

const idsOf = (name: TableName) => Object.keys(table(name)).map(Number);

/** Everything that has a row, whichever of the first two fields names it. */
const each = (request: number, name: TableName): Claim => [request, () => idsOf(name).map((id) => [id, id])];
/**
 * Without fields this still sends one message, an empty one, since the list holds one empty row.
 */
const all = (request: number, ...fields: number[]): Claim => [request, () => [fields]];
/**
 * Tasks of several systems share one request, whose first field says which system is meant and
 * whose second names the row.
 */
const tasks = (system: number, name: TableName): Claim => [
  NProtoNum.CS_30203,
  () => idsOf(name).map((id) => [system, id]),
];

const send = (player: Player, [request, fields]: Claim) => {
  // The rows are worked out here, at the time of sending, and not when the list of claims is
  // written down.
  for (const values of fields()) player.zone.serve(player, request, bodyOf(values));
};

/** A bit of everything that brings something to claim. */
function earn(player: Player): void {
  leadTo(player, 2001);
  climbTo(player, 60);
  travelTo(player, waveAt(FIRST_STAGE + 3, 7));
  player.setLevel(70);
  for (const kind of Object.values(TaskKind)) if (typeof kind === 'number') report(player, kind, 100);
  for (const product of [PRODUCT_FOR_648, LUXURY]) buy(player, product);
  player.grant([[POINTS, 0, 2000]]);
  buildTower(player, 20);
  countTreasure(player);
  countTreasure(player);
  // The cast relies on a guild: `live` has to send the request to join before it first calls
  // `earn`.
  activity(guildOf(player) as Guild).count = 1000;
  matchesOf(player).count = 20;
  standingOf(player).best = 3 * TIER;
  standing(player).score = 5000;
  // A pet for the event of its kind, a worship, and a round of the law forms' game.
  const [pet] = petsOf(player).values();
  send(player, all(NProtoNum.CS_22303, 1, pet?.gid ?? 0));
  send(player, all(NProtoNum.CS_30043, 1));
  send(player, all(NProtoNum.CS_10471));
  send(player, all(NProtoNum.CS_10477, 5000));
}

/** Some weeks in a world of its own: which claims bring nothing at once, and what the player has in the end. */
function live(day: number, claims: readonly Claim[], atOnce: readonly Claim[]) {
  // Both lives start from the same seed; otherwise luck could make their wealth differ.
  Random.gInst().seed(7);
  // The zone reads this variable through the closure, so raising it lets time pass.
  let now = MORNING;
  const zone = startRichZone(() => now);
  zone.calendar.openDays = day;
  const client = TestClient.withRole(zone, '林');
  const { player } = client;
  const come = () => {
    // Moving the clock does nothing by itself; the beats let the zone act on the new time.
    for (let beat = 0; beat < 2; beat++) client.beat();
  };
  come();
  for (const cfgId of idsOf('huodong_209')) client.ask(CS_6603, { cfgId });
  // Into whichever guild takes him.
  send(player, all(NProtoNum.CS_30027, 0));
  for (const _ of ['three', 'days', 'in a row']) {
    earn(player);
    now += DAY;
    come();
  }
  // A fourth round, with no day after it, so the claims below find something fresh.
  earn(player);
  come();
  // The filter also does the claiming: it sends each claim and keeps those that left the wealth as
  // it was. A claim over many rows passes if one of them brings something. For the forgetful
  // player the list is empty, so nothing is sent.
  const idle = atOnce.filter((claim) => {
    const before = JSON.stringify(wealthOf(player));
    send(player, claim);
    return JSON.stringify(wealthOf(player)) === before;
  });
  // 27 days in eight visits: six single days, then a week, then two. With the three days before,
  // the story lasts 30 days.
  for (const days of ABSENCES) {
    now += days * DAY;
    come();
    client.ask(NProtoNum.CS_309);
  }
  // Both players claim here, so what is still open counts for the forgetful one, too. A difference
  // remains if something lapsed without a substitute, or was given twice.
  for (const claim of claims) send(player, claim);
  // The enum turns the number back into its name, so a failing test tells which request was idle.
  return { idle: idle.map(([request]) => NProtoNum[request]), wealth: wealthOf(player) };
}

test.each<[what: string, day: number, claims: readonly Claim[]]>([
  [
    'what the first week brings',
    1,
    [
      ...[each(NProtoNum.CS_31521, 'kfqd_244'), each(NProtoNum.CS_31525, 'kfqdmb_244')],
      ...[each(NProtoNum.CS_22101, 'sjyl_241'), each(NProtoNum.CS_31401, 'jbhl_242')],
      ...[each(NProtoNum.CS_10141, 'B_115'), tasks(XianDingYuanShen, 'xdys_248')],
    ],
  ],
  [
    'what a day brings',
    1,
    [
      ...[each(NProtoNum.CS_21401, 'mrqd_114'), all(NProtoNum.CS_21401, -1)],
      ...[each(NProtoNum.CS_21403, 'mrqdjl_114'), all(NProtoNum.CS_20303, 0), all(NProtoNum.CS_20305)],
      each(NProtoNum.CS_21801, 'M_117'),
      ...[each(NProtoNum.CS_22401, 'mrsc_234'), each(NProtoNum.CS_21601, 'L_118')],
      ...[each(NProtoNum.CS_31201, 'yueka_233'), all(NProtoNum.CS_905), all(NProtoNum.CS_20011)],
      ...[all(NProtoNum.CS_10481), tasks(faxiang_game_task, 'slrw_618')],
      [NProtoNum.CS_831, () => FRIENDS.map((id) => [id, 1])],
    ],
  ],
  [
    'what guild and arenas bring',
    1,
    [
      ...[each(NProtoNum.CS_30151, 'zzhy_217'), each(NProtoNum.CS_30045, 'zzljjs_217')],
      [NProtoNum.CS_30153, () => allRows('zzhyjl_217').map(({ zhyz }) => [zhyz])],
      ...[each(NProtoNum.CS_21309, 'zzldrw_217'), each(NProtoNum.CS_20213, 'T_107')],
      ...[each(NProtoNum.CS_31765, 'dfdw_257'), all(NProtoNum.CS_31771)],
    ],
  ],
  [
    'what later events bring',
    50,
    [
      ...[each(NProtoNum.CS_31729, 'klzlrw_614'), all(NProtoNum.CS_31721, 2), all(NProtoNum.CS_31721, 1)],
      ...[each(NProtoNum.CS_23213, 'lytblc_617'), tasks(treasure_task, 'lytbmrrw_617')],
      ...[each(NProtoNum.CS_31859, 'plgrmb_263'), each(NProtoNum.CS_31879, 'plqfmb_263')],
      ...[tasks(hundun_task, 'hdzlrw_258'), each(NProtoNum.CS_22301, 'zxsx_245')],
      ...[each(NProtoNum.CS_21901, 'rhjl_225'), all(NProtoNum.CS_21901, 0)],
    ],
  ],
])('who never claims %s has as much in the end', (_, day, claims) => {
  const [eager, forgetful] = [claims, []].map((claimed) => live(day, claims, claimed));
  // A claim that brings nothing would make the comparison below say nothing about it, so each has
  // to prove itself first.
  expect(eager?.idle).toEqual([]);
  expect(forgetful?.wealth).toEqual(eager?.wealth);
});
