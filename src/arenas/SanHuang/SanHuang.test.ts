/*
 * Plays the seats through a started game, with taps and texts on the client side and the zone's
 * own functions where a situation has to be forced. Each test begins with a new game that has the
 * rooms open. Weakening a player decides battles, and moving the clock skips protection and
 * waiting times. Where the clock is set by hand, a settle or a wait has to follow before the
 * client is read, since messages and beats need their turn.
 */
import { type Game, startGame } from '@test/harness/Game';
import { weaken } from '@test/harness/weaken';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { host } from '@/layer/host/currentHost';
import { HostEvent } from '@/layer/host/Host';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CS_10255, CS_10257, SC_10260 } from './SanHuang.messages';
import { SanHuangCtrl } from './SanHuangCtrl';
import { SanHuangView } from './SanHuangView';
import { SeatList } from './SeatState';
import { earn, endSeat, freePlacesIn, seatOf, seatStranger, tellRoomToAll, timeOf } from './seats.zone';

/**
 * Ten minutes, well beyond the protection of a new seat, so that a weak holder has been robbed by
 * then.
 */
const PEACE_MS = 600_000;
/**
 * The five minutes in which a new holder cannot be robbed, as in the table of constants.
 */
const SAFE_MS = 300_000;
/**
 * One second more than the 30 that a holder has to wait before he changes seats.
 */
const MOVE_REST = 31;
const PAID = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Leads the player far enough along the main line before the rooms are opened.
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.sanhuang);
});

const ctrl = () => SanHuangCtrl.gInst();
const ownSeat = () => ctrl().getRoleInfo(game.player.id);
const held = () => ctrl().updateRoomInfo(SeatList.Held);
/**
 * Gives the highest seat from 1 to 7 that is taken, or free, as asked. The mortal seat 8 is left
 * out, since nobody can be robbed there. An unknown room or one without such a seat gives
 * undefined.
 */
const seatIn = (roomId: number, taken: boolean) =>
  [1, 2, 3, 4, 5, 6, 7].findLast(
    (seat) =>
      taken ===
      ctrl()
        .getRoomInfo(roomId)
        ?.placeInfo.some(({ index }) => index === seat),
  );

/**
 * Goes the whole way of a player: the holder, the tick for taking his seat if wanted, the rob
 * button, the formation and the skipped battle. Who wins depends on the strengths set before.
 */
async function rob(seat: number, takesSeat = false): Promise<void> {
  await game.tap(`SanHuangView.role${seat}.holderBtn`);
  if (takesSeat) await game.tap('SanHuangChallengeView.gouBtn');
  await game.tap('SanHuangChallengeView.lueBtn');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
}

/**
 * Works directly on the zone. The old seat ends first, because a holder has one seat at a time.
 */
function moveTo(room: number, holder: Player): void {
  const seat = seatOf(holder);
  if (seat) endSeat(seat);
  const place = freePlacesIn(game.zone).find(({ roomId }) => roomId === room);
  seatStranger(holder, room, place?.index ?? 0);
}

test('whoever robs a seat and takes it sits there afterwards, and earns by the minute', async () => {
  const seat = seatIn(1, true) ?? 0;
  await rob(seat, true);
  expect(game.read('SanHuangBattleView')).toMatch(/功德： \+\d+/);
  await game.tap('MainLineChalRewardView.btn_next');
  expect(game.read(`SanHuangView.role${seat}`)).toContain(game.player.role.name);
  expect(game.read('SanHuangView.leijigongde1Lb')).toContain('累计功德：0');
  // One full minute and three seconds to spare, so exactly one payment has come. The 4 is the
  // merit that the table pays for seats 4 to 7.
  await game.wait(63);
  expect(game.read('SanHuangView.leijigongde1Lb')).toContain('累计功德：4');
});

