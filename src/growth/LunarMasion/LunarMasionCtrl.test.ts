/*
 * Plays the constellation requests against a started game and checks stars, skills, bag and dots.
 * Every test gets a fresh game, sets the stock with keep and acts through the controller, as the
 * screens do. The helpers wait for the game to settle after each request, because the controller
 * learns of a change only from the server's answer.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { CHART, materialOf, SAND, STAR_DUST } from './constellations';
import { Payment } from './LunarMasion.messages';
import { LunarMasionCtrl } from './LunarMasionCtrl';

const DRAGON = 1;
const HORN = 101;
const [FIRST_SKILL, SECOND_SKILL] = [1, 2];

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => LunarMasionCtrl.gInst();
/**
 * The order matters: the dust test takes the counts apart by position.
 */
const held = () => [SAND, materialOf(0), CHART, STAR_DUST].map(CommonUtils.getItemCount);
const dots = () =>
  [ReddotEnum.lunarMasion_tiaoMustar, ReddotEnum.lunarMasion_skill].map((key) => ReddotMgr.getValue(key));

/** Takes away what there is, but for so many. */
async function keep(item: number, count: number): Promise<void> {
  // The difference may have either sign, so this also fills up a stock that is too small.
  game.player.grant([[1, item, count - CommonUtils.getItemCount(item)]]);
  await game.settle();
}

async function addStars(id: number, count: number, payment = Payment.Materials): Promise<void> {
  for (let star = 0; star < count; star++) {
    store().CS_23601(id, payment);
    await game.settle();
  }
}

async function raiseSkill(place = FIRST_SKILL): Promise<void> {
  const level = store().getSkillLv(DRAGON, place);
  // Sends the row of the current level, the only one that the server accepts.
  store().CS_23603(store().skillCfg[DRAGON]?.[place]?.[level]?.ID ?? 0);
  await game.settle();
}

test('a mansion and a skill are raised and taken back, and the bag is as before', async () => {
  await keep(SAND, 60);
  const before = held();
  const power = game.player.role.totalStrendth;
  // Without star power the first skill misses its threshold of 36, so this request has to change
  // nothing.
  await raiseSkill();
  expect(store().getSkillLv(DRAGON, FIRST_SKILL)).toBe(0);
  await addStars(HORN, 3);
  // Three stars at 12 each reach exactly the 36 that the first level needs.
  expect([store().getStar(rowIn(Config.xingxiu_260, HORN)), store().getXingli(DRAGON)]).toEqual([3, 36]);
  await raiseSkill();
  expect(store().getSkillLv(DRAGON, FIRST_SKILL)).toBe(1);
  expect(held()).not.toEqual(before);
  store().CS_23605(DRAGON, store().getSkill(DRAGON, FIRST_SKILL)?.key ?? 0);
  await game.settle();
  expect([store().getSkillLv(DRAGON, FIRST_SKILL), store().getXingli(DRAGON)]).toEqual([0, 36]);
  store().CS_23605(DRAGON, 0);
  await game.settle();
  expect([store().getXingli(DRAGON), held(), game.player.role.totalStrendth]).toEqual([0, before, power]);
});

test('star dust makes up for what is missing, and comes back as star dust', async () => {
  await keep(SAND, 3);
  // Three sand do not cover the price of 8, so paying with materials alone fails.
  await addStars(HORN, 1);
  expect(store().getStar(rowIn(Config.xingxiu_260, HORN))).toBe(0);
  const before = held();
  await addStars(HORN, 1, Payment.WithDust);
  const [, scales = 0, charts, dust = 0] = before;
  // The 3 sand are used up and the missing 5 cost 10 dust each; the 2 scales were there in full.
  expect(held()).toEqual([0, scales - 2, charts, dust - 50]);
  store().CS_23605(DRAGON, 0);
  await game.settle();
  expect(held()).toEqual(before);
});

test('the dots follow the bag; a skill is measured by the price of its own level', async () => {
  // Enough for exactly three stars at 8 sand each, after which the mansion dot must go out.
  await keep(SAND, 24);
  expect(dots()).toEqual([1, 0]);
  await addStars(HORN, 3);
  expect(dots()).toEqual([0, 1]);
  await raiseSkill();
  // At level 1 the skill needs a star power of 120, and there are only 36.
  expect(dots()).toEqual([0, 0]);
  await keep(SAND, 1000);
  await keep(materialOf(0), 1000);
  // The first mansion already has three stars, so its surplus requests are refused. The three
  // together give 5 * (12 + 14 + 16) = 210.
  for (const id of [101, 102, 103]) await addStars(id, 5);
  await raiseSkill(SECOND_SKILL);
  expect(store().getSkillLv(DRAGON, SECOND_SKILL)).toBe(1);
  // Both skills are now at level 1 with enough star power, and their next level costs 10 charts: 9
  // leave the dot dark, 10 light it.
  await keep(CHART, 9);
  expect(dots()).toEqual([1, 0]);
  await keep(CHART, 10);
  expect(dots()).toEqual([1, 1]);
});

test('the whole state comes back after a reconnection', async () => {
  await addStars(HORN, 2);
  game.line?.cut();
  await game.wait(9);
  expect(store().getStar(rowIn(Config.xingxiu_260, HORN))).toBe(2);
});
