/*
 * Plays the activity through the client's screens against a zone, and checks what is read on them,
 * the store and the red dots. A new game is started before each test and its activities begun, so
 * no test builds on another. Goods are granted on the zone's side, while building, claiming and
 * buying go through taps. The waits are part of the tests: a floor needs time to drop and news
 * needs time to fly, and reading sooner would find the old state.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod, endActivity } from '@zone/core/activities';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import { CRYSTAL, PETAL } from './items';
import { CS_31853, SC_31852 } from './PengLaiGe.messages';
import { PengLaiGeTaView } from './PengLaiGeTaView';
import { PengLaiGeTower } from './PengLaiGeTower';
import { PengLaiGeVo } from './PengLaiGeVo';

const { PengLaiGe_Ta, PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget, PengLaiGe_DuiHuan } = UIConstEnum;
const TOWER = 'PengLaiGeTaView';
const TARGETS = 'PengLaiGeGeRenTargetView';
const EXCHANGE = 'PengLaiGeDuiHuanView';
/** Until a new floor stands. */
const DROPPED = 1;
/** Until news that was there before has made room in the sky. */
const FLOWN = 4;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  // Lets the messages about the begun activities arrive before a test opens a screen.
  await game.settle();
});

const store = () => PengLaiGeVo.gInst();
const isLit = (dot: ReddotEnum) => ReddotMgr.getValue(dot) > 0;

/**
 * The 1 marks the entry as an item. Settling afterwards lets the client learn of the goods,
 * without which a tap would find too few.
 */
async function give(id: number, count: number): Promise<void> {
  game.player.grant([[1, id, count]]);
  await game.settle();
}

/**
 * Ten crystals pay for one tap. The tower has to be open already, and the taps follow each other
 * without waiting for floors to drop.
 */
async function buildTen(times = 1): Promise<void> {
  await give(CRYSTAL, 10 * times);
  for (let time = 0; time < times; time++) await game.tap(`${TOWER}.btn_jianzao10`);
}

test('what one player builds, the other sees in floor, news, progress and rank', async () => {
  const friend = TestClient.withRole(game.zone, '梅');
  // Pays for exactly the 40 requests of ten builds that follow.
  game.zone.players.find(({ role }) => role.name === '梅')?.grant([[1, CRYSTAL, 400]]);
  await game.open(PengLaiGe_ServerTarget);
  // The zone may have floors and builds from the start, so both numbers are noted now and just the
  // growth is checked later.
  const floor = store().getCurFloor();
  const built = store().quanfuMubiaoInfo.serverFloor ?? 0;
  await game.open(PengLaiGe_Ta);
  for (let times = 0; times < 40; times++) friend.ask(CS_31853, { time: 10 });
  await game.wait(DROPPED);
  // Ten builds make a floor, so 400 builds add 40.
  expect(game.read(`${TOWER}.tower`)).toMatch(new RegExp(`${floor + 40}层.*梅`));
  expect(game.read(`${TOWER}.list_xiaoxi`)).toContain(`梅建成蓬莱阁第${floor + 40}层`);
  const { list_xiaoxi } = game.get(PengLaiGeTaView);
  const lines = list_xiaoxi.numItems;
  // No row of news has this id. It must not appear as a line, yet the list gets one shorter, since
  // it has taken the place of an older one.
  game.player.send(SC_31852, { msg: { brocastId: 987_654 } });
  await game.settle();
  expect(list_xiaoxi.numItems).toBe(lines - 1);
  await game.wait(FLOWN);
  expect(game.read(`${TOWER}.com_danmu`)).toContain('梅');
  expect(store().quanfuMubiaoInfo.serverFloor).toBe(built + 400);
  await game.tap(`${TOWER}.btn_openRank`);
  expect(game.read('PengLaiGeRankView.list_rank[0]')).toBe('梅 400');
  await game.tapBeside();
  expect(game.read(`${TOWER}.com_rank`)).toBe('梅 建造400次');
});