test('after a lost rob, whoever comes into that room or another one is seen', async () => {
  // The free seats and the number of holders are taken before the battle, so the two arrivals sent
  // later can be counted against them.
  const [first = 0, second = 0] = [1, 2].map((room) => seatIn(room, false));
  const before = held().length;
  // Makes sure that the player loses, which leaves the robbed seat with its holder and the count
  // unchanged.
  weaken(game.player);
  await rob(seatIn(1, true) ?? 0);
  expect(game.read('SanHuangBattleView')).toContain('功德： +0');
  for (const [room, index] of [
    [2, second],
    [1, first],
  ] as const)
    game.player.send(SC_10260, {
      roomId: room,
      PlaceInfo: { index, hid: 5 + room, name: '兰', leftTime: 99 },
    });
  await game.settle();
  expect(held()).toHaveLength(before + 2);
});

test('a seat that the player is given is his at once', async () => {
  const index = seatIn(1, false);
  const PlaceInfo = { index, hid: game.player.id, name: '竹', leftTime: 99 };
  // Nothing but the message about the place is sent, so the client has to know the player by his
  // id.
  game.player.send(SC_10260, { roomId: 1, PlaceInfo });
  await game.settle();
  expect(ownSeat()?.index).toBe(index);
});

test('time in the background with the rooms closed leaves the seats as they were sent', async () => {
  ViewMgr.close(UIConstEnum.sanhuang);
  host().events.emit(HostEvent.Hidden);
  // The client misses 45 seconds. As the rooms are closed and sent anew on opening, taking those
  // seconds off again would make the time drop by far more than the two waited.
  Clock.gInst().set(Clock.gInst().now + 45_000);
  host().events.emit(HostEvent.Shown);
  await game.open(UIConstEnum.sanhuang);
  const [seat] = held();
  const sent = seat?.placeInfo.leftTime ?? 0;
  await game.wait(2);
  expect(sent - (held()[0]?.placeInfo.leftTime ?? 0)).toBeLessThan(4);
});

test('seats that are told during a stay in the background lose it only once', async () => {
  await game.tap(`SanHuangView.role${seatIn(1, false)}.joinBtn`);
  host().events.emit(HostEvent.Hidden);
  Clock.gInst().set(Clock.gInst().now + 45_000);
  // The room is told while the client is hidden, with times that already lack the 45 seconds.
  // Taking them off once more on return would leave the client about 45 behind the zone, where
  // less than 4 is allowed.
  tellRoomToAll(game.zone, 1);
  await game.settle();
  host().events.emit(HostEvent.Shown);
  await game.wait(2);
  expect(timeOf(game.player) - (ownSeat()?.leftTime ?? 0)).toBeLessThan(4);
});

test('everybody sees who has lost his seat to whom, and where that one sat before', async () => {
  const plum = TestClient.withRole(game.zone, '梅');
  const sister = plum.player;
  // The second client starts in room 2 and the player sits in room 1, so the robbery has to clear
  // a seat in a different room from the one it fills.
  const [from = 0, to = 0] = [2, 1].map((room) => seatIn(room, false));
  await game.tap(`SanHuangView.role${to}.joinBtn`);
  plum.ask(CS_10255, { roomId: 2, placeIndex: from });
  weaken(game.player);
  // Without this the robbery would fall into the protected minutes of the player's new seat.
  Clock.gInst().set(Clock.gInst().now + SAFE_MS);
  plum.ask(CS_10257, { roomId: 1, placeIndex: to, beRobHid: game.player.id, robPlaceState: true });
  await game.settle();
  const holders = () => held().map(({ roomId, placeInfo }) => [roomId, placeInfo.index, placeInfo.hid]);
  expect(ctrl().sanhuangData.revengeInfo).toMatchObject([{ hid: sister.id }]);
  // Exactly one entry is allowed: the robber on the new seat, with the old one in room 2 gone.
  expect(holders().filter(([, , hid]) => hid === sister.id)).toEqual([[1, to, sister.id]]);
  weaken(sister);
  Clock.gInst().set(Clock.gInst().now + PEACE_MS);
  // Now the robber is the weak one. After ten more minutes and a beat, no room may show her any
  // longer.
  game.zone.beat(sister);
  await game.settle();
  expect(holders().filter(([, , hid]) => hid === sister.id)).toEqual([]);
});

