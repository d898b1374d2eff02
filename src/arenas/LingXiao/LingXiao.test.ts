/*
 * Plays the sky palace through its screens, from choosing a platform to the result page, and
 * compares what is shown with what the controller and the player's data hold. Each test gets a
 * fresh game in which the player already has a standing in the arena and the view of the platforms
 * is open. They cover a victory, a defeat with its rest and log, the conditions of a challenge,
 * and a slow line.
 */
import { type Game, startGame } from '@test/harness/Game';
import { weaken } from '@test/harness/weaken';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { standing } from '../TiandiBang/ladder.zone';
import { LingXiaoCtrl } from './LingXiaoCtrl';

/**
 * In seconds, the unit of `game.wait`, whereas `SLOW_MS` is in milliseconds.
 */
const ANNOUNCED = 3;
const SLOW_MS = 3_000;
/**
 * Platform 6 starts without a holder, so a player can win it from the guard.
 */
const FREE = 'LingXiaoView.role6';
const CHALLENGE = 'LingXiaoChalView';
const RESULT_PAGE = 'MainLineChalRewardView';

let game: Game;
beforeEach(async () => {
  game = await startGame();
  Object.assign(standing(game.player), { fightTimes: 1, score: 9_000 });
  await game.open(UIConstEnum.lingxiao);
});

/**
 * Starts from the view of the platforms and ends on the result page, which the caller has to
 * leave. It fights with the amount chosen earlier, or the first one if none is.
 */
async function fight(): Promise<void> {
  await game.tap(`${FREE}.challengeBtn`);
  await game.tap(`${CHALLENGE}.challengeBtn`);
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
}

test('a won platform shows its new holder, and its title once', async () => {
  expect(game.read(`${FREE}.nameLb`)).toBe('虚位以待');
  await game.tap(`${FREE}.challengeBtn`);
  await game.tap(`${CHALLENGE}.checkBox2`);
  // Closes the dialog. The choice lives in the controller, so it is still there when `fight` opens
  // the dialog again.
  await game.tapBeside();
  await fight();
  // Watching the battle again must not bring up the title; that waits until the player leaves the
  // result page.
  await game.tap(`${RESULT_PAGE}.btn_huifang`);
  expect(game.sees('GetTitleView')).toBe(false);
  await game.skipBattle();
  await game.tap(`${RESULT_PAGE}.btn_next`);
  expect(game.sees('GetTitleView')).toBe(true);
  await game.tapBeside();
  expect(game.read(`${FREE}.nameLb`)).toBe(game.player.role.name);
  // A free platform starts at stage 0 and the second box adds 5. Index 5 is platform 6.
  expect(LingXiaoCtrl.gInst().skyBattleList[5]?.stage).toBe(5);
  expect(RoleCtrl.gInst().getRoleInfo()?.titleObjData).toHaveProperty(String(Config.dzlx_223[6]?.ch));
  await game.tap(`${FREE}.challengeBtn`);
  expect(game.read('FloatTipsView')).toBe('您已经是此擂台的擂主，不可挑战自己');

  // A fight in the arena ends on the same result page, so this shows that the earlier victory
  // isn't celebrated a second time.
  await game.tap('LingXiaoView.role5.challengeBtn');
  await game.tap(`${CHALLENGE}.goBtn`);
  await game.tap('TiandiBangView.opponent0.fightBtn');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  await game.tap(`${RESULT_PAGE}.btn_next`);
  expect([game.sees('TiandiBangView'), game.sees('GetTitleView')]).toEqual([true, false]);
});

test('whoever has lost rests for a while, and stands in the log of the platform', async () => {
  await game.tap(`${FREE}.challengeBtn`);
  await game.tap(`${CHALLENGE}.recordBtn`);
  expect(game.read('FloatTipsView')).toBe('暂无记录');
  await game.tapBeside();
  weaken(game.player);
  await fight();
  const rested = LingXiaoCtrl.gInst().countDown;
  await game.tap(`${RESULT_PAGE}.btn_huifang`);
  await game.skipBattle();
  // A replay is no new fight and must not start the rest anew.
  expect(LingXiaoCtrl.gInst().countDown).toBe(rested);
  await game.tap(`${RESULT_PAGE}.btn_close`);
  await game.tap(`${FREE}.challengeBtn`);
  // The rest is 300 seconds, so 05:00 or a little less is left.
  expect(game.read('FloatTipsView')).toMatch(/^0[45]:\d\d后可挑战$/);
  // Adds 70 minutes: the text has to read about 75:00, with the minutes running on past the hour.
  LingXiaoCtrl.gInst().countDown += 4_200;
  await game.tap(`${FREE}.challengeBtn`);
  expect(game.read('FloatTipsView')).toMatch(/ 7[45]:\d\d后可挑战$/);

  LingXiaoCtrl.gInst().countDown = 0;
  await game.tap(`${FREE}.challengeBtn`);
  await game.tap(`${CHALLENGE}.recordBtn`);
  expect(game.read('LingXiaoRecordView.list[0]')).toContain(game.player.role.name);
  await game.tap('LingXiaoRecordView.list[0].videoBtn');
  await game.wait(ANNOUNCED);
  expect([game.sees('FightSkin'), game.sees(CHALLENGE)]).toEqual([true, false]);
});

test('a platform asks for a choice and for a good enough place in the arena', async () => {
  // One place too low, as platform 6 takes the first 100.
  LingXiaoCtrl.gInst().rankIndex = 101;
  await game.tap(`${FREE}.challengeBtn`);
  // The first box is chosen when the dialog opens, so this tap leaves none chosen.
  await game.tap(`${CHALLENGE}.checkBox1`);
  await game.tap(`${CHALLENGE}.challengeBtn`);
  expect(game.read('FloatTipsView')).toBe('请选择进阶次数');
  await game.tap(`${CHALLENGE}.checkBox3`);
  await game.tap(`${CHALLENGE}.challengeBtn`);
  expect(game.read('ViewComAlert')).toContain('万妖斗法前100可挑战，是否前往万妖斗法提高排名?');
  await game.tap('ViewComAlert.okBt');
  expect([game.sees('TiandiBangView'), game.sees(CHALLENGE)]).toEqual([true, false]);
});

test('on a slow line the player fights for the platform that he has chosen, whichever he looks at meanwhile', async () => {
  await game.tap(`${FREE}.challengeBtn`);
  await game.tap(`${CHALLENGE}.challengeBtn`);
  game.delayAnswers(SLOW_MS);
  await game.tap('BuzhenView.btn_challenge');
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  // Opening platform 5 changes `curCfgId` while the answer for platform 6 is still on its way.
  await game.tap('LingXiaoView.role5.challengeBtn');
  await game.wait((3 * SLOW_MS) / 1000);
  const holders = LingXiaoCtrl.gInst().skyBattleList.map(({ playerBase }) => playerBase?.rid);
  expect(holders.indexOf(game.player.id)).toBe(5);
});
