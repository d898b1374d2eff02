import { type Game, startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { guildsOf, personOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import { CS_30027 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { CS_30085, SC_30080 } from '@/guild/core/ZongZuYuanZhu/ZongZuYuanZhu.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_463, SC_452, SC_464 } from './Chat.messages';
import { ChatCtrl } from './ChatCtrl';

const [, CROSS, WORLD, GUILD, PRIVATE] = [0, 1, 2, 3, 4];

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const { chat, chat_world, chat_gang, chat_private } = UIConstEnum;

async function say(text: string): Promise<void> {
  await game.type('ChatView.input', text);
  await game.tap('ChatView.btnSend');
}

test('two members of a guild talk in private, then one gets from the other what he needs', async () => {
  ZongZuBaseCtrl.gInst().CS_30021('青云门', 12);
  const plum = TestClient.withRole(game.zone, '梅');
  await game.settle();
  const { id = 0 } = game.zone.players.at(-1) ?? {};
  plum.ask(CS_30027, { id: ZongZuBaseCtrl.gInst().myData?.union.id });
  await game.settle();
  ZongZuBaseCtrl.gInst().CS_30029([id], 1);
  plum.ask(CS_463, { rid: game.player.id, content: '道友在吗' });
  await game.settle();

  await game.open(chat_private);
  expect(game.read('ChatView.lowerList')).toContain('道友在吗');
  await say('在，何事？');
  expect(plum.latest(SC_464)?.chatMsg).toMatchObject({ playerId: game.player.id, content: '在，何事？' });
  expect(game.read('ChatView.lowerList')).toMatch(/道友在吗.*在，何事？/s);

  await game.tap(`ChatView.tabList[${GUILD}]`);
  await game.tap('ChatView.helpComp.labHelp');
  await game.tap('ZongzuYuanZhuchooseView.luxuryList[1]');
  await game.tap('ZongzuYuanZhuchooseView.sendBtn');
  expect(game.read('FloatTipsView')).toContain('需要同时选择豪华和基础资源各一个！');
  await game.tap('ZongzuYuanZhuchooseView.basicList[0]');
  await game.tap('ZongzuYuanZhuchooseView.sendBtn');
  expect(plum.latest(SC_30080)?.assistData).toMatchObject({ memberId: game.player.id, count: 0 });
  for (const count of [1, 2, 3, 4, 5]) {
    plum.ask(CS_30085, { memberId: game.player.id });
    await game.settle();
    expect(game.read('ChatView.helpComp.bar')).toBe(`${count}/5`);
  }
  await game.tap('ChatView.helpComp.btn_yuanzulingqu');
  expect(game.read('ViewReward')).toContain('3');
  await game.tapBeside();
  expect(game.read('ChatView.helpComp')).toContain('已领取');
});
