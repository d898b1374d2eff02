/*
 * Plays through the hall in a running game and reads the texts on screen. The first test raises
 * the hall and its elements and then reloads; the second sets the level by handing SC_534 to the
 * controller, to reach the top and the lack of pay without playing there. The expected numbers
 * follow from the tables of the hall.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { XianLingDianCtrl } from './XianLingDianCtrl';

const [XIAN_YUAN, LING_YUAN] = [12, 11];
const PHOENIX = 10_001;
const HALL = 'ViewXianLingDian';
const ELEMENT = 'XianYuanUpLv';

test('pets bring what raises the hall and its elements, which wait for each other', async () => {
  const game = await startGame();
  // A function, so that the power is read anew after the hall has risen.
  const power = () => YiShouCtrl.gInst().getVo(PHOENIX)?.power ?? 0;
  const before = power();
  await game.open(UIConstEnum.xianlingdian);
  expect(game.read('ViewXianYuanGet.list[0]')).toMatch(/\d/);
  await game.tap('ViewXianYuanGet.okBt');
  // Plenty for what follows: the hall's first step costs 20, and one step of each element 5 × 30 =
  // 150.
  game.player.grant([
    [XIAN_YUAN, 0, 1000],
    [LING_YUAN, 0, 1000],
  ]);
  await game.settle();
  // Level 1 gives 400 × 0, level 2 gives 400 × 1.
  expect(game.read(`${HALL}.attrLb0`)).toBe('生命：0  (+400)');
  expect(game.read(`${HALL}.costLb`)).toBe(`${CommonUtils.getItemCount(XIAN_YUAN)}/20`);
  await game.tap(`${HALL}.upBt`);
  expect([game.read(`${HALL}.levelLb`), game.read(`${HALL}.attrLb0`)]).toEqual(['2', '生命：400  (+400)']);
  expect(power()).toBeGreaterThan(before);

  for (const place of [0, 1, 2, 3, 4]) {
    await game.tap(`${HALL}.item${place}`);
    await game.tap(`${ELEMENT}.upBt`);
    expect(game.read(`${ELEMENT}.levelLb`)).toBe('等级：2级');
    // Just the first element tries a second step, while the others are still at level 1; row 2 of
    // ysxlxz_209 asks them for level 2.
    if (place === 0) {
      await game.tap(`${ELEMENT}.upBt`);
      expect(game.read('FloatTipsView')).toContain('需要其他4个五行之灵达到2级才能继续提升');
      expect(XianLingDianCtrl.gInst().checkXianYuan(1)).toBe(false);
    }
    await game.tapBeside();
  }
  // Now that the others have reached level 2 the same check passes.
  expect(XianLingDianCtrl.gInst().checkXianYuan(1)).toBe(true);
  expect(ReddotMgr.getValue(UIConstEnum.xianlingdian)).toBe(1);

  await game.reload();
  await game.enter();
  await game.open(UIConstEnum.xianlingdian);
  // The gains were taken before the reload and do not come again.
  expect(game.sees('ViewXianYuanGet')).toBe(false);
  expect([game.read(`${HALL}.levelLb`), game.read(`${HALL}.item4.levelLb`)]).toEqual(['2', '2']);
});

test('the top of the hall shows no gain, and without pay the cost explains itself', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.xianlingdian);
  await game.tap('ViewXianYuanGet.okBt');
  XianLingDianCtrl.gInst().SC_534({ juLingLevel: 30 });
  // 400 × 29, with no gain behind it, as there is no row 31.
  expect(game.read(`${HALL}.attrLb0`)).toBe('生命：11600');
  XianLingDianCtrl.gInst().SC_534({ juLingLevel: 1 });
  // Takes exactly what is held, which leaves nothing for the 20 of the first step.
  game.player.charge([
    [XIAN_YUAN, 0, CommonUtils.getItemCount(XIAN_YUAN)],
    [LING_YUAN, 0, CommonUtils.getItemCount(LING_YUAN)],
  ]);
  await game.settle();
  expect(ReddotMgr.getValue(UIConstEnum.xianlingdian)).toBe(0);
  await game.tap(`${HALL}.upBt`);
  // The level stays, and the tap opens the tips of the missing item.
  expect([game.read(`${HALL}.levelLb`), game.sees('ItemTips')]).toEqual(['1', true]);
});