test('a floor drops in for each that is finished, also after the tower was left on the way', async () => {
  await game.open(PengLaiGe_Ta);
  const floor = store().getCurFloor();
  const tower = game.get(PengLaiGeTower);
  const seen = () => {
    // The three floors trade places as new ones drop in, so they are put in order by height and
    // not by name.
    const fromTop = [tower.com_lou0, tower.com_lou1, tower.com_lou2].sort((a, b) => a.y - b.y);
    return fromTop.map(({ y, txt_cengshu }) => [y, txt_cengshu.title]);
  };
  // Floors stand 260 apart with the highest on top: for 12 that is 12 at 0, 11 at 260 and 10 at
  // 520.
  const standing = (top: number) => [0, 1, 2].map((place) => [260 * place, `${top - place}层`]);
  expect(seen()).toEqual(standing(floor));
  await buildTen();
  // Closes the screen while the floor is still on its way. Opened again, the tower must stand at
  // the new floor with its parts in their proper places.
  await game.tap('ActComView.baseBg.btnCloseBase');
  await game.wait(DROPPED);
  await game.open(PengLaiGe_Ta);
  expect(seen()).toEqual(standing(floor + 1));
  await buildTen(3);
  await game.wait(DROPPED);
  expect(seen()).toEqual(standing(floor + 4));
  // Four times ten builds have used up 40 crystals and brought one petal each.
  expect([getItemCount(CRYSTAL), getItemCount(PETAL)]).toEqual([0, 40]);
  // With no crystal left, the tap shows the tips of the missing item instead of building.
  await game.tap(`${TOWER}.btn_jianzao1`);
  expect(game.sees('ItemTips')).toBe(true);
});

test('the first floor stands above the base', async () => {
  await game.open(PengLaiGe_Ta);
  const tower = game.get(PengLaiGeTower);
  // Written straight into the store and drawn by hand, because the zone's tower need not be at its
  // first floor.
  store().jianzhaoInfo.curFloor = 1;
  tower.draw();
  const fromTop = [tower.com_lou2, tower.com_lou1, tower.com_lou0];
  expect(fromTop.map(({ state }) => state.selectedPage)).toEqual(['finished', 'empty', 'empty']);
  expect(tower.com_lou2.txt_cengshu.title).toBe('1层');
});

test('a round brings its targets, then its own reward with what is left of them, and the next round', async () => {
  await game.open(PengLaiGe_Ta);
  // 50 builds reach two of the four targets of the first round, so its own reward must still be
  // refused.
  await buildTen(5);
  expect(isLit(ReddotEnum.penglaige_gerenmubiao_red)).toBe(true);
  await game.open(PengLaiGe_PersonalTarget);
  expect(game.read(`${TARGETS}.com_zonglunci.txt_desc`)).toBe('完成第1轮全部任务可领取(2/4)');
  await game.tap(`${TARGETS}.com_zonglunci.btn_lingqu`);
  expect(game.read('FloatTipsView')).toMatch(/目标尚未达成$/);
  await game.tap(`${TARGETS}.list_reward[0].btn_lingqu`);
  await game.tapBeside();
  // The claimed target has left the top of the list, and the next one that is reached has moved
  // up.
  expect(game.read(`${TARGETS}.list_reward[0].txt_desc`)).toBe('本轮建造40次(50/40)');
  // Has to lead back to the tower, since the builds that follow are tapped there.
  await game.tap(`${TARGETS}.list_reward[1].btn_weiwanchen`);
  await buildTen(5);
  await game.open(PengLaiGe_PersonalTarget);
  // Noted after building, so that the difference is what the claim alone has brought.
  const crystals = getItemCount(CRYSTAL);
  await game.tap(`${TARGETS}.com_zonglunci.btn_lingqu`);
  await game.tapBeside();
  expect(getItemCount(CRYSTAL) - crystals, 'of the other three targets').toBe(2 + 3 + 5);
  expect(game.read(`${TARGETS}.txt_curlunci`)).toBe('第 2 轮 / 共 5 轮');
  // 100 builds are done by now, but the new round shows its progress from 0.
  expect(game.read(`${TARGETS}.list_reward[0].txt_desc`)).toBe('本轮建造20次(0/20)');
  expect(isLit(ReddotEnum.penglaige_gerenmubiao_red)).toBe(false);
});

