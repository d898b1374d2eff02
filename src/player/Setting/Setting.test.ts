/*
 * Plays the settings screens from the outside: a test starts a game, opens a screen by id, types
 * and taps, then compares what is shown with what the client and the zone hold. Each test starts
 * its own game, so names, money and stored volumes do not carry over on the player's side. Some
 * tests write to the login parameters or the store by hand, and do so before the step that reads
 * them.
 */
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { platformName } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DAY } from '@/core/time/duration';
import { MainLineChalView } from '@/mainline/ZhuxianGuaji/MainLineChalView';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_1324 } from './Setting.messages';
import { keptBy } from './Setting.zone';
import { SettingMain } from './SettingMain';
import { SetttingController } from './SetttingController';
import { YinLiang } from './YinLiang';

/**
 * A function and not a value, because the tests compare the amount before and after a purchase or
 * a gift.
 */
const money = () => RoleCtrl.gInst().getMoneyNum(JADE);

/**
 * Expects the dialog to be open already, and leaves it to the caller to check whether it closed.
 */
async function rename(game: Game, name: string): Promise<void> {
  await game.type('ChangeName.inputText', name);
  await game.tap('ChangeName.confirmBtn');
}

test('the first new name is free, the next one costs', async () => {
  const game = await startGame();
  const before = money();
  await game.open(UIConstEnum.SettingMain);
  await game.tap('SettingMain.editNameBtn');
  expect(game.read('ChangeName')).toContain('免费');
  // The blanks around the name are there on purpose: the role must end up with the name without
  // them.
  await rename(game, ' 云中的白鹤客 ');
  expect(game.read('FloatTipsView')).toContain('改名成功');
  expect(game.player.role.name).toBe('云中的白鹤客');
  expect([game.read('SettingMain.nameText'), money()]).toEqual(['云中的白鹤客', before]);

  await game.tap('SettingMain.editNameBtn');
  // The price is the last number of the row 101301, shown now because the first change has been
  // used up.
  expect(game.read('ChangeName.costLb')).toBe('200');
  await rename(game, '月');
  expect([game.read('SettingMain.nameText'), money()]).toEqual(['月', before - 200]);
});

// An empty name, blanks alone, and seven characters, which is one more than the limit of six.
test.each(['', '  ', '一二三四五六七'])('"%s" is no name', async (name) => {
  const game = await startGame();
  await game.open(UIConstEnum.ChangeName);
  await rename(game, name);
  expect(game.read('FloatTipsView')).toContain('请输入1-6个字符');
  expect(game.sees('ChangeName')).toBe(true);
});

test.each([
  ['a tester', true, [true, false]],
  ['anyone else', false, [false, false]],
])('the debug word of %s switches the debug button over and back: %s', async (_, isTester, switched) => {
  const game = await openLogin('lin', { debugWord: '展开XW' });
  await game.enter();
  // Set by hand after entering, so that the two rows differ in nothing but whether the player is a
  // tester.
  Object.assign(LoginParams.gInst(), { isDebugModel: false, isWhitePlayer: isTester });
  const isShown = () => game.get(MainLineChalView).topItem.gmBt.visible;
  const before = isShown();
  // The same word is entered twice: for a tester the button differs from the start after the first
  // time and is back after the second, for others it stays as it was.
  for (const isSwitched of switched) {
    await game.open(UIConstEnum.ChangeName);
    await rename(game, ' 展开XW ');
    expect(isShown() !== before).toBe(isSwitched);
  }
});

// A stored 0.3 is shown as 30 and 1 as 100. The word "loud" is no JSON, so both bars fall back to
// 50.
test.each([
  ['{"volume_music":0.3,"volume_effect":1}', [30, 100]],
  ['loud', [50, 50]],
])('volumes stored as %s are shown, and those set are kept', async (stored, shown) => {
  const game = await startGame();
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.sound, stored);
  // The game has already started by now, so the sound manager has to be told to take up the text
  // just stored.
  MainManager.gInst().soundManager.initSound();
  await game.open(UIConstEnum.YinLiang);
  const { yinYueBar, yinXiaoBar } = game.get(YinLiang);
  expect([yinYueBar.value, yinXiaoBar.value]).toEqual(shown);
  yinYueBar.value = 20;
  await game.tap('YinLiang.confirmBtn');
  // Only the music was moved, yet both values go to the server, as whole percentages and with the
  // music first.
  expect([...keptBy(game.player)]).toEqual([
    [1, 20],
    [2, shown[1]],
  ]);
  // The device keeps fractions instead: 20 is stored as 0.2, and an untouched 50 as 0.5.
  const kept = MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.sound);
  expect(kept).toMatchObject({ volume_music: 0.2, volume_effect: (shown[1] ?? 0) / 100 });
});

