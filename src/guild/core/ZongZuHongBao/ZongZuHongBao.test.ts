/*
 * Plays red packets through a started game, both by taps on the views and by messages from other
 * members. Before each test the game starts anew and plum joins the player's guild, so no packets
 * carry over. Tests of the views read texts and red dots; the others compare what the controller
 * or another client has received. After a message from another client, settle must run before the
 * game is read.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { GoodsKind } from '@zone/goods';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { CS_203 } from '@/player/Bag/Bag.messages';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CS_30027 } from '../ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { CS_30133, CS_30135, SC_30130, SC_30132, SC_30138 } from './ZongZuHongBao.messages';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

const HALF_AN_HOUR = 1_800;
const SEND = 1;
const FOR_TWO = 1003;
const ITEM = 3_700_001;
const { zongzu_hongbao, zongzu_hongbao_rec, zongzu_hongbao_send, chat_gang } = UIConstEnum;

let game: Game;
let plum: TestClient;
beforeEach(async () => {
  game = await startGame();
  plum = await joinGuild(game, '梅');
});

const packets = () => ZongZuHongBaoCtrl.gInst();
const isLit = (key: UIConstEnum) => ReddotMgr.getValue(key) > 0;

// The player starts with kinds 1001, 1002 and 1003 and sends the last one first, as it has just
// two shares.
test('packets are handed out one after the other, and whoever comes too late gets nothing', async () => {
  await game.open(zongzu_hongbao);
  await game.tap(`ZongZuHongBaoEntry.baseBg.tabList[${SEND}]`);
  expect(game.read('HongBaoSendView.countLb')).toBe('红包储量:3/20');
  await game.tap('HongBaoSendView.list[2]');
  game.player.grant([[1, 1001, 1]]);
  await game.settle();
  await game.tap('HongBaoShowView.sendBtn');
  expect(game.read('FloatTipsView')).toBe('发放红包成功');
  const { packet } = plum.latest(SC_30130) ?? {};
  expect([packet?.configId, game.read('HongBaoSendView.countLb')]).toEqual([FOR_TWO, '红包储量:2/20']);
  // Two more rounds of next and send use up the remaining two packets, after which the popup
  // closes and the red dot goes out.
  for (const step of ['nextBtn', 'sendBtn', 'nextBtn', 'sendBtn']) await game.tap(`HongBaoShowView.${step}`);
  expect([game.sees('HongBaoShowView'), isLit(zongzu_hongbao_send)]).toEqual([false, false]);

  // Plum and orchid take both shares, so the player's own tap in the chat comes too late.
  plum.ask(CS_30135, { id: packet?.id });
  const orchid = await joinGuild(game, '兰');
  orchid.ask(CS_30135, { id: packet?.id });
  await game.settle();
  expect(
    packets()
      .getRecData(packet?.id ?? 0)
      ?.rodList.map(({ money }) => money),
  ).toHaveLength(2);
  await game.open(chat_gang);
  await game.tap('ChatView.lowerList[0].packetImg');
  expect(game.read('FloatTipsView')).toContain('红包已被抢完');
});

// Plum's packet is the first of this game and so has id 1.
test('a share is grabbed from the chat, and the page of packets knows it', async () => {
  plum.ask(CS_30133, { configId: FOR_TWO });
  await game.settle();
  expect(isLit(zongzu_hongbao_rec)).toBe(true);
  await game.open(chat_gang);
  expect(game.read('ChatView.lowerList')).toContain('领取红包');
  await game.tap('ChatView.lowerList[0].packetImg');
  await game.tapBeside();
  expect(game.read('ChatView.lowerList')).toContain('已领取');
  await game.tap('ChatView.baseBg.btnCloseBase');
  await game.open(zongzu_hongbao);
  // The share is random, so it is read from the controller; the 300 before it is the whole sum of
  // kind 1003.
  const share = packets().shareOf(1) ?? 0;
  expect(game.read('HongBaoRecView.list[0]')).toBe(`梅的红包 300 ${share}`);
  expect([game.read('HongBaoRecView.countLb'), isLit(zongzu_hongbao_rec)]).toEqual([
    '今日领取红包次数：1/10',
    false,
  ]);
});

// The bag starts with two of the item. The first send leaves the popup open, the second closes it,
// and a third try gets only the tip.
test('packets of the bag go out as well, as long as there are any', async () => {
  await game.open(UIConstEnum.itemTips, BagCtrl.gInst().itemData[ITEM]);
  await game.tap('ItemTips.list.useComp.btnUse');
  await game.tap('HongBaoShowView.sendBtn');
  expect([game.sees('HongBaoShowView'), plum.latest(SC_30130)?.packet?.configId]).toEqual([true, 4001]);
  await game.tap('HongBaoShowView.sendBtn');
  expect([game.sees('HongBaoShowView'), packets().recData.size]).toEqual([false, 2]);
  await game.open(UIConstEnum.zongzu_hongbao_show, { configId: 4001, isBag: true });
  await game.tap('HongBaoShowView.sendBtn');
  expect(game.read('FloatTipsView')).toContain('数量不足');
});

// Type 0 adds a kind at the end and type 1 removes one of it. From 1001, 1002, 1003, 1003 a single
// 1003 goes, and the other stays. Removing 4001, which is not in the list, changes nothing.
test('the guild gives packets and takes them, one at a time', async () => {
  const owned = packets().getCurPackData();
  const tell = async (type: number, configId: number) => {
    game.player.send(SC_30138, { type, configId });
    await game.settle();
    return packets().getCurPackData();
  };
  expect(await tell(0, FOR_TWO)).toEqual([...owned, FOR_TWO]);
  expect(await tell(1, FOR_TWO)).toEqual([1001, 1002, FOR_TWO]);
  expect(await tell(1, 4001)).toEqual([1001, 1002, FOR_TWO]);
});

test('nobody grabs more than so many packets a day', async () => {
  plum.ask(CS_30133, { configId: FOR_TWO });
  await game.settle();
  // Puts the count at the daily limit of 10 directly, which spares the test ten packets.
  Object.assign(ZongZuBaseCtrl.gInst().myData?.personData ?? {}, { rodNum: 10 });
  packets().CS_30135(1);
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('今日抢红包已达上限');
  expect(packets().getPackIsRec(1)).toBe(false);
});

// Nobody asks for a packet here; they have to appear as time goes by.
test('the members of a guild go on handing out packets', async () => {
  const other = TestClient.withRole(game.zone, '竹');
  other.ask(CS_30027, { id: 0 });
  const known = () => {
    other.ask(NProtoNum.CS_30131);
    return other.latest(SC_30132)?.packList ?? [];
  };
  const latestId = () => known().at(-1)?.id ?? 0;
  // Twenty steps of 1,800 come to 36,000, which is ten hours in seconds. The beat after each step
  // lets the zone act on the new time.
  const letTimePass = () => {
    for (let deed = 0; deed < 20; deed++) {
      game.zone.calendar.time += HALF_AN_HOUR;
      other.beat();
    }
  };
  letTimePass();
  // Taken after a first stretch of time, so the second one must bring newer packets and not just
  // the first ones. With no packets at all it is 0.
  const before = latestId();
  letTimePass();
  expect(latestId()).toBeGreaterThan(before);
  // The last three differ in kind and in giver, so the members take turns and vary what they give.
  const latest = known().slice(-3);
  expect(new Set(latest.map(({ configId }) => configId)).size).toBe(3);
  expect(new Set(latest.map(({ menber }) => menber?.rid)).size).toBe(3);
});

// Without a guild the use of two items leaves the count as it was; after joining, the same request
// costs two and makes two packets.
test('all packets that are used at once go out, and without a guild all come back', () => {
  const other = TestClient.withRole(game.zone, '竹');
  // Counts for the player who came last, which is the client made above, so no other may join
  // before the final count.
  const owned = () => game.zone.keeperOf(GoodsKind.Item).count(game.zone.players.at(-1) as Player, ITEM);
  const before = owned();
  other.ask(CS_203, { id: ITEM, num: 2 });
  expect(owned()).toBe(before);
  other.ask(CS_30027, { id: 0 });
  other.ask(CS_203, { id: ITEM, num: 2 });
  other.ask(NProtoNum.CS_30131);
  // Only kind 4001 comes from the item, so packets of other members are left out of the count.
  const used = other.latest(SC_30132)?.packList.filter(({ configId }) => configId === 4001);
  expect([owned(), used?.length]).toEqual([before - 2, 2]);
});
