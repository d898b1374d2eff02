/*
 * Plays the ranking through a running game and its zone: paying, paging, hiding and the change of
 * day. Each test starts a new game, so payments and privacy do not carry over. The screen is
 * opened again after paying, since opening it is what asks for a fresh ranking.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31301, SC_31302 } from './ChongZhiPaiHang.messages';
import { ChongZhiPaiHangView } from './ChongZhiPaiHangView';
import { ChongZhiPaiHangVo } from './ChongZhiPaiHangVo';

const { ChongZhiPaiHang } = UIConstEnum;
const [PRODUCT_FOR_328, PRODUCT_FOR_648] = [5, 6];
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const ranking = () => ChongZhiPaiHangVo.gInst();
/**
 * Places count from 1, the list's rows from 0.
 */
const row = (place: number) => game.read(`ChongZhiPaiHangView.list_rank[${place - 1}]`);

test('whoever has paid learns what those pay whom he can reach', async () => {
  await game.open(ChongZhiPaiHang);
  // Before paying, the player has no place and sees other players' sums masked.
  expect([game.read('ChongZhiPaiHangView.txt_myRank'), row(4)]).toEqual([
    '未上榜',
    expect.stringContaining('充值：???'),
  ]);
  for (const product of [PRODUCT_FOR_328, PRODUCT_FOR_648]) buy(game.player, product);
  await game.settle();
  await game.closeRewards();
  await game.open(ChongZhiPaiHang);
  const own = ranking().getMyRankValue();
  game.get(ChongZhiPaiHangView).list_rank.scrollTo(own);
  await game.settle();
  // The two products add up: 328 + 648 = 976.
  expect(game.read('ChongZhiPaiHangView.txt_zhongzhi')).toBe('活动充值：976');
  // The sum of the player just above is readable, as are his own and the next one below, but two
  // places up it stays masked.
  const tells = [own - 2, own - 1, own, own + 1].map((place) => !row(place).includes('???'));
  expect([own, tells]).toEqual([expect.any(Number), [false, true, true, true]]);
});

test('the list grows page by page, beyond the last who has paid', async () => {
  await game.open(ChongZhiPaiHang);
  const { list_rank } = game.get(ChongZhiPaiHangView);
  // Page 1 comes with opening, and three scrolls to the end bring pages 2 to 4, ten places each.
  // Row 39 is place 40, in the bracket from 21 to 50 that costs 30 in the first week.
  for (let page = 1; page < 4; page++) await game.scroll(list_rank, list_rank.scroll.contentLength);
  expect([list_rank.numItems, game.read('ChongZhiPaiHangView.list_rank[39]')]).toEqual([
    40,
    expect.stringContaining('充值30元可上榜'),
  ]);
});

test('who hides is a stranger to others', async () => {
  await game.open(ChongZhiPaiHang);
  await game.tap('ChongZhiPaiHangView.btn_smdl');
  // Cancelling has to take the tick back and leave the stored state at 0.
  await game.tap('ViewComAlert.cancelBt');
  expect([game.get(ChongZhiPaiHangView).btn_smdl.selected, ranking().getHideState]).toEqual([false, 0]);
  await game.tap('ChongZhiPaiHangView.btn_smdl');
  await game.tap('ViewComAlert.okBt');
  expect([game.get(ChongZhiPaiHangView).btn_smdl.selected, ranking().getHideState]).toEqual([true, 1]);

  // Twice 648 is 1296: above the 1000 that the first place costs, and above 1194, the most a
  // made-up neighbour can have paid.
  for (let time = 0; time < 2; time++) buy(game.player, PRODUCT_FOR_648);
  await game.settle();
  await game.closeRewards();
  await game.open(ChongZhiPaiHang);
  await game.tap('ChongZhiPaiHangView.com_hero0');
  expect(game.read('FloatTipsView')).toContain('此人身份神秘，无法查看');
  // A second player has to ask, because the one who hides still gets his own data in full. The
  // missing fields arrive as the defaults 0 and an empty text.
  const plum = TestClient.withRole(game.zone, '梅');
  plum.ask(CS_31301, { page: 1 });
  const [first] = plum.latest(SC_31302)?.rankList ?? [];
  expect(first).toMatchObject({ hide: 1, rank: { playerInfo: { rid: 0, name: '' } } });
});

test('in the morning the places are rewarded by mail, and nobody has paid yet', async () => {
  buy(game.player, PRODUCT_FOR_648);
  // Moving the calendar on makes the stored day differ from the current one, which is what
  // triggers the payout.
  game.zone.calendar.openDays = 2;
  await game.wait(BEAT);
  await game.open(UIConstEnum.email);
  expect(game.read('EmailView')).toContain('充值排行奖励');
  await game.open(ChongZhiPaiHang);
  expect(ranking().getMyRankValue()).toBe(0);
});
