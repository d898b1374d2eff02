/*
 * Plays hatching through a whole game: requests go out by the client's own functions, and the
 * tests then look at the bag, the pets, the open views and the red dots. Each test starts from a
 * new game with plenty of jade. After a request or a grant the game has to settle before anything
 * is read, since the answer arrives later.
 */
import { type Game, startGame } from '@test/harness/Game';
import { giveDailyPrivilege } from '@zone/core/role';
import { beforeEach, expect, test } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { FuSangShuCtrl } from '@/pets/FuSangShu/FuSangShuCtrl';
import { kindCalled } from '@/pets/YiShou/kinds';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { STONES } from '@/tables/GoodsList';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { HatchPayment } from './FuHua.messages';
import { draw } from './FuHua.zone';
import { fuhuaCtrl } from './fuhuaCtrl';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType } from './IncubationType';
import { requestHatch } from './requestHatch';

const { Advanced, Friendly, CampJiuLi, Points } = IncubationType;
/**
 * These are kinds of currency, granted with 0 as their id. Eggs are granted as kind 1 with their
 * own id.
 */
const [JADE, POINTS, FRIENDSHIP] = [4, 8, 10];
const [SPIRIT_EGG, JIULI_EGG] = [1301, 1304];
const WATER = 2;
const DAY_MS = 86_400_000;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  game.player.grant([[JADE, 0, 1_000_000]]);
  await game.wait(1);
});

const pets = () => [...YiShouCtrl.gInst().yiShouData.values()];
const kinds = () => pets().map(({ base_id }) => base_id);
const drawn = (type: IncubationType) =>
  fuhuaVo
    .gInst()
    .getCardRewardArr(type)
    .map(({ item }) => item?.configId);
const held = CommonUtils.getItemCount;

/**
 * Goes the way of the page's buttons, so it may end in a question or a hint instead of a hatch.
 */
async function hatch(type: IncubationType, count: number): Promise<void> {
  requestHatch(type, count);
  await game.settle();
}

/** The kinds that a hatch brings into the bag. */
async function hatched(type: IncubationType, count: number): Promise<number[]> {
  // Relies on new pets being added at the end: with 3 pets before, the slice starts at the fourth.
  const before = pets().length;
  await hatch(type, count);
  return kinds().slice(before);
}

test('eggs are hatched as long as they last, then jade is asked for; the pets are those that were drawn', async () => {
  game.player.grant([[1, SPIRIT_EGG, 10]]);
  await game.settle();
  const gained = await hatched(Advanced, 10);
  expect([gained.length, gained]).toEqual([10, drawn(Advanced)]);
  // Ten hatches bring 100 points, and the ten paid with jade below bring the next 100.
  expect([held(SPIRIT_EGG), held(POINTS)]).toEqual([0, 100]);
  const jade = held(JADE);
  await hatch(Advanced, 10);
  expect(game.read('ViewComAlert')).toContain('是否使用2800仙玉进行10次孵化');
  await game.tap('ViewComAlert.okBt');
  expect([held(JADE), held(POINTS)]).toEqual([jade - 2800, 200]);
});

test('the tutorial gets the pets that it looks for', async () => {
  // There are no eggs yet, so the first call only asks for jade, and the pets come after the tap
  // on the button.
  expect(await hatched(Advanced, 10)).toEqual([]);
  await game.tap('ViewComAlert.okBt');
  // Sent past the question, and without an egg in the bag: this is the free hatch of the day.
  fuhuaCtrl.gInst().sendFuhua({ type: Advanced, count: 1, costType: HatchPayment.Eggs });
  await game.settle();
  expect(kinds()).toContain(304060);
  expect(kinds().at(-1)).toBe(404080);
});

