/*
 * Plays the star event against a running zone: choosing a pet, claiming and buying, a change of
 * pet while an order is open, the order of pets in the dialog, and the fragments in a paid reward.
 * A fresh game with the event open precedes every test, so stars and choices don't carry over.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test, vi } from 'vitest';
import { kindCalled } from '@/pets/YiShou/kinds';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import type { ComZiXuanShenXingItem1 } from './ComZiXuanShenXingItem1';
import { CHOSEN_STAR, paidReward } from './chosenStar';
import { ZiXuanShenXingChooseView } from './ZiXuanShenXingChooseView';
import { ZiXuanShenXingView } from './ZiXuanShenXingView';
import { ZiXuanShenXingVo } from './ZiXuanShenXingVo';

const { zixuan_shengxing } = UIConstEnum;
const BEAT = 3;
const KUN = kindCalled('kun');
/**
 * Built like the item ids in the tables.
 */
const CARDS_OF_KUN = 5_000_000 + KUN;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(zixuan_shengxing);
});

/**
 * The dot is kept by period, so a new period has its own.
 */
const dot = (period = 1) => ReddotMgr.getValue(`${zixuan_shengxing}_${period}`);
const rows = () => game.get(ZiXuanShenXingView).list.children as ComZiXuanShenXingItem1[];
/**
 * 1 for a row whose stars are reached, 0 for a locked one.
 */
const reached = () => rows().map(({ c1 }) => c1.selectedIndex);
const cells = () => game.get(ZiXuanShenXingChooseView).list_choose.children as YiShouSelectComp[];
const offered = () => cells().map(({ vo }) => vo?.base_id);

/**
 * Goes through the dialog as a player would. The cell is looked up by kind, because its place
 * changes with the choice and the stars.
 */
async function choose(kind: number): Promise<void> {
  await game.tap('ZiXuanShenXingView.btn_choose.btn_change');
  await game.tap(`ZiXuanShenXingChooseView.list_choose[${offered().indexOf(kind)}]`);
  await game.tap('ZiXuanShenXingChooseView.btn_queding');
}

test('the stars of the chosen pet bring a free and a paid reward each, once', async () => {
  const isUrged = () => game.get(ZiXuanShenXingView).btn_choose.btn_change.checkNotice;
  // With no pet chosen, the dot is there to urge a choice, though no row is reached.
  expect([dot(), isUrged(), reached()]).toEqual([1, true, [0, 0, 0]]);
  await choose(KUN);
  expect(isUrged()).toBe(false);
  // The pet has five stars already, so the first step is reached at once.
  expect([game.read('ZiXuanShenXingView.txt_lishi'), reached()]).toEqual(['历史最高：5星', [1, 0, 0]]);
  await game.tap('ZiXuanShenXingView.list[0].btn_mainfei');
  await game.closeRewards();
  expect([rows()[0]?.ptctr.selectedPage, dot()]).toEqual(['taken', 0]);

  // The stars are raised in the zone itself, so the client learns of them only after a while.
  for (const pet of petsOf(game.player).values()) if (pet.gid === KUN) pet.star = 6;
  await game.wait(BEAT);
  expect([reached(), dot()]).toEqual([[1, 1, 0], 1]);
  await game.tap('ZiXuanShenXingView.list[1].btn_cz');
  await game.wait(BEAT);
  expect(getItemCount(CARDS_OF_KUN)).toBe(5);
  // Pays for the same product again, past the button that is now gone; the fragments are paid a
  // second time, 5 + 5 = 10.
  buy(game.player, rowIn(Config.zxsx_245, 102).czsp);
  await game.settle();
  expect(getItemCount(CARDS_OF_KUN)).toBe(10);
  await game.closeRewards();
  expect(rows().map(({ czctr }) => czctr.selectedPage)).toEqual(['open', 'taken', 'open']);
  // The third step needs 7 stars and the pet has 6.
  await expect(game.tap('ZiXuanShenXingView.list[2].btn_cz')).rejects.toThrow("can't be touched");

  beginNextPeriod(game.zone, CHOSEN_STAR);
  await game.wait(BEAT);
  // The choice ends with its period, and the dot urges a new one.
  expect([dot(2), ZiXuanShenXingVo.gInst().curChooseYishou()]).toEqual([1, undefined]);
});

test('a reward is paid for the pet that was chosen when it was ordered', async () => {
  for (const pet of petsOf(game.player).values()) if (pet.gid === KUN) pet.star = 6;
  await choose(KUN);
  // Holds the zone's beat still, so that the order stays open while the pet is changed.
  const platform = vi.spyOn(game.zone, 'beat').mockImplementation(() => {});
  await game.tap('ZiXuanShenXingView.list[1].btn_cz');
  await choose(kindCalled('qilin'));
  platform.mockRestore();
  // The order is now delivered, with fragments of the pet chosen first.
  await game.wait(BEAT);
  expect(getItemCount(CARDS_OF_KUN)).toBe(5);
});

test('the best pets of the highest grade are offered, one a kind, the chosen one first', async () => {
  // In the expected order, by falling stars.
  const best = ['fenghuang', 'qinglong', 'baize', 'kun', 'qilin'] as const;
  const [first, ...others] = [...YiShouCtrl.gInst().yiShouData.values()];
  await game.tap('ZiXuanShenXingView.btn_choose.img_touch');
  expect(offered()).toEqual(best.map(kindCalled));
  await game.tap('ZiXuanShenXingChooseView.btn_quxiao');
  await choose(KUN);
  const weaker = others.find(({ base_id }) => base_id === kindCalled('pixiu'));
  // Turns another pet into a second one of the first pet's kind, at 7 stars. Only one a kind may
  // be offered, so no cell with 7 stars is expected below.
  Object.assign(weaker ?? {}, { base_id: first?.base_id, cfg: first?.cfg, star: 7 });
  await game.tap('ZiXuanShenXingView.btn_choose.img_touch');
  // The chosen pet leads with 5 stars, ahead of 18; the rest keep their order.
  expect(cells().map(({ vo, selected }) => [vo?.base_id, vo?.star, selected])).toEqual([
    [KUN, 5, true],
    [kindCalled('fenghuang'), 18, false],
    [kindCalled('qinglong'), 15, false],
    [kindCalled('baize'), 10, false],
    [kindCalled('qilin'), 5, false],
  ]);
});

test('a paid reward has fragments of the chosen kind, if there are any', () => {
  const [plain, withCards] = [rowIn(Config.zxsx_245, 101), rowIn(Config.zxsx_245, 102)];
  const countOf = (row: typeof plain, kind: number) => paidReward(row, kind, Config.hecheng_212).length;
  // Row 102 has two paid goods plus fragments, which makes 3. Without a pet, or in row 101 with
  // its 0 fragments, it stays at 2.
  expect([countOf(withCards, KUN), countOf(withCards, 0), countOf(plain, KUN)]).toEqual([3, 2, 2]);
});