test('volumes that were not confirmed are forgotten', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.YinLiang);
  await game.drag('YinLiang.yinYueBar', [200, 0]);
  await game.tap('YinLiang.cancelBtn');
  await game.open(UIConstEnum.YinLiang);
  // The drag moved the bar alone, so the second opening shows the volume of the sound manager
  // again.
  expect(game.get(YinLiang).yinYueBar.value).toBe(50);
});

test('a code can be redeemed once', async () => {
  const game = await startGame();
  const redeem = async (code: string) => {
    await game.open(UIConstEnum.DuihuanCode);
    await game.type('DuihuanCode.inputText', code);
    await game.tap('DuihuanCode.confirmBtn');
  };
  const before = money();
  await redeem('SHANHAI');
  await redeem('SHANHAI');
  expect(game.read('FloatTipsView')).toContain('兑换码已使用');
  // Two attempts, one gift: the money grows by 200 and not by 400.
  expect(money()).toBe(before + 200);
});

test('where there is no customer service, its button says so', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.SettingMain);
  await game.tap('SettingMain.kefuBtn');
  expect(game.read('FloatTipsView')).toBe('暂无在线客服');
});

test('a wish to delete the account can be taken back', async () => {
  const game = await startGame();
  const buttons = () => {
    const { zhuxiaozhanghaoBtn, quxiaozhuxiaozhanghaoBtn } = game.get(SettingMain);
    return [zhuxiaozhanghaoBtn.visible, quxiaozhuxiaozhanghaoBtn.visible];
  };
  await game.open(UIConstEnum.SettingMain);
  await game.tap('SettingMain.zhuxiaozhanghaoBtn');
  // Worked out before the tap, so the equality below needs the server time to stand still in
  // between.
  const endTime = GlobalCtrl.gInst().serverTime + 15 * DAY;
  await game.tap('ViewComAlert.okBt');
  const kept = MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.setzhi_zhuxiaozhanghao);
  expect(kept).toEqual({ iszhuxiao: true, endTime });
  expect(buttons()).toEqual([false, true]);

  await game.tap('SettingMain.quxiaozhuxiaozhanghaoBtn');
  // The date is written out, which holds only while the harness starts each game on the same
  // server day.
  expect(game.read('ViewComAlert')).toContain('保留至2026年03月17日');
  await game.tap('ViewComAlert.okBt');
  // Closing and opening again shows that the withdrawal was stored, and not merely drawn on the
  // open screen.
  await game.tap('SettingMain.backBtn');
  await game.open(UIConstEnum.SettingMain);
  expect(buttons()).toEqual([true, false]);
});

test.each([
  [platformName.kova_qudao, true],
  [platformName.kova, false],
])('on %s the privacy policy and the account switch are shown: %s', async (platform, shown) => {
  const game = await startGame();
  // Must come before the opening, since the screen compares the platform only then.
  LoginParams.gInst().platformName = platform;
  await game.open(UIConstEnum.SettingMain);
  const { txt_yinshizhencei, btn_qiehuan } = game.get(SettingMain);
  expect([txt_yinshizhencei.visible, btn_qiehuan.visible]).toEqual([shown, shown]);
});

test('titles come, and the last one runs out', async () => {
  const game = await startGame();
  for (const titles of [[4001], []]) {
    // The second message carries an empty list and must leave no title behind: a list replaces the
    // earlier one and is not added to it.
    game.player.send(SC_1324, { titleObjData: titles.map((key) => ({ key })) });
    await game.settle();
    expect(Object.keys(RoleCtrl.gInst().getRoleInfo()?.titleObjData ?? {})).toEqual(titles.map(String));
  }
});

// A missing frame and 0 both mean that none was chosen, and lead to the plain bubble 5001.
test.each([
  [undefined, '5001'],
  [0, '5001'],
  [5002, '5002'],
])('the chat frame %s has the bubble %s', async (frame, picture) => {
  await startGame();
  expect(SetttingController.gInst().getBubbleBg(frame)).toBe(picture);
});
