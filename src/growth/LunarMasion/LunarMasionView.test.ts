/*
 * Plays the mansion screen as a player would, by tapping parts by their paths and reading the text
 * they show. Each test starts a new game with 60 sand and the main view open. Between them they
 * cover growing, skills and resets, hurried taps, paying with star dust, and the popups with
 * totals.
 */
import { type Game, startGame } from '@test/harness/Game';
import { reach } from '@test/harness/reach';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { materialOf, SAND, STAR_DUST } from './constellations';
import { LunarMasionCtrl } from './LunarMasionCtrl';
import { LunarMasionJiaChenView } from './LunarMasionJiaChenView';

const HORN = 101;
const MOST_STARS = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await keep(SAND, 60);
  await game.open(UIConstEnum.LunarMasion);
});

const row = (index: number) => `LunarMasionView.list[${index}]`;
const tip = () => game.read('FloatTipsView');
const power = () => game.read('LunarMasionView.bar');

/**
 * Grants the difference to what is held, so the count ends up exact: from 60, keep(SAND, 1000)
 * grants 940, and a lower target grants a negative amount.
 */
async function keep(item: number, count: number): Promise<void> {
  game.player.grant([[1, item, count - CommonUtils.getItemCount(item)]]);
  await game.settle();
}

test('mansions are lit, a skill rises with them, and all can be taken back', async () => {
  expect([game.read(row(0)), power()]).toEqual([expect.stringContaining('角木蛟'), '0/630']);
  // Without star power the raise is refused, and with nothing grown both resets are refused too.
  await game.tap('LunarMasionView.skillItem1');
  await game.tap('LunarMasionSkillView.costBtn');
  expect(tip()).toContain('星力不足');
  await game.tapBeside();
  await game.tap('LunarMasionView.czBtn');
  await game.tap('LunarMasionCzView.btn1');
  expect(tip()).toContain('没有可重置的星宿');
  await game.tap('LunarMasionCzView.btn2');
  expect(tip()).toContain('未激活技能不能重置');
  await game.tapBeside();

  // The first tap activates the mansion and the next two add stars. One star is worth 12 star
  // power, so three make 36.
  for (let star = 0; star < 3; star++) await game.tap(`${row(0)}.upBtn`);
  expect([game.read(row(0)), power()]).toEqual([expect.stringContaining('角木蛟'), '36/630']);
  await game.tap('LunarMasionView.skillItem1');
  await game.tap('LunarMasionSkillView.costBtn');
  // The skill is at level 1 now, and the view asks for what level 2 needs.
  expect(game.read('LunarMasionSkillView')).toContain('星力>=120可升级');
  await game.tapBeside();
  expect(game.read('LunarMasionView.skillItem1')).toContain('lv.1');

  await game.tap('LunarMasionView.czBtn');
  for (const button of ['btn1', 'btn2']) await game.tap(`LunarMasionCzView.${button}`);
  await game.tapBeside();
  // Both resets together give back all that was spent: the sand is at the 60 it started with.
  expect([power(), game.read('LunarMasionView.skillItem1'), CommonUtils.getItemCount(SAND)]).toEqual([
    '0/630',
    expect.stringContaining('未激活'),
    60,
  ]);
});

test('quick taps raise star after star', async () => {
  await keep(SAND, 1000);
  await keep(materialOf(0), 1000);
  // Twelve taps, 100 apart, on a mansion that takes five stars. The materials are plentiful, so it
  // is the star limit that has to stop the other seven, and the row has to stay in its place
  // meanwhile.
  const taps = Array.from({ length: 12 }, (_, tap) => tap * 100);
  await game.hurry(reach(`${row(0)}.upBtn`), taps);
  await game.settle();
  expect(LunarMasionCtrl.gInst().getStar(rowIn(Config.xingxiu_260, HORN))).toBe(MOST_STARS);
});

test('what is missing can be made up for with star dust, after a question', async () => {
  // Without its material the mansion is 'short', which brings up dustBtn in place of upBtn.
  await keep(materialOf(0), 0);
  await game.tap(`${row(0)}.dustBtn`);
  expect(game.read('ViewComAlert')).toContain('是否消耗星尘x60购买对应星宿并升星该星宿组合');
  await game.tap('ViewComAlert.okBt');
  expect([power(), CommonUtils.getItemCount(STAR_DUST)]).toEqual(['12/630', 1940]);
  // Takes the 1940 left after paying 60, so the next offer fails before any question is asked.
  game.player.charge([[STAR_DUST, 0, 1940]]);
  await game.settle();
  await game.tap(`${row(0)}.dustBtn`);
  expect(tip()).toContain('道具不足');
});

test('the totals of a group and the stars of a mansion are told', async () => {
  await game.tap(`${row(0)}.upBtn`);
  await game.tap('LunarMasionView.checkBtn');
  // One star of the first mansion, as the table of constellations has it.
  expect(game.read('LunarMasionAttrView')).toContain('生命 300 攻击 40');
  await game.tapBeside();
  await game.open(UIConstEnum.LunarMasion_jiacheng, { id: 106, star: 3 });
  const { list } = game.get(LunarMasionJiaChenView);
  expect(list.numItems).toBe(rowIn(Config.xingxiu_260, 106).star);
  // Rows count from 0, so list[2] is the one for star 3.
  expect(game.read('LunarMasionJiaChenView.list[2]')).toBe(
    '3星加成 攻击 生命 增伤 木系增幅 240 1800 1.5% 2.4%',
  );
});
