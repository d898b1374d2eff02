/*
 * Runs the equipment pages in a started game and checks both the store and what the views show.
 * Some tests tap buttons that the zone answers; others use wearSet or single messages to give the
 * client a made-up state, which does not touch the zone's own wardrobe. Messages need
 * game.settle() before their effect is read.
 */
import { bodyOf } from '@test/harness/bodyOf';
import { type Game, startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { STONES } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { PieceChange, SC_350, SC_352, SC_358, SC_360 } from './Equip.messages';
import { EquipCtrl } from './EquipCtrl';
import { EquipView } from './EquipView';
import { Master } from './masters';
import { SLOTS } from './slots';

const WORN = 1;

/** The zone tells of a whole set: a piece of a tier and a level for each slot; a tier of 0 leaves it empty. */
async function wearSet(game: Game, tiers: readonly number[], levels: readonly number[]): Promise<void> {
  // A tier of 0 is falsy, so that slot appears in neither list of the message.
  const worn = SLOTS.filter((_, index) => tiers[index]);
  // The slot number doubles as the piece's id: slot 3 at tier 2 is piece 3 of kind 203.
  game.player.send(SC_350, {
    equipList: worn.map((slot) => ({ id: slot, configId: rowIn(tiers, slot - 1) * 100 + slot, state: WORN })),
    equipSlotList: worn.map((slot) => ({ index: slot, equipId: slot, strengLv: levels[slot - 1] })),
  });
  await game.settle();
}

const all = (value: number) => SLOTS.map(() => value);

test('one key wears the best piece in every slot', async () => {
  const game = await startGame();
  const canWear = () => ReddotMgr.getValue(ReddotEnum.equipChuandaiRed);
  await game.open(UIConstEnum.Equip);
  // A new player has one piece of the lowest tier for each slot, so a single tap completes the set
  // and brings quality master 1.
  await game.tap('EquipView.btn_yjzb');
  expect(game.read('EquipLvUpView')).toContain('品质大师: 0 1');
  await game.tapBeside();
  expect(canWear()).toBe(0);

  // Kind 502 is the top tier's piece for slot 2, with a power of 4,500 against the 120 of the one
  // worn.
  game.player.grant([[2, 502, 1]]);
  await game.settle();
  expect(canWear()).toBe(1);
  await game.tap('EquipView.btn_yjzb');
  expect(EquipCtrl.gInst().pieceIn(2)?.configId).toBe(502);
  expect(canWear()).toBe(0);
});

test('one key strengthens every slot, as far as the player can pay', async () => {
  const game = await startGame();
  const canStrengthen = () => ReddotMgr.getValue(ReddotEnum.equipQianghuangRed);
  const levels = () => SLOTS.map((slot) => EquipCtrl.gInst().wornIn(slot)?.strengLv);
  await game.open(UIConstEnum.Equip);
  // Nothing is worn yet, so there is no slot to strengthen.
  expect(canStrengthen()).toBe(0);
  await game.tap('EquipView.btn_yjzb');
  await game.tapBeside();
  expect(canStrengthen()).toBe(1);
  await game.tap('EquipView.baseBg.tabList[0]');
  const power = () => Number(RoleCtrl.gInst().getRoleInfo()?.totalStrendth);
  const before = power();
  await game.tap('EquipView.btn_yjqh');
  expect(levels()).toEqual(all(1));
  expect(power()).toBeGreaterThan(before);

  const price = 1_200;
  // Takes all but 2,400, which pays for two steps at the price of levels 0 to 17.
  game.player.charge([[STONES, 0, RoleCtrl.gInst().getMoneyNum(STONES) - 2 * price]]);
  await game.tap('EquipView.btn_yjqh');
  // All slots are at level 1 and sorting keeps the order of equals, so slots 1 and 2 are the ones
  // that rise.
  expect(levels()).toEqual(all(1).fill(2, 0, 2));
  expect(canStrengthen()).toBe(0);
  await game.tap('EquipView.btn_yjqh');
  expect(game.read('ItemTips')).toContain('灵石');
});

test('one key says why it changes nothing', async () => {
  const game = await startGame();
  const answer = async (button: string) => {
    await game.tap(`EquipView.${button}`);
    return game.read('FloatTipsView');
  };
  await game.open(UIConstEnum.Equip_qianghua);
  expect(await answer('btn_yjqh')).toBe('请先穿戴装备');
  await game.tap('EquipView.baseBg.tabList[1]');
  await game.tap('EquipView.btn_yjzb');
  await game.tapBeside();
  expect(await answer('btn_yjzb')).toContain('没有更好的装备');

  game.player.grant([
    [STONES, 0, 1e9],
    [1, 3_100_040, 1e6],
  ]);
  await game.settle();
  // Goes to the zone directly, 251 times: 250 requests lift every slot from 0 to the top, and the
  // last finds no next level and is refused.
  for (let level = 0; level <= 250; level++) game.zone.serve(game.player, NProtoNum.CS_359, bodyOf([0]));
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('强化等级已满');
});

// The four expected numbers are the strengthen master, the quality master, the lowest level and a
// count of pieces. In the third case a lowest level of 19 reaches only master 1, since master 2
// needs 20, and eleven pieces stand above the lowest tier of 2.
test.each([
  ['nothing is worn', all(0), all(0), [0, 0, 0, 0]],
  ['one slot is empty', all(3).with(4, 0), all(50), [0, 0, 0, 11]],
  ['the weakest slot counts', all(3).with(4, 2), all(20).with(7, 19), [1, 2, 19, 11]],
  ['the top is reached', all(5), all(50), [5, 5, 50, 12]],
])('masters when %s', async (_, tiers, levels, expected) => {
  const game = await startGame();
  await wearSet(game, tiers, levels);
  const store = EquipCtrl.gInst();
  expect([
    store.getPingzhiOrQinghuaLv(Master.Strengthen),
    store.getPingzhiOrQinghuaLv(Master.Quality),
    store.getQianghuaNum(),
    store.getPingzhiNum(),
  ]).toEqual(expected);
  // A full state sets the masters without announcing them in a window.
  expect(game.sees('EquipLvUpView')).toBe(false);
});

test('levels that the tables don’t know yet can neither be raised nor do they break the page', async () => {
  const game = await startGame();
  // The tables end at level 250, so neither the row of level 300 nor the one after it exists.
  await wearSet(game, all(1), all(300));
  await game.open(UIConstEnum.Equip_qianghua);
  const power = game.player.role.totalStrendth;
  await game.tap('EquipView.btn_yjqh');
  expect(game.player.role.totalStrendth).toBe(power);
});

test('any number of pieces can be given at once, and is still there at the next login', async () => {
  const game = await startGame();
  const before = EquipCtrl.gInst().equipBagData.size;
  // More than the 1,000 pieces that one message carries, so both the grant and the next login have
  // to arrive in several messages.
  game.player.grant([[2, 101, 9000]]);
  await game.settle();
  const given = EquipCtrl.gInst().equipBagData.size;
  await game.reload();
  await game.enter();
  expect([given, EquipCtrl.gInst().equipBagData.size]).toEqual([before + 9000, before + 9000]);
});

test('a master that falls is told of as well', async () => {
  const game = await startGame();
  await wearSet(game, all(3), all(0));
  // The piece has to come before the slot message, which names it only by its id.
  game.player.send(SC_352, {
    updateEquipList: [{ state: PieceChange.Added, equip: { id: 99, configId: 201 } }],
  });
  // One piece of tier 2 among eleven of tier 3 pulls the quality master down from 3 to 2.
  game.player.send(SC_358, { equipSlotList: [{ index: 1, equipId: 99 }] });
  await game.settle();
  expect(game.read('EquipLvUpView')).toContain('所有装备品质至灵品 品质大师: 3 2');
});

test('pieces come, change their slot and go; the next full state replaces all', async () => {
  const game = await startGame();
  await wearSet(game, all(0), all(0));
  const store = EquipCtrl.gInst();
  // Sends one change and gives the slots for which the store then holds any piece.
  const change = async (state: PieceChange, id: number, configId = 0) => {
    game.player.send(SC_352, { updateEquipList: [{ state, equip: { id, configId } }] });
    await game.settle();
    return SLOTS.filter((slot) => store.equipBybuWei.get(slot)?.size);
  };
  expect(await change(PieceChange.Added, 7, 101)).toEqual([1]);
  // Kind 205 belongs to slot 5, so the same piece has to leave slot 1's group, which must not
  // linger as an empty match.
  expect(await change(PieceChange.Changed, 7, 205)).toEqual([5]);
  expect(store.equipBagData.get('7')).toMatchObject({ bw: 5, strength: 360 });
  // A change to a piece that the store does not know adds it.
  expect(await change(PieceChange.Changed, 8, 106)).toEqual([5, 6]);
  // Removing an unknown piece leaves everything as it was.
  expect(await change(PieceChange.Removed, 9)).toEqual([5, 6]);
  expect(await change(PieceChange.Removed, 7)).toEqual([6]);
  // With all tiers at 0 the full state is empty, and both maps have to end up empty too.
  await wearSet(game, all(0), all(0));
  expect([store.equipBagData.size, store.equipBybuWei.size]).toEqual([0, 0]);
});

test('the strengthen page chooses the weakest slot, again after each answer', async () => {
  const game = await startGame();
  // Slot 1 is empty, slot 4 has level 8, slot 6 has level 9 and the others have 10.
  await wearSet(game, all(1).with(0, 0), all(10).with(3, 8).with(5, 9));
  await game.open(UIConstEnum.Equip_qianghua);
  const view = game.get(EquipView);
  expect(view.curSeleEquipId).toBe(4);
  // A choice by hand holds until the next answer.
  await game.tap('EquipView.com_equip2');
  expect(game.read('EquipView.com_qianghuaLV')).toBe('强化等级10 11级');
  // Slot 1 is empty.
  game.player.send(SC_360, { strengLv: [1, 4].map((key) => ({ key, value: 10 })) });
  await game.settle();
  // Slot 4 has risen to 10, which leaves slot 6 with 9 as the weakest. The level sent for the
  // empty slot 1 must not make it count as worn.
  expect([view.curSeleEquipId, EquipCtrl.gInst().wornIn(1)]).toEqual([6, undefined]);
});
