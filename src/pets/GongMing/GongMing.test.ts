/*
 * Tests the resonance master from three sides: through the screen of a running game, through the
 * messages a newcomer gets from the zone, and through the ranking in ResonnaceVo. The expected
 * numbers hang on the table ysgm_209 and on the pets that the game starts with.
 */
import { startGame } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { TestClient } from '@zone/TestClient';
import { allRows } from '@zone/tables';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { petsOf } from '../YiShou/YiShou.zone';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { SC_526 } from './GongMing.messages';
import { ResonnaceVo } from './ResonnaceVo';

const BUTTON = 'ResonanceView.btn_uplevel';

test('the master rises as far as the six best pets have come, and a tap leads to each of them', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.gongming);
  expect(game.read('ResonanceView.txt_gongminglevel')).toBe('140');
  const power = YiShouCtrl.gInst().getVo(10_001)?.power ?? 0;
  const isLit = () => ReddotMgr.getValue(UIConstEnum.gongming);
  expect([game.read('ResonanceView.txt_gongmingdashi'), isLit()]).toEqual(['共鸣大师: 5级', 1]);
  // A tap raises the master by one level, and the loop ends when the red dot goes out. The sixth
  // pet has level 140 and row 12 asks for 20 * (12 - 5) = 140, so seven taps lead from 5 to 12.
  while (isLit()) await game.tap(BUTTON);
  expect(game.read('ResonanceView.txt_gongmingdashi')).toBe('共鸣大师: 12级');
  expect(YiShouCtrl.gInst().getVo(10_001)?.power).toBeGreaterThan(power);
  expect(game.read('ResonanceView.txt_leveldesc')).toContain('所有异兽达到160级时激活共鸣大师13级');
  // One tap too many: level 13 asks for 160, so the zone refuses and the level stays.
  await game.tap(BUTTON);
  expect(ResonnaceVo.gInst().gmdashilevel).toBe(12);
  await game.tap('ResonanceView.hero0');
  expect(game.read('YiShouView.nameLb')).toBe('凤凰');
  await game.tap('ChildYiShouLevel.upBt');
  await game.tap('YiShouView.btnCloseBase');
  expect(game.read('ResonanceView.hero0')).toBe('187级');
});

test('the master of a newcomer is as high as his pets have come', () => {
  const client = TestClient.withRole(startZone(), '梅');
  const lowest = Math.min(...[...petsOf(client.player).values()].map(({ level }) => level));
  // The zone starts a newcomer at a fixed 5. Row 5 asks for level 5 and row 6 for 20, so the two
  // agree while the lowest pet is at 5 to 19.
  const reached = allRows('ysgm_209').findLast(({ gmdj }) => gmdj <= lowest)?.id;
  expect(client.latest(SC_526)?.masterLevel).toBe(reached);
});

test('chaos pets don’t resonate, and of equals those in the formation come first', async () => {
  await startGame();
  const pets = [...YiShouCtrl.gInst().yiShouData.values()];
  // Makes the pets equal in the first four sort keys, which leaves the formation and then the ids
  // to decide.
  for (const pet of pets) Object.assign(pet, { lev: 9, stage: 0, star: 5, cfgMaxStar: 20 });
  const ranked = ResonnaceVo.gInst().getResonnaceHeroArr();
  // 10_007 passes the lower ids by its place in the formation. 10_005 is left out as a chaos pet.
  expect(ranked.slice(0, 7).map(({ id }) => id)).toEqual([
    10_007, 10_001, 10_002, 10_003, 10_004, 10_006, 10_018,
  ]);
  expect(ranked).toHaveLength(pets.filter(({ realm }) => realm < 5).length);
});
