import { beginActivities } from '@zone/core/activities';
import { REALMS } from '@zone/lobby/realms';
import { TestClient } from '@zone/TestClient';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { LoginParams } from '@/core/start/LoginParams';
import { Guild } from '@/guild/core/ZongZuBase/Guilds.zone';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { ITEM } from '@/tables/GoodsList';
import { type Game, openLogin } from '../harness/Game';

const ACCOUNT = 'lin';
const PLENTY = 5000;
/** Those below are currencies, and vouchers, which would pay for what costs money. */
const FIRST_ITEM = 103;
const EMBLEM = 12;

/** The player leads a guild, takes part in every event, and can afford whatever a button asks for. */
export async function startRichly(): Promise<Game> {
  const game = await openLogin(ACCOUNT);
  await enterRichly(game);
  return game;
}

/** Begins anew, as `startRichly` does. */
export async function beginRichly(game: Game): Promise<void> {
  game.restartZone();
  await game.reload();
  await enterRichly(game);
}

async function enterRichly(game: Game): Promise<void> {
  enrich(game.zone);
  await game.enter();
  LoginParams.gInst().isShowGm = false;
}

/** Before he enters: he would see every step. */
function enrich(zone: Zone): void {
  zone.calendar.openDays = 12;
  beginActivities(zone, Infinity);
  const client = TestClient.outside(zone, '竹', ACCOUNT, REALMS.at(-1)?.zoneid);
  const { player } = client;
  player.setLevel(80);
  leadTo(player, 3010);
  const items = Object.keys(table('daoju_201')).map(Number);
  player.grant(items.filter((id) => id >= FIRST_ITEM).map((id) => [ITEM, id, PLENTY]));
  const guild = new Guild(player, '青云门', EMBLEM);
  for (const name of ['梅', '兰']) guild.admit(TestClient.outside(zone, name).player);
  // Events of later days take the place of the first ones.
  zone.beat(player);
  client.close();
}
