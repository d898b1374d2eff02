import { TestClient } from '@zone/TestClient';
import { CS_30027 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import type { Game } from './Game';

/** Another player comes, and joins the player's guild, which is founded if there is none. */
export async function joinGuild(game: Game, name: string): Promise<TestClient> {
  const guild = ZongZuBaseCtrl.gInst();
  if (!guild.myData) guild.CS_30021('青云门', 12);
  const client = TestClient.withRole(game.zone, name);
  await game.settle();
  client.ask(CS_30027, { id: guild.myData?.union.id });
  guild.CS_30029([client.player.id], 1);
  await game.settle();
  return client;
}
