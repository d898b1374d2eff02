/*
 * Plays the pet screen through a started game: the tests open it for an owned pet, tap controls by
 * their path, and read texts and pets afterwards. Some cases hold answers back or cut the line, so
 * that what the client shows and what the server has done drift apart for a while. The waits let
 * delayed answers or a new connection arrive before the next check. Pets and goods are changed
 * along the way, which is why the game starts afresh before each test.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { FEATHER } from './growth';
import { kindCalled } from './kinds';
import { ChildYiShouLevel } from './level/ChildYiShouLevel';
import { SC_500 } from './YiShou.messages';
import { removePets } from './YiShou.zone';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouView } from './YiShouView';

/** The best pet, which is locked and seated; one that can evolve; two of a kind, the older one stronger. */
const [PHOENIX, TORTOISE, KUN, COPY, YOUNG] = [10_001, 10_003, 10_008, 10_011, 10_019];
/** Of the same camp, with three stars. */
const SMALL = 10_014;
const CHAOS_PET = 10_005;
/**
 * Long enough for a cut line to be back, with the messages that follow it.
 */
const RECONNECTED = 12;

const UP = 'ChildYiShouLevel.upBt';
/**
 * Path of a cost cell on the star page, counted from 0.
 */
const slot = (index: number) => `StarCosts.costList[${index}]`;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const view = () => game.get(YiShouView);
/**
 * The notice dots in a fixed order, level first and star second; the tests compare them by
 * position.
 */
const dots = () => [view().tabList.levelTab.checkNotice, view().tabList.starTab.checkNotice];

/**
 * Camp 0 leafs through all pets; another number limits the arrows to that camp.
 */
async function show(id: number, camp = 0): Promise<void> {
  await game.open(UIConstEnum.yishou_level, { vo: ownPet(id), camp });
}

test('a pet goes from its first level over a step to a new star by taps alone', async () => {
  await show(YOUNG);
  expect([game.read(UP), ...dots()]).toEqual(['升5级', true, true]);
  // Five levels a tap lead from 1 over 6 and 11 up to 40, where the button offers the step instead
  // of levels.
  while (ownPet(YOUNG).lev < 40) await game.tap(UP);
  expect([game.read('ChildYiShouLevel.levelLb'), game.read(UP)]).toEqual(['40级', '升 阶']);
  await game.tap(UP);
  await game.tap('YiShouUpJieView.upBt');
  await game.wait(1);
  expect(game.read('YiShouUpJieSucc')).toMatch(/^异兽阶数：0 1 生命 0 2016 攻击 0 336/);
  await game.tapBeside();
  await game.tap('YiShouView.tabList.starTab');
  // The first cost is already filled, while the second waits for the player's choice; raising the
  // star before that only brings up a tip.
  expect([game.read(slot(0)), game.read(slot(1))]).toEqual(['1/1', '0/1']);
  await game.tap('StarCosts.upstarBt');
  expect(game.read('FloatTipsView')).toContain('未放入正确的升星消耗');
  await game.tap(slot(1));
  await game.tap('YiShouUpStarSelect.list[0]');
  await game.tap('YiShouUpStarSelect.okBt');
  // The ids are taken before the star is paid for, since the pets given away can't be found in the
  // client's data afterwards.
  const before = new Set(YiShouCtrl.gInst().yiShouData.keys());
  await game.tap('StarCosts.upstarBt');
  await game.wait(1);
  expect([ownPet(YOUNG).star, game.read('YiShouUpStarSucc')]).toEqual([5, expect.stringContaining('新天赋')]);
  const gone = [...before].filter((id) => !YiShouCtrl.gInst().getVo(id));
  // The ids keep the order of the data's keys, so the copy comes before the small pet. Both costs
  // took a whole pet.
  expect(gone).toEqual([COPY, SMALL]);
});

test.each([
  ['a step', TORTOISE, UP, 'YiShouUpJieView', 'upBt'],
  ['a new beginning', PHOENIX, 'ChildYiShouLevel.csBt', 'YiShoRebornSkin', 'rebornBt'],
  ['the end of a link', CHAOS_PET, 'ChaosLink.lianjieBt', 'HunDunJieChuView', 'jcBt'],
])('on a slow line %s is offered no more once it has come', async (_, id, door, dialog, button) => {
  // Beginning anew is refused below level 10, so the player is raised for the second case.
  game.player.setLevel(10);
  await show(id);
  game.delayAnswers(3000);
  await game.tap(door);
  await game.tap(`${dialog}.${button}`);
  // This tap falls before the delayed answer, so the dialog is open for a pet that is about to
  // change. Once the answer is in, the dialog must not remain on offer.
  await game.tap(door);
  expect(game.sees(dialog)).toBe(true);
  await game.wait(5);
  await game.tapBeside();
  expect(game.sees(dialog)).toBe(false);
});

