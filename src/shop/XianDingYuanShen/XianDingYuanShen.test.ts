/*
 * Plays through the tasks with a running zone: drawing, claiming and paying, and what each does to
 * the order of the rows and to the red dot. Each test starts a new game, so no progress carries
 * over.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { DRAW_ITEM } from '@/draws/YuanShengChoujiang/wishedSpirits';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { XianDingYuanShenView } from './XianDingYuanShenView';

const { XianDingYuanShen } = UIConstEnum;
const PRODUCT = 2;
/**
 * Index of the last of seven tasks.
 */
const LAST = 6;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const dot = () => ReddotMgr.getValue(`${XianDingYuanShen}_1`);
const row = (index: number) => game.read(`XianDingYuanShenView.list[${index}].txt_desc`);

test('who draws spirits claims what that brings; a claimed task goes to the end', async () => {
  await game.open(XianDingYuanShen);
  expect([row(0), dot()]).toEqual(['元神召唤10次(0/10)', 0]);
  await game.tap('XianDingYuanShenView.list[0].btn_weiwanchen');
  expect(game.sees('YuanShengChoujiangView')).toBe(true);

  game.player.grant([[1, DRAW_ITEM, 10]]);
  await game.settle();
  await game.tap('YuanShengChoujiangView.btn_fuhua10');
  await game.closeRewards();
  // Ten draws meet the first goal, so a claim is waiting.
  expect(dot()).toBe(1);
  await game.tap('YuanShengChoujiangView.ysBt');
  await game.tap('XianDingYuanShenView.list[0].btn_lingqu');
  expect(game.read('ViewReward')).toContain('50');
  await game.closeRewards();
  // The same ten draws count for the second task as well, which moves up; 10 of 30 leaves nothing
  // to claim.
  expect([row(0), dot()]).toEqual(['元神召唤30次(10/30)', 0]);
  // The last row is scrolled into view before it is read.
  game.get(XianDingYuanShenView).list.scrollTo(LAST);
  await game.settle();
  expect(row(LAST)).toBe('元神召唤10次(10/10)');
});

test('what is done once counts to one, and lights no dot outside of the page', async () => {
  await game.open(XianDingYuanShen);
  buy(game.player, PRODUCT);
  await game.settle();
  await game.closeRewards();
  // The payment task has the goal 0 in the table, yet reads 1/1. Being ready to claim, it comes
  // before the unfinished tasks.
  expect([row(0), dot()]).toEqual(['购得任意礼包(1/1)', 0]);
});
