import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** Until what the way here has brought is no longer announced. */
const QUIET = 8;
const DUEL = 3;
const ANNOUNCED = 3;
const HALL = 'DianFengDuiJueMainView';

let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  await game.wait(QUIET);
});

async function seatTeams(): Promise<void> {
  await game.tap(`${HALL}.btn_buzhen`);
  for (const team of [0, 1, 2]) {
    await game.tap(`DianFengDuiJueBuZhenView.tabList[${team}]`);
    await game.tap('BuzhenView.btn_upAll');
  }
  await game.tap('BuzhenView.btn_save');
  await game.tap('BuzhenView.baseBg.btnCloseBase');
}

/** Skips each fight, up to the result. */
async function fightOut(): Promise<number> {
  let fights = 0;
  while (!game.sees('DianFengDuiJueJieSuanView') && fights < 4) {
    await game.wait(ANNOUNCED);
    await game.tap('FightSkin.foot.skipBt');
    await game.wait(1);
    fights++;
  }
  return fights;
}

test('a match of three teams moves the score, and ends with its result', async () => {
  await game.tap(`${HALL}.btn_pipei`);
  expect(game.read('FloatTipsView')).toBe('请先布置三支队伍');
  expect(ReddotMgr.getValue(ReddotEnum.DianFengDuiJue_Buzhen_Red)).toBe(1);
  await seatTeams();
  expect(ReddotMgr.getValue(ReddotEnum.DianFengDuiJue_Buzhen_Red)).toBe(0);
  await game.wait(5);
  await game.tap(`${HALL}.btn_pipei`);
  expect(game.read('DianFengDuiJueDuiJueView.txt_time')).toBe('3秒后自动进入战斗');
  await game.wait(DUEL);
  expect(await fightOut()).toBeGreaterThan(1);
  expect(DianFengDuiJueVo.gInst().getTiaoZhanCount()).toBe(1);
  await game.tap('DianFengDuiJueJieSuanView.btn_sure');
  expect(game.read(`${HALL}.btn_pipei`)).toBe('免费匹配(4/5)');
});