test('several levels at once take the price that stands above their button', async () => {
  await show(YOUNG);
  const owned = () => [STONES, FEATHER].map(CommonUtils.getItemCount);
  const [stones = 0, feathers = 0] = owned();
  // The labels read as owned/price, so the part after the slash is the price: 500/20 gives 20.
  // They are read before the tap, because the next levels may cost something else.
  const prices = ['costLb0', 'costLb1'].map((label) => game.read(`ChildYiShouLevel.${label}`).split('/')[1]);
  await game.tap(UP);
  expect(owned()).toEqual([stones - Number(prices[0]), feathers - Number(prices[1])]);
});

test('a level that comes late lights up its own pet alone', async () => {
  await show(YOUNG);
  // The spy sits on the figure of the level page, where a gained level plays its effect.
  const lightUp = vi.spyOn(game.get(ChildYiShouLevel).spineComp, 'setUIEff');
  await game.tap(UP);
  expect(lightUp).toHaveBeenCalledOnce();
  // Only the second answer is late. The screen has turned to another pet by the time it comes, so
  // the level counts (1 + 5 + 5 = 11) but the effect stays at one call.
  game.delayAnswers(3000);
  await game.tap(UP);
  await game.tap('YiShouView.leftBt');
  await game.wait(5);
  expect([ownPet(YOUNG).lev, lightUp.mock.calls.length]).toEqual([11, 1]);
});

test('who can’t rise is told why', async () => {
  // Taking the stones away makes the level too dear: the dot goes out, and a tap shows the missing
  // item instead of raising the pet.
  game.player.charge([[STONES, 0, 200_000]]);
  await game.settle();
  await show(YOUNG);
  expect(dots()[0]).toBe(false);
  await game.tap(UP);
  expect(game.sees('ItemTips')).toBe(true);
  await game.tapBeside();
  game.player.grant([[STONES, 0, 200_000]]);
  await game.settle();
  expect([game.read(UP), dots()[0]]).toEqual(['升5级', true]);
  // Writes straight into the client's pet to reach a state that would take many taps. At level 80
  // the star is the limit, and the tip asks for a higher one.
  Object.assign(ownPet(YOUNG), { lev: 80, stage: 2 });
  await game.tap(UP);
  expect(game.read('FloatTipsView')).toContain('提升异兽星级可继续升级');
  // Puts another pet below level 40, the level that the tip expects of five others.
  ownPet(10_003).lev = 30;
  Object.assign(ownPet(YOUNG), { lev: 121, stage: 3 });
  await game.tap(UP);
  expect(game.read('FloatTipsView')).toContain('需要升级其他5个异兽达到40级才能继续升级');
});

test('the arrows leaf through the pets of a camp, and each kind speaks once', async () => {
  const speak = vi.spyOn(MainManager.gInst().soundManager, 'playEffect');
  await show(TORTOISE, 2);
  expect([view().leftBt.enabled, game.read('YiShouView.nameLb')]).toEqual([false, '玄武']);
  const names = ['玄武'];
  // The right arrow is disabled on the last pet, which ends the loop.
  while (view().rightBt.enabled) {
    await game.tap('YiShouView.rightBt');
    names.push(game.read('YiShouView.nameLb'));
  }
  expect(names).toEqual(['玄武', '鲲', '精卫']);
  // Drawing the same pet again must stay silent, so three kinds make exactly three calls.
  expect(speak).toHaveBeenCalledTimes(names.length);
});

test('a pet is locked and unlocked, and begins anew only if it resonates and has risen', async () => {
  await show(PHOENIX);
  // The button shown on a locked pet unlocks it, hence the status 0 after the tap.
  await game.tap('ChildYiShouLevel.lockBt');
  expect(ownPet(PHOENIX).lock_status).toBe(0);
  await game.tap('ChildYiShouLevel.unlockBt');
  expect(ownPet(PHOENIX).lock_status).toBe(1);
  // One level below the limit the tap gives a tip; at 10 the same button opens the dialog.
  game.player.setLevel(9);
  await game.settle();
  await game.tap('ChildYiShouLevel.csBt');
  expect(game.read('FloatTipsView')).toContain('10级解锁重生功能');
  game.player.setLevel(10);
  await game.settle();
  await game.tap('ChildYiShouLevel.csBt');
  await game.tap('YiShoRebornSkin.rebornBt');
  expect(ownPet(PHOENIX)).toMatchObject({ lev: 1, stage: 0 });
  await game.tapBeside();
  await show(YOUNG);
  expect(game.sees('YiShoRebornSkin')).toBe(false);
  // A pet that can't begin anew has no visible button, and pressing a hidden one throws.
  expect(() => game.press('ChildYiShouLevel.csBt')).toThrow('hidden');
});

