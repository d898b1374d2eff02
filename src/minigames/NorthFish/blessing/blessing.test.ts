/*
 * Plays the blessing through the real views against a test zone: the full run of seven draws, the
 * purchase rewards of the last day, and the mail for those left unclaimed. Every test starts from
 * a fresh game with the blessing open. Time passes by moving the zone's calendar and then waiting,
 * so that the client can catch up.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { TOKEN } from '../items';
import { NorthFishVo } from '../NorthFishVo';
import { NorthFishCiFuView } from './NorthFishCiFuView';

const { NorthFish_cifu, NorthFish_TianGuanCifu } = UIConstEnum;
const PRODUCT_FOR_30 = 2;
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(NorthFish_cifu);
});

const view = () => game.get(NorthFishCiFuView);
const drawn = () => NorthFishVo.gInst().getciFuInfo().rewardList ?? [];

async function pay(): Promise<void> {
  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  // A purchase can bring up reward and level windows, which have to be gone before the test taps
  // the view again.
  while (game.sees('ViewReward') || game.sees('VipLevelUpView')) await game.tapBeside();
}

test('six blessings in any order, then the grand one', async () => {
  // Nothing is recharged yet, so the draw is refused and the list stays empty.
  await game.tap('NorthFishCiFuView.btn_lingqu');
  expect([game.read('FloatTipsView'), drawn()]).toEqual(['今日累充不足，无法赐福', []]);
  await pay();
  game.player.grant([[1, TOKEN, 6]]);
  await game.settle();
  expect([game.read('NorthFishCiFuView.tokenLb'), view().btn_lingqu.checkNotice]).toEqual([
    '拥有赐福令：6',
    true,
  ]);
  // The draw earned by paying is used before any token: six tokens remain after the first draw and
  // one after the sixth, hence 7 - count.
  for (let count = 1; count <= 6; count++) {
    expect(view().c1.selectedPage).toBe('normal');
    await game.tap('NorthFishCiFuView.btn_lingqu');
    await game.tapBeside();
    expect([drawn().length, getItemCount(TOKEN)]).toEqual([count, 7 - count]);
  }
  // Draws come in random order, so the ids are sorted before they are compared.
  expect(drawn().toSorted()).toEqual([1001, 1002, 1003, 1004, 1005, 1006]);
  await game.tap('NorthFishCiFuView.btn_dajiang');
  await game.tapBeside();
  // The grand draw takes the last token, and the label hides at zero.
  expect([drawn().at(-1), game.sees('NorthFishCiFuView.tokenLb')]).toEqual([1007, false]);
});

test('in its last 24 hours purchases of the day bring a blessing, too', async () => {
  await pay();
  expect(view().btn_tianguancifu.visible).toBe(false);
  // Six days on, the activity is in its last 24 hours.
  game.zone.calendar.time += 6 * DAY;
  await game.wait(BEAT);
  // The button appears, but its dot stays dark, because the payment of the first day does not
  // count for this one.
  expect([view().btn_tianguancifu.visible, ReddotMgr.getValue(`${NorthFish_TianGuanCifu}_1`)]).toEqual([
    true,
    0,
  ]);
  await pay();
  await game.tap('NorthFishCiFuView.btn_tianguancifu');
  expect(game.read('NorthFishTianGuanCifuView.list[0].txt_desc')).toBe('今日累充30元(30/30)');
  await game.tap('NorthFishTianGuanCifuView.list[0].btn_lingqu');
  await game.tapBeside();
  // The claimed target has sunk to the end, so the first row is now the one for 98.
  expect(game.read('NorthFishTianGuanCifuView.list[0].txt_desc')).toBe('今日累充98元(30/98)');
  await game.wait(1);
  await game.tap('NorthFishTianGuanCifuView.list[0].btn_weiwanchen');
  expect([game.sees('NorthFishTianGuanCifuView'), game.sees('RechargeView')]).toEqual([false, true]);
});

test('what the last day has brought and nobody has claimed comes by mail', async () => {
  game.zone.calendar.time += 6 * DAY;
  await game.wait(BEAT);
  await pay();
  // One more day ends the activity with the target of 30 reached but unclaimed.
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  const letters = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '天官赐福');
  expect(letters).toHaveLength(1);
});