test('targets that were reached and not claimed come by mail when the tower goes', async () => {
  await game.open(PengLaiGe_Ta);
  // 20 builds reach one personal target, which is left unclaimed for the mail.
  await buildTen(2);
  await game.open(PengLaiGe_ServerTarget);
  await game.tap('PengLaiGeQuanfuTargetView.list_reward[0].btn_lingqu');
  // What is ready and not yet claimed, taken down before the activities end. One common target was
  // claimed above, so it must be missing from the mail.
  const owed = store()
    .getQuanFumubiaoSortArr()
    .filter(({ LingquState }) => LingquState === PrizeState.Ready)
    .flatMap(({ reward }) => reward.filter(([, id]) => id === CRYSTAL));
  for (const part of [PengLaiGe_Ta, PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget])
    endActivity(game.zone, part);
  await game.settle();
  // Finds the letters by their title, which is the name of the rewards in the zone, and gives the
  // number of the first crystals attached, or undefined without any.
  const crystalsOf = (name: string) => {
    const letters = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === name);
    return letters.flatMap(({ data }) => data.attack).find(({ configId }) => configId === CRYSTAL)?.num;
  };
  expect(crystalsOf('个人目标')).toBe(1);
  expect(crystalsOf('全服目标')).toBe(owed.reduce((sum, [, , count]) => sum + count, 0));
});

test('the next period begins with a tower of its own', async () => {
  await game.open(PengLaiGe_Ta);
  await buildTen(3);
  await game.wait(DROPPED);
  const floor = store().getCurFloor();
  beginNextPeriod(game.zone, PengLaiGe_Ta);
  await game.wait(DROPPED);
  // The 30 builds had added three floors, and the new tower starts without them.
  expect(game.read(`${TOWER}.tower`)).toContain(`${floor - 3}层`);
  expect(game.read(`${TOWER}.tower`)).not.toContain(`${floor}层`);
});

test('a layer of the exchange opens when enough was taken of the one before', async () => {
  await give(PETAL, 100);
  await game.open(PengLaiGe_DuiHuan);
  await game.tap(`${EXCHANGE}.list_table[1]`);
  // The second layer is still closed: the tap brings a hint and the progress towards the first
  // quota.
  expect([game.read('FloatTipsView'), game.read(`${EXCHANGE}.txt_desc2`)]).toEqual([
    '完成前置层数任务可解锁',
    '(0/5)',
  ]);
  for (let time = 0; time < 5; time++) {
    await game.tap(`${EXCHANGE}.com_item1.btn_cost`);
    await game.tapBeside();
    await game.wait(1);
  }
  // Five exchanges at 5 petals each leave 75 of 100, and reach the limit of the offer as well as
  // the quota of the layer.
  expect([getItemCount(PETAL), game.read(`${EXCHANGE}.com_item1.txt_limit`)]).toEqual([75, '(限兑5/5次)']);
  await game.tap(`${EXCHANGE}.com_item1.btn_cost`);
  expect(game.read('FloatTipsView')).toMatch(/兑换次数不足$/);
  await game.tap(`${EXCHANGE}.list_table[1]`);
  expect(game.read(`${EXCHANGE}.txt_desc1`)).toBe('本层兑换8个物品解锁下一层');
});

test('gifts are free, or cost goods or money, each up to its limit', async () => {
  await game.open(PengLaiGe_Ta);
  expect(isLit(ReddotEnum.penglaige_zhulilibao_red)).toBe(true);
  await game.tap(`${TOWER}.btn_zhuli`);
  const gift = 'PengLaiGeLiBaoView.list_reward';
  await game.tap(`${gift}[0].freeBtn`);
  await game.tapBeside();
  // The red dot stands for the free gift, so it goes out although others can still be bought.
  expect([getItemCount(CRYSTAL), isLit(ReddotEnum.penglaige_zhulilibao_red)]).toEqual([10, false]);
  await game.wait(1);
  await game.tap(`${gift}[0].costBtn`);
  await game.tapBeside();
  expect([getItemCount(CRYSTAL), game.read(`${gift}[0].nameLb`)]).toEqual([20, '良匠礼(每日限购：1/5)']);
  await game.tap(`${gift}[1].payBtn`);
  // A payment takes longer than a tap, and the goods come after it.
  await game.wait(3);
  await game.tapBeside();
  expect([getItemCount(CRYSTAL), game.read(`${gift}[1].nameLb`)]).toEqual([60, '筑梦礼(每期限购：1/3)']);
});