test('taps turn a pet into another one, and the screen goes on with that', async () => {
  await show(KUN);
  await game.tap('ChildYiShouLevel.btn_jinhua');
  await game.tap('YiShouJinHuaView.btn_jinhua');
  const add = 'YiShouJinHuaTxView.btn_add';
  await game.tap(add);
  // A single tap isn't enough: after the pause the bar has fallen back to 0%.
  await game.wait(2);
  expect(game.read('YiShouJinHuaTxView.bar_jindu')).toBe('0%');
  // A tap beside doesn't end the evolution here, as the taps on the same button below still find
  // it.
  await game.tapBeside();
  for (let taps = 0; taps < 10; taps++) await game.tap(add);
  expect(ownPet(KUN).base_id).toBe(kindCalled('dapeng'));
  await game.wait(2);
  expect(game.read('YiShouJinHuaTxView')).toBe('点击空白处关闭');
  await game.tapBeside();
  expect([game.sees('YiShouJinHuaTxView'), game.read('YiShouView.nameLb')]).toEqual([false, '大鹏']);
  // The pet keeps its id and changes its kind, so there must be one pet of the new kind and no
  // second entry.
  expect(YiShouCtrl.gInst().getYsDataById(kindCalled('dapeng'))).toHaveLength(1);
});

test('who loses the line while a pet evolves sees that it has', async () => {
  await show(KUN);
  await game.tap('ChildYiShouLevel.btn_jinhua');
  await game.tap('YiShouJinHuaView.btn_jinhua');
  // The answer to the evolution never comes. The client still holds the old kind and the view
  // can't be left, until the new connection brings the pets as the server has them.
  game.delayAnswers(Number.POSITIVE_INFINITY);
  for (let taps = 0; taps < 10; taps++) await game.tap('YiShouJinHuaTxView.btn_add');
  await game.tapBeside();
  expect([game.sees('YiShouJinHuaTxView'), ownPet(KUN).base_id]).toEqual([true, kindCalled('kun')]);
  game.line?.cut();
  await game.wait(12);
  expect(ownPet(KUN).base_id).toBe(kindCalled('dapeng'));
  await game.tapBeside();
  expect([game.sees('YiShouJinHuaTxView'), game.read('YiShouView.nameLb')]).toEqual([false, '大鹏']);
});

test('a pet that is gone when the line comes back has no screen any more', async () => {
  await show(KUN);
  game.line?.cut();
  // Removed while the line is down, so the client learns of it only from the pets sent after
  // reconnecting.
  removePets(game.player, [KUN]);
  await game.wait(12);
  expect([game.sees('YiShouView'), YiShouCtrl.gInst().getVo(KUN)]).toEqual([false, undefined]);
});

test('a refusal lets the player leave while the pet waits to evolve', async () => {
  await show(KUN);
  await game.tap('ChildYiShouLevel.btn_jinhua');
  await game.tap('YiShouJinHuaView.btn_jinhua');
  // Takes away the feathers that the evolution costs, so the ten taps end in a refusal. Unlike a
  // missing answer, a refusal releases the view, and the next tap beside closes it.
  game.player.charge([[1, FEATHER, 860]]);
  await game.tapBeside();
  for (let taps = 0; taps < 10; taps++) await game.tap('YiShouJinHuaTxView.btn_add');
  expect(game.sees('YiShouJinHuaTxView')).toBe(true);
  await game.tapBeside();
  expect([game.sees('YiShouJinHuaTxView'), ownPet(KUN).lev]).toEqual([false, 100]);
});

test('after a lost line the screen of a pet that is gone closes, also when the pets are told late', async () => {
  await show(SMALL);
  const { player, line } = game;
  const tell = player.send.bind(player);
  const late: (() => void)[] = [];
  // Holds back the list of pets alone and lets other messages through at once, so the connection
  // is up again before the pets are known.
  vi.spyOn(player, 'send').mockImplementation((...message: unknown[]) => {
    const send = () => tell(...(message as Parameters<typeof tell>));
    if (message[0] === SC_500) late.push(send);
    else send();
  });
  line?.cut();
  removePets(player, [SMALL]);
  await game.wait(RECONNECTED);
  // Until the list arrives the client still believes in the pet, so the screen has to stay.
  expect(game.sees('YiShouView')).toBe(true);
  for (const send of late) send();
  await game.settle();
  expect(game.sees('YiShouView')).toBe(false);
});