test('who was robbed finds the report, sees the battle again and finds the robber where he sits now', async () => {
  await game.tap(`SanHuangView.role${seatIn(1, false)}.joinBtn`);
  expect(ownSeat()).toBeDefined();
  weaken(game.player);
  // The weak player sits beyond his protection, so the next beats bring a robber; the seat is gone
  // and the report has its red dot.
  Clock.gInst().set(Clock.gInst().now + PEACE_MS);
  await game.wait(3);
  expect([ownSeat(), ReddotMgr.getValue(ReddotEnum.sanhuang_report)]).toEqual([undefined, 1]);
  await game.tap('SanHuangView.functions.reportBtn');
  await game.tap('SanHuangReportView.list[0].videoBtn');
  await game.skipBattle();
  await game.tapBeside();
  const [robber] = ctrl().sanhuangData.revengeInfo;
  // The place noted at the robbery is outdated from here on, so the button has to look for the
  // robber's present seat.
  moveTo(8, game.zone.find(robber?.hid ?? 0) as Player);
  await game.tap('SanHuangView.quickSearchBtn');
  await game.tap('SanHuangSearchView.revengeTab');
  await game.wait(1);
  await game.tap('SanHuangSearchView.list[0].goBtn');
  // Tabs count from 0, so 7 is room 8.
  expect([game.get(SanHuangView).tab.selectedIndex, game.read('SanHuangView')]).toEqual([
    7,
    expect.stringContaining(robber?.name ?? '?'),
  ]);
});

test('a move that was lost with the line is not made up for when the seat ends later', async () => {
  await game.tap(`SanHuangView.role${seatIn(1, false)}.joinBtn`);
  await game.wait(MOVE_REST);
  // Puts a waiting move in place by hand, as if its answer had never come. Leaving the seat must
  // not carry it out, so the player has to end up without one.
  ctrl().placeObj = { roomId: 1, placeIndex: seatIn(1, false) ?? 0 };
  await game.tap('SanHuangView.outBtn');
  await game.tap('ViewComAlert.okBt');
  expect(ownSeat()).toBeUndefined();
});

test('a seat is left for a free one, whose holder the player is then', async () => {
  const from = seatIn(1, false) ?? 0;
  await game.tap(`SanHuangView.role${from}.joinBtn`);
  await game.tap('SanHuangView.tab[1]');
  const to = seatIn(2, false) ?? 0;
  // Too early on purpose: the tap brings the tip and the player keeps his first seat. The same tap
  // works after the wait.
  await game.tap(`SanHuangView.role${to}.joinBtn`);
  expect(game.read('FloatTipsView')).toBe('问道30秒内不能更换位置');
  await game.wait(MOVE_REST);
  await game.tap(`SanHuangView.role${to}.joinBtn`);
  expect([ctrl().sanhuangData.roomId, ownSeat()?.index]).toEqual([2, to]);
});

test('merit pays the steps of the pass, and the purchase the rest of them', async () => {
  // 1,000 merit covers the steps at 450 and 900 but not the third at 1,350. It is earned in the
  // zone, so the client has to ask for its state afterwards.
  earn(game.player, { merit: 1_000, wisdom: 0 });
  ctrl().CS_10251();
  await game.settle();
  await game.tap('SanHuangView.functions.fivediBtn');
  await game.tap('SanHuangZlView.zhanling.itemList[0].grid');
  // The same object is read again after the purchase, so this relies on the controller changing
  // its data in place.
  const { sanhuangData } = ctrl();
  expect([sanhuangData.orderRewardId, sanhuangData.orderHighRewardId]).toEqual([[1, 2], []]);
  // Reward windows lie over the pass and may be several, so they are tapped away until none is
  // left.
  while (game.sees('ViewReward')) await game.tapBeside();
  // The first tap buys the pass and the second one, after the payment, claims. The first rewards
  // stay as they were, and the same two steps now count for the others too.
  await game.tap('SanHuangZlView.zhanling.getBtn');
  await game.wait(PAID);
  while (game.sees('VipLevelUpView')) await game.tapBeside();
  await game.tap('SanHuangZlView.zhanling.getBtn');
  expect([sanhuangData.orderRewardId, sanhuangData.orderHighRewardId]).toEqual([
    [1, 2],
    [1, 2],
  ]);
});
