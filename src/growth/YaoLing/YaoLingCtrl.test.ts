/*
 * Plays the controller in a started game, sending requests and reading back spirits, dots and item
 * counts. Answers come later, which is why ask settles the game before a result is read, and a
 * payment needs some seconds of game time as well.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Clock } from '@/layer/time/Clock';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Refining } from './refining';
import { crystalOf, SAND } from './spirits';
import { YaoLingCtrl } from './YaoLingCtrl';

const CHILI = 102;
const FIRE = 1;
const FREE_GIFT = 1;
const PAYMENT_SECONDS = 3;
const DAY_MS = 86_400_000;
const { yaoLing, yaoLingStar, yaoLingLevel, yaoLingTalents, yaoLingGift } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => YaoLingCtrl.gInst();
const chili = () => store().getYaoLingData(CHILI);
const dots = (...keys: number[]) => keys.map((key) => ReddotMgr.getValue(key));

async function ask(request: () => void): Promise<void> {
  request();
  await game.settle();
}

async function takeSteps(steps: number): Promise<void> {
  for (let step = 0; step < steps; step++) {
    // A spirit that isn't awake has no record yet, so its first step is priced as star 1, stage 0.
    const { star = 1, starStage = 0 } = chili() ?? {};
    // Grants what the next step costs, so the request can be paid whatever was spent before.
    game.player.grant(store().getCurStarConfig(CHILI, star, starStage)?.cost ?? []);
    await ask(() => store().CS_23901(CHILI));
  }
}

test('the first gift wakes a spirit; after five stages comes its next star, which opens a slot for a talent', async () => {
  await ask(() => store().CS_23909(FREE_GIFT));
  await game.tapBeside();
  expect(dots(yaoLing, yaoLingStar, yaoLingGift)).toEqual([1, 1, 0]);
  await ask(() => store().CS_23901(CHILI));
  const progress = () => [chili()?.star, chili()?.starStage, chili()?.entryList.length];
  expect([progress(), dots(yaoLingStar, yaoLingLevel)]).toEqual([
    [1, 1, 1],
    [0, 1],
  ]);
  await takeSteps(4);
  expect([progress(), game.sees('YaoLingResult')]).toEqual([[1, 5, 1], false]);
  // The sixth step in all leaves stage 5 of star 1 for stage 1 of star 2, and the list of talents
  // grows from one to two.
  await takeSteps(1);
  expect(progress()).toEqual([2, 1, 2]);
});

test('kept talents stay as they are and make a refine dearer; one always stays free', async () => {
  await takeSteps(6);
  game.player.grant([[1, SAND, 100]]);
  await game.settle();
  expect(dots(yaoLingTalents)).toEqual([1]);
  await ask(() => store().CS_23907(CHILI, Refining.Normal));
  // A refine with nothing kept takes 8 of the 100.
  expect(CommonUtils.getItemCount(SAND)).toBe(92);
  const [kept] = chili()?.entryList ?? [];
  await ask(() => store().CS_23905(CHILI, 1, 1));
  // With two talents and one kept, keeping the other is refused: its lock stays 0.
  await ask(() => store().CS_23905(CHILI, 2, 1));
  expect(chili()?.entryList.map(({ lock }) => lock)).toEqual([1, 0]);
  // One kept talent raises the price from 8 to 12, and 92 - 12 leaves the 80 expected below.
  expect(store().costOfRefining(CHILI, Refining.Normal)).toMatchObject([{ id: SAND, count: 12 }]);
  await ask(() => store().CS_23907(CHILI, Refining.Normal));
  expect([CommonUtils.getItemCount(SAND), chili()?.entryList[0]]).toEqual([80, { ...kept, lock: 1 }]);
});

test('a resonance waits for the last of all spirits', async () => {
  for (const { ID, type } of Object.values(Config.yllx_268)) {
    // Checked before each spirit is raised, so even with just the last one to go both levels must
    // still be 0.
    expect([store().gmLv, store().getGongMingLevel()]).toEqual([0, 0]);
    game.player.grant([[1, crystalOf(type), 30]]);
    store().CS_23901(ID);
    for (let level = 0; level < 10; level++) {
      game.player.grant(store().getLevelConfig(ID, level).cost);
      store().CS_23903(ID);
      await game.settle();
    }
  }
  expect([store().gmLv, store().getGongMingLevel(), store().getIsAdd(FIRE, 1)]).toEqual([1, 10, true]);
});

test('the ladder opens gift by gift, free or bought, and begins anew at 08:00', async () => {
  // Gift 3 is asked for while gift 1 is untaken, so the list stays empty.
  await ask(() => store().CS_23909(FREE_GIFT + 2));
  expect(store().giftList).toEqual([]);
  await ask(() => store().CS_23909(FREE_GIFT));
  expect([store().giftList, dots(yaoLingGift)]).toEqual([[FREE_GIFT], [0]]);
  RoleCtrl.gInst().CS_135(rowIn(Config.yllz_268, FREE_GIFT + 1).czsp);
  await game.wait(PAYMENT_SECONDS);
  // The dot lights again because the bought gift opens a free one.
  expect([store().giftList, dots(yaoLingGift)]).toEqual([[FREE_GIFT, FREE_GIFT + 1], [1]]);
  // A full day passes 08:00 from whatever hour the test starts.
  Clock.gInst().set(Clock.gInst().now + DAY_MS);
  await game.wait(3);
  expect(store().giftList).toEqual([]);
});
