/*
 * Plays the bond through the real screens of one player, while a second one, 梅, acts by sending
 * messages to the same zone. A fresh game is started before each test, so the variables below
 * never carry anything over. Most tests first reach a bond with the helpers publish and bond, then
 * tap through the screens and compare what can be read there with the store or the messages
 * received. Where waiting would take too long, they move the calendar or send a message to the
 * player directly.
 */
import { type Game, startGame } from '@test/harness/Game';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { DAY } from '@/core/time/duration';
import { SC_312 } from '@/player/Email/Email.messages';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { RINGS } from './items';
import {
  CS_31941,
  CS_31945,
  CS_31955,
  CS_31959,
  CS_31963,
  SC_31940,
  SC_31956,
  SC_31960,
  SC_31966,
  SC_31968,
} from './XianYuan.messages';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

const { xianYuan_Main, xianYuan_baseView, xianYuan_lizeng } = UIConstEnum;
const { Running, Done, Claimed } = TaskState;
const { Ready, Open, Taken } = PrizeState;
const [SILVER = 0, JADE_RING = 0] = RINGS;
/**
 * The sixth row of the daily tasks: open two items.
 */
const OPEN_ITEMS = 6;
/**
 * The first step of the first chain of achievements; step 102 names it as the one before.
 */
const FIRST_STEP = 101;
/**
 * Passes between taps whose tips are read one after the other, and also gives the zone time for a
 * beat after the calendar has been moved.
 */
const SECONDS_OF_TIP = 4;
const RECONNECTED = 12;

let game: Game;
let client: TestClient;
let plum: Player;
// The second player joins the zone of the game just started, so the game has to come first.
beforeEach(async () => {
  game = await startGame();
  client = TestClient.withRole(game.zone, '梅');
  plum = client.player;
  await game.open(xianYuan_Main);
});

const tip = () => game.read('FloatTipsView');
/**
 * Counts silver rings in the bag of the player on the screen, not in that of the partner.
 */
const rings = () => CommonUtils.getItemCount(SILVER);

/**
 * Makes an offer with the first choice of rank and the first ring, going from the main view over
 * the wall to the form.
 */
async function publish(): Promise<void> {
  await game.tap('XianYuanView.com_right.img_touch');
  await game.tap('XianYuanQiangView.btn_fabu');
  await game.tap('XianYuanFbView.list_limit[0]');
  await game.tap('XianYuanFbView.list_jiezhi[0].txt_desc');
  await game.tap('XianYuanFbView.btn_fabu');
}

/**
 * The player offers and the partner accepts, so the bond is made by the message of the second
 * client. The tap beside leaves the main view in front, where the tests go on.
 */
async function bond(): Promise<void> {
  await publish();
  client.ask(CS_31945, { hid: game.player.id, ring: 1 });
  await game.settle();
  await game.tapBeside();
}

/** Takes what a button gives, and looks at it. */
async function take(button: string): Promise<void> {
  // The reward window has to be closed again, since it would lie over the next button.
  await game.tap(button);
  expect(game.sees('ViewReward')).toBe(true);
  await game.tapBeside();
}

