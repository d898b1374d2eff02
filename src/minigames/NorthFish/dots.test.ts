/*
 * Checks which red dots of the event light up for given data. A new game starts before each test
 * and the player gets a fixed number of scales, so offers of the exchange are judged against a
 * known purse. The table sends one message per case straight to the client, lets the game settle
 * and reads one dot. The two longer tests go on from there: one changes the bag after the message,
 * the other restarts the activity to change how much time is left.
 */
import { type Game, startGame } from '@test/harness/Game';
import { restartActivity } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import type { MessageType } from '@/protocol/MessageType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SCALE, TOKEN } from './items';
import { SC_23800, SC_23802, SC_23804, SC_23806, SC_23808, SC_23812 } from './NorthFish.messages';
import { NorthFishVo } from './NorthFishVo';

const { NorthFish_cifu, NorthFish_TianGuanCifu, NorthFish_shilian, NorthFish_duihuan, NorthFish_shouchong } =
  UIConstEnum;
const { north_fish_main, north_fish_weekCard, north_fish_run } = UIConstEnum;
/**
 * Less than the one day at which the zone's isLastDay begins to hold, whereas the two days used
 * before are more.
 */
const HALF_A_DAY = 0.5;
/**
 * With these drawn the zone asks for no recharge any more, so the case that uses them leaves the
 * recharge out and still expects light.
 */
const SIX_BLESSINGS = [1001, 1002, 1003, 1004, 1005, 1006];
/** With so many scales the player can't pay for anything else in the first layer, but for something in the second. */
const SCALES = 16;
/**
 * Exchanges already made, by the offer's id. Together with SCALES they leave nothing to buy in the
 * first layer, so the result depends on the stage alone: lit at 2, dark at 1.
 */
const SOLD_OUT = [
  { key: 1001, value: 20 },
  { key: 1002, value: 10 },
  { key: 1003, value: 10 },
];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  game.player.grant([[1, SCALE, SCALES]]);
});

/**
 * Goes past the zone's own handlers, so the state told here need not match what the zone keeps.
 * The values come after qs and could replace it.
 */
async function hear(message: MessageType, values: object): Promise<void> {
  game.player.send(message, { qs: 1, ...values });
  await game.settle();
}

const isLit = (system: number) => ReddotMgr.getValue(`${system}_1`) > 0;

// Neighbouring cases mostly differ in one field, to pin a border: a total hurt of 4999 is dark and
// 5000 lit, a recharge of 5 dark and 6 lit. In the lit cases of the paid week card the free reward
// is already taken, so the light must come from the purchase.
test.each<[name: string, dot: number, MessageType, values: object, isLit: boolean]>([
  ['an offer of an open layer', NorthFish_duihuan, SC_23806, { stage: 2, exchangeList: SOLD_OUT }, true],
  ['an offer of a closed layer', NorthFish_duihuan, SC_23806, { stage: 1, exchangeList: SOLD_OUT }, false],
  ['a trial that nobody has fought in', NorthFish_shilian, SC_23802, { totalHurt: 0 }, true],
  ['a trial on the way to its first milestone', NorthFish_shilian, SC_23802, { totalHurt: 4999 }, false],
  ['a milestone that is just reached', NorthFish_shilian, SC_23802, { totalHurt: 5000 }, true],
  [
    'a milestone that is claimed',
    NorthFish_shilian,
    SC_23802,
    { totalHurt: 5000, rewardList: [1001] },
    false,
  ],
  [
    'the second day of the first recharge',
    NorthFish_shouchong,
    SC_23804,
    { buy: 1, actDay: 2, rewardList: [1] },
    true,
  ],
  ['the day after it', NorthFish_shouchong, SC_23804, { buy: 1, actDay: 2, rewardList: [1, 2] }, false],
  ['a first recharge to come', NorthFish_shouchong, SC_23804, { actDay: 2 }, false],
  ['a blessing to draw', NorthFish_cifu, SC_23800, { hasDrawNum: 1, recharge: 6 }, true],
  ['a blessing for more purchases', NorthFish_cifu, SC_23800, { hasDrawNum: 1, recharge: 5 }, false],
  ['the grand blessing', NorthFish_cifu, SC_23800, { hasDrawNum: 1, rewardList: SIX_BLESSINGS }, true],
  ['a free day of the week card', north_fish_weekCard, SC_23808, { actDay: 1 }, true],
  [
    'a paid day of it',
    north_fish_weekCard,
    SC_23808,
    { buy: 1, buyReward: 1, actDay: 1, freeList: [1001] },
    true,
  ],
  [
    'the reward of its purchase',
    north_fish_weekCard,
    SC_23808,
    { buy: 1, actDay: 1, freeList: [1001], buyList: [1001] },
    true,
  ],
  ['a week card with nothing due', north_fish_weekCard, SC_23808, { actDay: 1, freeList: [1001] }, false],
  ['a race', north_fish_run, SC_23812, { num: 1 }, true],
  ['no race any more', north_fish_run, SC_23812, { num: 0 }, false],
])('%s', async (_, dot, message, values, expected) => {
  await hear(message, values);
  expect(isLit(dot)).toBe(expected);
});

test('a token that comes into the bag lights the blessing', async () => {
  await hear(SC_23800, { recharge: 6 });
  expect(isLit(NorthFish_cifu)).toBe(false);
  // The recharge was already sufficient but there was no draw, so the token is what was lacking.
  // No further message is sent by the test.
  game.player.grant([[1, TOKEN, 1]]);
  await game.settle();
  expect(isLit(NorthFish_cifu)).toBe(true);
});

test('on the last day of the blessing purchases bring one, too', async () => {
  restartActivity(game.zone, NorthFish_cifu, { days: 2 });
  await game.settle();
  const bought = { recharge: 128, blessList: [1001] };
  await hear(SC_23800, bought);
  expect(isLit(NorthFish_TianGuanCifu)).toBe(false);
  // The same purchases are told again after the restart, so only the time left differs between the
  // two expectations.
  restartActivity(game.zone, NorthFish_cifu, { days: HALF_A_DAY });
  await game.settle();
  await hear(SC_23800, bought);
  expect([NorthFish_TianGuanCifu, NorthFish_cifu].map(isLit)).toEqual([true, true]);
  // Two dots are lit, yet the main one is expected to show 1 and not their sum.
  expect(ReddotMgr.getValue(north_fish_main)).toBe(1);
  const targets = NorthFishVo.gInst().getTianGuancifuCfgArr();
  // The claimed target 1001 moves behind those that are not claimed.
  expect(targets.map(({ ID }) => ID)).toEqual([1002, 1003, 1004, 1001]);
});
