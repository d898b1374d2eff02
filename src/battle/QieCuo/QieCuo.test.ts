/*
 * Runs a duel from the server's message to the shared chat entry, once for a win and once for a
 * loss. The result is sent to the player, the page is read, and then a channel is chosen, which
 * must add a chat entry, show the tip and close the result.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { ChatCtrl } from '@/social/Chat/ChatCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_690 } from '../Fight/Fight.messages';

/**
 * Sent as battleUid and later expected as text in the chat entry, which proves that the view
 * shares the battle it was opened with.
 */
const DUEL = 70_001;
const RIVAL = { playerId: 10_003, playerName: '剑无痕', icon: 2002, frame: 3002 };

// Each row pairs an outcome with its page and a different channel, so both share buttons are
// covered, one on each page.
test.each([
  ['won', 1, 'QieCuoBattleView', 'btn_world', ChatChannel.World],
  ['lost', 0, 'QieCuoFailView', 'btn_kuafu', ChatChannel.Cross],
])('a duel that is %s can be shared', async (_, isWin, page, button, type) => {
  const game = await startGame();
  const { id: playerId, role } = game.player;
  game.player.send(SC_690, {
    battleUid: DUEL,
    battleTypeIndex: 1,
    sysid: UIConstEnum.qiecuo,
    extJson: '{"level":88}',
    campData: [{ camp: 1 }, { camp: 2 }],
    battleResultStruct: [
      { camp: 1, isWin, playerId, playerName: role.name },
      { camp: 2, ...RIVAL },
    ],
  });
  await game.wait(3);
  // The level comes from extJson; RIVAL itself has none.
  expect(game.read(`${page}.headRight`)).toBe('88');
  expect([game.read(`${page}.nameLeftLb`), game.read(`${page}.nameRightLb`)]).toEqual([role.name, '剑无痕']);
  // The channel buttons are in a group that open() hides, so btn_next has to be tapped before one
  // of them.
  await game.tap(`${page}.btn_next`);
  await game.tap(`${page}.${button}`);
  expect(ChatCtrl.gInst().getChatList(type)?.at(-1)).toMatchObject({ gid: 2011, content: String(DUEL) });
  expect([game.read('FloatTipsView'), game.sees('MainLineChalRewardView')]).toEqual(['分享成功', false]);
  // Back to 0, because sharing also closes the result.
  expect(FightCtrl.gInst().getFightType()).toBe(0);
});