test('two bond over an offer, share ring, tree, task and gift until every dot is out, and part', async () => {
  await bond();
  // The silver ring has gone into the bond, so none is left in the bag.
  expect([game.read('XianYuanView.baseBg'), game.read('XianYuanView.com_right'), rings()]).toEqual([
    '仙缘1级',
    '梅 在线',
    0,
  ]);
  await game.tap('XianYuanView.com_leftRing.img_touch');
  await take('XianYuanJieziUplevelView.list[0].btn_lingqu');
  await game.tapBeside();

  await game.tap('XianYuanView.btn_xuyuanshu');
  await take('XianYuanXuYuanShuView.btn_ten');
  // What is won is random and so is the number of wishes left, so only the form of the text is
  // fixed.
  expect(game.read('XianYuanXuYuanShuView.baodi')).toMatch(/^保底 \d+$/);

  await game.tap('XianYuanBaseView.baseBg.tabList[2]');
  // Reaches the goal of 2 for the player alone. The reward is taken only after the partner has
  // reported the same, because both have to be done.
  report(game.player, TaskKind.UseItem, 2);
  await game.settle();
  expect(XianYuanVo.gInst().getTaskArr()[0]?.LingquState).toBe(1);
  report(plum, TaskKind.UseItem, 2);
  await game.settle();
  await take('XianYuanTaskView.list[0].btn_lingqu');
  client.ask(CS_31963, { taskId: OPEN_ITEMS });
  // Each partner's claim adds 20 to the shared experience. Two claims make 40, which is still
  // below the 60 that level 1 takes.
  expect(client.latest(SC_31960)?.formTiesData?.exp).toBe(40);

  await game.tap('XianYuanBaseView.baseBg.tabList[1]');
  await game.tap('XianYuanLiZengView.com_own.btn_cost');
  await take('XianYuanLiZengView.com_own.btn_lingqu');
  // The partner claims the gift that the player has bought; type 0 means the gift, type 1 what it
  // brings its buyer.
  client.ask(CS_31955, { type: 0 });
  expect(client.latest(SC_31956)?.rewardGift).toBe(1);
  expect(ReddotMgr.getValue(ReddotEnum.xianyuan_red)).toBe(0);

  await game.tap('XianYuanBaseView.baseBg.btnCloseBase');
  // The partner ends the bond, yet the player's screen changes too and his silver ring is back in
  // the bag.
  client.ask(CS_31959, {});
  await game.settle();
  expect([game.read('XianYuanView.baseBg'), client.latest(SC_31940)?.formTiesData, rings()]).toEqual([
    '仙缘',
    null,
    1,
  ]);
});

test('nobody bonds with himself, above his rank, without a ring, or twice', async () => {
  await publish();
  await game.wait(SECONDS_OF_TIP);
  // Without a rank the player falls short of the offer that asks for level 3. His own offer is
  // first on the wall.
  game.player.role.vipLevel = 0;
  await game.tap('XianYuanQiangView.list[0].btn_jieyuan');
  expect(tip()).toBe('不可和自己结缘');
  await game.wait(SECONDS_OF_TIP);
  await game.tap('XianYuanQiangView.list[2].btn_jieyuan');
  expect(tip()).toBe('对方要求至尊3级可结缘');
  await game.tap('XianYuanQiangView.list[1].btn_jieyuan');
  // The tap shows the item instead of choosing it, so no ring is chosen and the button below is
  // refused.
  await game.tap('XianYuanJieYuanView.list[0].boxBtn');
  expect(game.sees('ItemTips')).toBe(true);
  await game.tapBeside();
  await game.wait(SECONDS_OF_TIP);
  await game.tap('XianYuanJieYuanView.btn_jieyuan');
  expect(tip()).toBe('未选择缘戒');

  // The partner accepts the player's offer while his window for another one is still open. His
  // confirmation then comes too late.
  client.ask(CS_31945, { hid: game.player.id, ring: 1 });
  await game.wait(SECONDS_OF_TIP);
  await game.tap('XianYuanJieYuanView.btn_jieyuan');
  expect(tip()).toBe('已经结缘');
  expect(game.read('XianYuanQiangView.list')).not.toContain(game.player.role.name);
});

test('an offer that somebody else has taken is gone from the wall once the player hears so', async () => {
  client.ask(CS_31941, { vipLv: 0, ring: 1 });
  await game.tap('XianYuanView.com_right.img_touch');
  await game.tap('XianYuanQiangView.list[0].btn_jieyuan');
  await game.tap('XianYuanJieYuanView.list[0].boxBtn');
  // A third player takes the offer after the ring has been chosen but before it is confirmed, so
  // the refusal can only come from the zone. The ring count of 1 afterwards shows that nothing was
  // paid.
  TestClient.withRole(game.zone, '兰').ask(CS_31945, { hid: plum.id, ring: 1 });
  await game.tap('XianYuanJieYuanView.btn_jieyuan');
  expect([tip(), rings()]).toEqual(['对方已与他人结缘', 1]);
  expect(game.read('XianYuanQiangView.list')).not.toContain('梅');
});