test('who dismisses what he has hatched first gets back no levels, as he has paid for none', async () => {
  const [owned, stones] = [pets().length, held(STONES)];
  fuhuaCtrl.gInst().sendFuhua({ type: Advanced, count: 10, costType: HatchPayment.Currency });
  await game.settle();
  // Only the newly hatched pets with three stars are dismissed, so the ones owned before stay out
  // of the count.
  const small = pets()
    .slice(owned)
    .filter(({ star }) => star === 3);
  FuSangShuCtrl.gInst().CS_1373({ guidList: small.map(({ id }) => id) });
  await game.settle();
  expect(pets()).toHaveLength(owned + 10 - small.length);
  expect(held(STONES)).toBe(stones);
});

test('a camp hatches its own pets, shown among other rewards', async () => {
  game.player.grant([[1, JIULI_EGG, 10]]);
  await game.settle();
  await hatched(CampJiuLi, 10);
  // Looks at the second to the seventh of the ten newest pets; the first and the last three are
  // not checked for their camp.
  expect(
    new Set(
      pets()
        .slice(-9, -3)
        .map(({ realm }) => realm),
    ),
  ).toEqual(new Set([WATER]));
  expect(game.sees('ViewReward')).toBe(true);
});

test('what is missing explains itself, and nothing hatches', async () => {
  expect(await hatched(Friendly, 1)).toEqual([]);
  expect(game.read('ItemTips')).toContain('友情点');
});

test('points summon only for those who have the daily privilege', async () => {
  game.player.grant([[POINTS, 0, 1000]]);
  await game.settle();
  // The points suffice from the start, so the missing privilege alone is what stops this hatch.
  expect(await hatched(Points, 1)).toEqual([]);
  expect(game.read('FloatTipsView')).toContain('购买【每日特权】可解锁积分召唤');
  giveDailyPrivilege(game.player);
  await game.settle();
  expect(await hatched(Points, 1)).toHaveLength(1);
});

test('one platform sells eggs instead of hatching for jade', async () => {
  LoginParams.gInst().platformName = 'kova_qudao';
  await hatch(Advanced, 10);
  expect(game.read('ViewComAlert')).toContain('是否使用2800仙玉购买10个异兽蛋');
  // Confirming only buys the eggs; a second request is needed to hatch them.
  await game.tap('ViewComAlert.okBt');
  expect(held(SPIRIT_EGG)).toBe(10);
  expect(await hatched(Advanced, 10)).toHaveLength(10);
});

test('red dots: a free hatch each morning, many hatches once camps have opened, points until they are looked at', async () => {
  const { fuhua_meireimianfei, fuhua_gaojiTen, fuhua_youqin, fuhua_jifen, fuhua_zhujiemianjiantou } =
    ReddotEnum;
  const dots = () =>
    [fuhua_meireimianfei, fuhua_gaojiTen, fuhua_youqin, fuhua_jifen, fuhua_zhujiemianjiantou].map((key) =>
      ReddotMgr.getValue(key),
    );
  // In the order of `dots`: the free hatch and the unseen points are lit, the rest is dark.
  expect(dots()).toEqual([1, 0, 0, 1, 0]);
  fuhuaCtrl.gInst().sendFuhua({ type: Advanced, count: 1, costType: HatchPayment.Eggs });
  fuhuaVo.gInst().rememberLookAtPoints();
  game.player.grant([[FRIENDSHIP, 0, 1000]]);
  await game.settle();
  // The hint in the city is lit by friendship already, while the dot for friendship itself still
  // waits for the camps to open.
  expect(dots()).toEqual([0, 0, 0, 0, 1]);
  leadTo(game.player, 1005);
  await game.reload();
  await game.enter();
  expect(dots()).toEqual([0, 0, 1, 0, 1]);
  // A day later the free hatch is back, and the points are unseen again because the look was
  // stored under the day's own key.
  Clock.gInst().set(Clock.gInst().now + DAY_MS);
  await game.reload();
  await game.enter();
  expect(dots()).toEqual([1, 0, 1, 1, 1]);
});

test('pets that only come from others never hatch', () => {
  // Draws straight from the zone's function, as a sample of 500 needs no requests.
  const hatched = new Set(Array.from({ length: 500 }, () => draw(Points)));
  expect(hatched).toContain(kindCalled('kun'));
  expect(hatched).not.toContain(kindCalled('dapeng'));
});
