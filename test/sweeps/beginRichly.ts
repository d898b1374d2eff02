import { beginActivities } from '@zone/core/activities';
import { LoginParams } from '@/core/start/LoginParams';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { Config } from '@/tables/Config';
import { type Game, startGame } from '../harness/Game';
import { joinGuild } from '../harness/joinGuild';

const ITEM = 1;
const PLENTY = 5000;
/** Those below are currencies, and vouchers, which would pay for what costs money. */
const FIRST_ITEM = 103;

/** Begins anew, as `startRichly` does. */
export async function beginRichly(game: Game): Promise<void> {
  game.restartZone();
  await game.reload();
  await game.enter();
  await enrich(game);
}

/** The player leads a guild, takes part in every event, and can afford whatever a button asks for. */
export async function startRichly(): Promise<Game> {
  const game = await startGame();
  await enrich(game);
  return game;
}

async function enrich(game: Game): Promise<void> {
  const { player, zone } = game;
  zone.calendar.openDays = 12;
  player.setLevel(80);
  leadTo(player, 3010);
  beginActivities(zone, Infinity);
  const items = Object.keys(Config.daoju_201).map(Number);
  player.grant(items.filter((id) => id >= FIRST_ITEM).map((id) => [ITEM, id, PLENTY]));
  for (const name of ['梅', '兰']) await joinGuild(game, name);
  await game.wait(2);
  await game.reload();
  await game.enter();
  LoginParams.gInst().isShowGm = false;
}