test('when the last offer behind all others has been taken, the wall shows its first ones', async () => {
  for (const name of ['甲', '乙', '丙'])
    TestClient.withRole(game.zone, name).ask(CS_31941, { vipLv: 0, ring: 1 });
  await game.tap('XianYuanView.com_right.img_touch');
  // Goes on until the wall holds a single offer, which the check on the others makes sure of.
  // Should the number of offers in the game change, the number of pages here has to follow.
  for (let page = 0; page < 3; page++) await game.tap('XianYuanQiangView.btn_shuaxin');
  const [offer, ...others] = XianYuanVo.gInst().getJieYuanListData();
  expect(others).toEqual([]);
  await game.tap('XianYuanQiangView.list[0].btn_jieyuan');
  await game.tap('XianYuanJieYuanView.list[0].boxBtn');
  // Takes the only offer left on this page. Without a return to the first ones the wall would now
  // be empty.
  client.ask(CS_31945, { hid: offer?.formPlayer?.rid, ring: 1 });
  await game.tap('XianYuanJieYuanView.btn_jieyuan');
  expect(tip()).toBe('对方已与他人结缘');
  expect(game.read('XianYuanQiangView.list')).toContain('丙');
});

test('after a lost line the player still sees the offers to which he has gone on', async () => {
  await game.tap('XianYuanView.com_right.img_touch');
  await game.tap('XianYuanQiangView.btn_shuaxin');
  const offers = game.read('XianYuanQiangView.list');
  game.line?.cut();
  await game.wait(RECONNECTED);
  // Comparing the whole text shows that the reconnection hasn't brought the wall back to its first
  // page.
  expect(game.read('XianYuanQiangView.list')).toBe(offers);
});

test('a neighbour takes an offer, keeps pace with tasks and returns a gift', async () => {
  await publish();
  await game.tapBeside();
  await game.wait(40);
  expect(game.read('XianYuanView.baseBg')).toBe('仙缘1级');
  await game.open(UIConstEnum.chat_world);
  // The s flag lets the dots match line breaks, as the offer and the news of the bond are separate
  // messages in the list.
  expect(game.read('ChatView.list')).toMatch(/愿寻一位有缘人同修.*与.*结下仙缘/s);
  ViewMgr.close(UIConstEnum.chat_world);
  // Only the player's progress is reported; the reward can still be taken, because the neighbour
  // keeps pace.
  report(game.player, TaskKind.UseItem, 2);
  await game.open(xianYuan_baseView);
  await take('XianYuanTaskView.list[0].btn_lingqu');
  await game.open(xianYuan_lizeng);
  await game.tap('XianYuanLiZengView.com_own.btn_cost');
  // The gift ends as the second day from now begins. With 45 hours left, about three hours of the
  // current day have passed.
  expect(game.read('XianYuanLiZengView.com_other.txt_time')).toBe('剩余时间：1天21时');
  await take('XianYuanLiZengView.com_own.btn_lingqu');
  await take('XianYuanLiZengView.com_other.btn_lingqu');
  // Moves past the end of both gifts, so the next beat ends them and the player can buy again.
  game.zone.calendar.time += 2 * DAY;
  await game.wait(SECONDS_OF_TIP);
  expect(game.read('XianYuanLiZengView.com_other')).toContain('等待对方赠送');
  await game.tap('XianYuanLiZengView.com_own.btn_cost');
  await take('XianYuanLiZengView.com_own.btn_lingqu');
});

