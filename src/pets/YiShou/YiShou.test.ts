/*
 * Opens the pet windows in a running game and checks what they show and how they react to taps.
 * Each test starts from a new game, then opens a window by its id with either a pet that the
 * player owns or one made up for a kind. Most checks read the text of a window by a path; some
 * look at the component itself for states such as enabled or visible.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from './kinds';
import { SkillTalentTips } from './SkillTalentTips';
import { TuJianView } from './TuJianView';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

/**
 * Ids of owned pets, not of kinds: the zone numbers the starting pets from 10001 on, so these are
 * the first and the fifth.
 */
const [PHOENIX, CHAOS_PET] = [10_001, 10_005];
const GREY = '#677976';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * A pet that the player does not own; the parameter type is borrowed from kindCalled, so a
 * misspelt beast fails to compile.
 */
const kind = (...[beast]: Parameters<typeof kindCalled>) => YiShouVo.create(kindCalled(beast));

test('the attributes of a pet stand in two columns', async () => {
  const pet = ownPet(PHOENIX);
  // Covers three cases: 101 is shown as a plain number, 205 as hundredths of a percent, so 1050
  // reads 10.5%, and 216 is zero, which has to read 0% and not be left blank.
  Object.assign(pet.attrMap, { 101: 1234, 205: 1050, 216: 0 });
  await game.open(UIConstEnum.yishou_attr_look, pet);
  expect(game.read('YiShouAttrTips.attrLb0')).toBe('1234');
  expect(game.read('YiShouAttrTips.list[0]')).toMatch(/^暴击 10.5% 抗暴/);
  expect(game.read('YiShouAttrTips.list[4]')).toMatch(/受疗 0%$/);
});

test('talents are grey until their star is reached, and explain their terms', async () => {
  await game.open(UIConstEnum.yishou_tianfu, Object.assign(kind('baize'), { star: 9 }));
  const rows = game.get(SkillTalentTips).list.children.map((_, index) => {
    return game.get(SkillTalentTips).list.rowAt(index)?.desLb.text ?? '';
  });
  // With nine stars the first three rows are active, so the first grey one has index 3, the talent
  // that needs ten.
  expect(rows.findIndex((text) => text.includes(GREY))).toBe(3);
  expect(rows[3]).toMatch(/<nobr>【10星激活】<\/nobr>/);
  await game.follow('SkillTalentTips.list[3].desLb', '1');
  expect(game.read('SuperRichText')).toContain('护盾');
});

test('the bonds of several pets are shown one after the other', async () => {
  await game.open(UIConstEnum.yishou_jiban, [kind('fenghuang'), kind('jingwei')]);
  expect(game.read('YiShouJiBanView')).toContain('凤凰 鸾鸟 鸾凤和鸣');
  await game.tapBeside();
  expect(game.read('YiShouJiBanView')).toMatch(/羁绊 精卫 衔石填海/);
  // A tap beside the window moves on to the next pet while there is one; after the last it closes
  // the window.
  await game.tapBeside();
  expect(game.sees('YiShouJiBanView')).toBe(false);
});

test('the preview shows a kind at its best', async () => {
  await game.open(UIConstEnum.yishou_look, { yihsou: kind('jiuwei') });
  expect(game.read('ViewYiShouData')).toMatch(/280级 九尾狐 .*魅惑控制/);
});

test('the pictorial is leafed through, each kind speaks once, and gives its reward', async () => {
  // The spy has to be in place before the window opens, because the first kind already speaks on
  // opening.
  const speak = vi.spyOn(MainManager.gInst().soundManager, 'playEffect');
  await game.open(UIConstEnum.yishou_tujian_info, { vo: ownPet(CHAOS_PET), camp: 5 });
  const { leftBt, rightBt } = game.get(TuJianView);
  expect([game.read('TuJianView.nameLb'), leftBt.enabled]).toEqual(['混沌', false]);
  await game.tap('TuJianView.rightBt');
  await game.tap('TuJianView.rewardGrid');
  expect(YiShouCtrl.gInst().tujianData.get(kindCalled('taotie'))).toBe(2);
  expect(game.get(TuJianView).rewardGrid.redImg.visible).toBe(false);
  // Compares the whole list of calls, so a sound repeated by taking the reward would fail here.
  expect(speak.mock.calls).toEqual([['hero/hundun'], ['hero/taotie']]);
  await game.tap('TuJianView.rightBt');
  // The third kind is the last one listed, which disables the right button just as the first
  // disabled the left.
  expect([game.read('TuJianView.nameLb'), rightBt.enabled]).toEqual(['幽狼', false]);
});

test('a kind that the pictorial does not list stands alone', async () => {
  await game.open(UIConstEnum.yishou_tujian_info, { vo: kind('jiuwei'), camp: 5 });
  const { leftBt, rightBt } = game.get(TuJianView);
  expect([game.read('TuJianView.nameLb'), leftBt.enabled, rightBt.enabled]).toEqual(['九尾狐', false, false]);
});
