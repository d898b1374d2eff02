/*
 * Plays the victory window inside a running game: what it tells, where its buttons lead and when
 * it goes on by itself. Each test starts a fresh game. The helper win opens the window directly
 * with an empty record, while challengeNext sets out from the stage view, so that a battle is
 * really under way. Results are read from the screen and from the fight that FightCtrl holds.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { detailsOf } from '@/battle/Fight/detailsOf';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ItemVo } from '@/core/items/ItemVo';
import { MainLineGuajiVo, PrivilegeByType } from '@/core/mainline/MainLineGuajiVo';
import { fightType } from '@/core/server/fightType';
import { TeQuanCtrl } from '@/player/TeQuan/TeQuanCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ComChalRewardView } from './ComChalRewardView';
import { leadTo } from './ZhuxianGuaji.zone';

/** It goes on by itself after five seconds. */
const WAIT = 7;
/**
 * Enough for the rest of a battle and the countdown after it, so a next fight would have begun by
 * then.
 */
const LONG_BATTLE = 60;
/** Its second way leads to a shop. */
const FRAGMENT = 1010;
const BESIDE_THE_BEAST = { x: 60, y: 400 };

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * The number is the stage that counts as cleared. The player is led there before the window opens,
 * since the window takes the stage from the player's progress and not from the record.
 */
async function win(stage: number): Promise<void> {
  leadTo(game.player, stage);
  await game.settle();
  const sysid = UIConstEnum.MainLineChalSpecificReward;
  await game.open(sysid, { sysid, data: SC_690.create(), isWin: true });
}

/** Sets out from here, with the privilege to go on by itself. */
async function challengeNext(stage: number): Promise<void> {
  // Level 9 is none of the guided levels, so a victory leads on instead of calling the tutorial.
  game.player.setLevel(9);
  leadTo(game.player, stage);
  await game.settle();
  TeQuanCtrl.gInst().teQuanData.set(PrivilegeByType.MainQuestAFKTimesPrivilege, Infinity);
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('BuzhenView.btn_challenge');
}

/**
 * The stage of the fight held last, which can be read after the battle too. The cast needs a
 * battle to have begun.
 */
const fought = () => detailsOf<{ insId: number }>(FightCtrl.gInst().fightData as SC_690).insId;

test('a victory tells how the income grew', async () => {
  await win(1005);
  expect(game.read('ComChalRewardView.txt_copyName')).toBe('主线关卡 1-5');
  // Each pair is the old income and what the stage adds: 130 and +10 mean that stage 1005 yields
  // 140.
  expect(game.read('ComChalRewardView.list_shouyi')).toBe('130/m +10/m 16/m +2/m 1/m +1/m');
  await win(1004);
  expect(game.read('ComChalRewardView.list_shouyi')).toBe('120/m +10/m 14/m +2/m 1/m +0/m');
  // Nothing was earned before the first stage, so its whole income counts as gain.
  await win(1001);
  expect(game.read('ComChalRewardView.list_shouyi[0]')).toBe('0/m +100/m');
  expect(game.get(ComChalRewardView).c1.selectedPage).toBe('last');
});

test('it leads straight to the next stage', async () => {
  game.player.setLevel(9);
  await win(2005);
  await game.tap('ComChalRewardView.btn_next');
  const { fightData } = FightCtrl.gInst();
  expect(fightData && detailsOf<{ insId: number }>(fightData).insId).toBe(2006);
  const master = fightData?.battleResultStruct[1];
  expect([master?.playerName, Config.shezhi_210[master?.icon ?? 0]?.resource[1]]).toEqual([
    '赤炎妖君',
    master?.icon,
  ]);
});

test('a new level is celebrated when the player has left the last battle', async () => {
  game.player.setLevel(7);
  leadTo(game.player, 2001);
  await game.settle();
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  // The level rises while the first result is open. Going on to the next stage holds the
  // celebration back, and it appears once the second result is left with btn_sure.
  game.player.setLevel(9);
  await game.tap('ComChalRewardView.btn_next');
  await game.skipBattle();
  await game.tap('ComChalRewardView.btn_sure');
  expect(game.read('LevelUpView.txt_level')).toBe('9');
});

test('by itself it goes on when nothing lies over it', async () => {
  await challengeNext(2004);
  await game.skipBattle();
  // A second or two may have passed before the text is read, so 3 and 4 will do as well as 5.
  expect(game.read('ComChalRewardView.txt_time')).toMatch(/^[345]秒后自动进入下一关$/);
  // This window covers btn_next, so the countdown starts again whenever it ends. Seven seconds
  // outlast its five, and the fight is still the one for 2005.
  await game.open(UIConstEnum.YinLiang);
  await game.wait(WAIT);
  expect([game.sees('YinLiang'), fought()]).toEqual([true, 2005]);
  ViewMgr.close(UIConstEnum.YinLiang);
  await game.wait(WAIT);
  expect(fought()).toBe(2006);
});

test('nobody who has left the field is led to the next stage, or kept from other fights', async () => {
  await challengeNext(2004);
  await game.tap('MainBottomSkin.townBt');
  // The battle goes on without the player, and its result still comes up in the town, but with no
  // countdown text.
  while (!game.sees('ComChalRewardView')) await game.wait(1);
  expect(game.read('ComChalRewardView.txt_time')).toBe('');
  await game.wait(LONG_BATTLE);
  // By now the hidden countdown has ended and closed the window without asking for stage 2006.
  expect([fought(), fightType(), game.sees('CityMain')]).toEqual([2005, 0, true]);
});

// The first row comes back by closing the shop alone; the second goes on through the town and
// returns to the battle.
test.each([
  ['at once', []],
  ['from the city', ['townBt', 'battleBt']],
])('who follows a way out of a battle and comes back %s is led on', async (_, tabs) => {
  await challengeNext(2004);
  await game.open(UIConstEnum.itemTips, ItemVo.create(FRAGMENT));
  await game.tap('ItemTips.list.wayComp.list[1]');
  await game.tap('ShopMain.baseBg.btnCloseBase');
  for (const tab of tabs) await game.tap(`MainBottomSkin.${tab}`);
  await game.wait(LONG_BATTLE);
  // More than one battle may end within the 60 seconds, so the exact stage is left open.
  expect(fought()).toBeGreaterThan(2005);
});

test('at the end of a chapter it announces the next one', async () => {
  // Stage 1010 is the last of chapter 1, so the button offers a chapter and no fight is requested.
  await win(1010);
  expect(game.read('ComChalRewardView.btn_next')).toBe('下一章');
  await game.tap('ComChalRewardView.btn_next');
  expect(game.read('MainLineChapterPromptView')).toContain('第2章');
  expect(MainLineGuajiVo.gInst().isNottouchtheChapter).toEqual({ 1: false });
  await game.wait(1);
  await game.hurry(BESIDE_THE_BEAST, [0]);
  await game.settle();
  expect(game.sees('MainLineChapterPromptView')).toBe(false);
});