// The endings are functions because this list is built before any game has been started; they read
// the variables only when called.
test.each([
  ['the two part', () => client.ask(CS_31959, {})],
  ['it runs out', () => (game.zone.calendar.time += 2 * DAY)],
])('what a gift brings and nobody has claimed reaches both by mail when %s', async (_, end) => {
  await bond();
  XianYuanCtrl.gInst().CG31961();
  await game.settle();
  // The spies come after the purchase, so they see just what the ending sends. The player is owed
  // what his gift brings him, the partner the gift itself.
  const posts = [game.player, plum].map((player) => vi.spyOn(player, 'send'));
  end();
  await game.wait(SECONDS_OF_TIP);
  const gift = expect.objectContaining({ mail: expect.objectContaining({ title: '仙缘礼赠' }) });
  for (const post of posts) expect(post).toHaveBeenCalledWith(SC_312, gift);
});

test('a reminder goes to the partner, and not again too soon', async () => {
  await bond();
  await game.open(xianYuan_lizeng);
  await game.tap('XianYuanLiZengView.btn_tixing');
  expect(tip()).toContain('已提醒对方');
  // The length of the private chat counts the messages that really went out, whatever the tip
  // says.
  expect(ChatCtrl.gInst().privateMap.get(plum.id)).toHaveLength(1);
  await game.tap('XianYuanLiZengView.btn_tixing');
  expect(tip()).toContain('请勿频繁提示');
  // Once the window has been closed and opened again a reminder goes through, and the count rises
  // to 2.
  await game.tap('XianYuanBaseView.baseBg.btnCloseBase');
  await game.open(xianYuan_lizeng);
  await game.tap('XianYuanLiZengView.btn_tixing');
  expect(ChatCtrl.gInst().privateMap.get(plum.id)).toHaveLength(2);
  await game.open(UIConstEnum.chat_private);
  expect(game.read('ChatView.headList[0]')).toContain('梅');
});

test('a partner who has left is seen to be away, and for how long', async () => {
  await bond();
  client.close();
  await game.wait(3);
  expect(game.read('XianYuanView.com_right.txt_line')).toContain('离线');
  // A day, an hour and a minute ago. Sending this time directly saves waiting for more than a day.
  const logoutTime = game.zone.time - DAY - 3660;
  game.player.send(SC_31968, { hid: plum.id, logoutTime, ring: 2, person: plum.card });
  await game.settle();
  expect(game.read('XianYuanView.com_right.txt_line')).toBe('离线01天01时');
});

// The player can claim only if he is done and the partner is done or has claimed. His own claim
// counts as taken only if the partner is finished too, and a partner without an entry counts as
// not done.
test.each([
  [Done, Done, Ready],
  [Done, Claimed, Ready],
  [Claimed, Done, Taken],
  [Claimed, Running, Open],
  [Running, Done, Open],
  [Done, null, Open],
])('a task in the states %s and %s of both is in the state %s for the player', async (own, other, state) => {
  await bond();
  // Its parameter state hides the expected state of the test. Null sends an empty list, as if the
  // task had never been started.
  const taskOf = (player: Player, state: TaskState | null, cover: number) =>
    game.player.send(SC_31966, {
      hid: player.id,
      cover,
      taskInfo: state === null ? [] : [{ id: FIRST_STEP, state }],
    });
  taskOf(game.player, own, 1);
  taskOf(plum, other, 0);
  await game.settle();
  const store = XianYuanVo.gInst();
  expect(store.getcjTaskState(FIRST_STEP)).toBe(state);
  // Step 102 appears as soon as step 101 is no longer open, whether its reward is still waiting or
  // already taken.
  expect(store.getCJTaskArr().some(({ id }) => id === FIRST_STEP + 1)).toBe(state !== Open);
  expect(ReddotMgr.getValue(ReddotEnum.xianyuan_cj_red)).toBe(Number(state === Ready));
});

test('a pack with a ring is offered until the player has got that ring', async () => {
  const isOffered = () => XianYuanVo.gInst().getIsShowGift([JADE_RING]);
  expect([isOffered(), XianYuanVo.gInst().getIsShowGift([])]).toEqual([true, true]);
  // The bond uses ring number 1, the silver one, so it is the jade ring granted here that ends the
  // offer.
  game.player.grant([[1, JADE_RING, 1]]);
  await bond();
  expect(isOffered()).toBe(false);
});
