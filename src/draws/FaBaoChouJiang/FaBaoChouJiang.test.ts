/*
 * Plays the draw from the refused first try to the fulfilled wish, through the same buttons that a
 * player taps.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import { DRAW_ITEM } from './wishedArtefacts';

const LAMP_SHARD = 1142;

test('draws wait for a wish, which comes true after a hundred of them', async () => {
  const game = await startGame();
  // Exactly enough for ten draws of ten.
  game.player.grant([[1, DRAW_ITEM, 100]]);
  await game.open(UIConstEnum.FaBaoChouJiang);
  await game.tap('FaBaoChouJiangView.btn_fuhua10');
  expect(game.read('FloatTipsView')).toBe('请先选择心愿法宝！');
  await game.tap('FaBaoChouJiangView.btn_choose.btn_change');
  await game.tap('FaBaoChouJiangTiHuanView.list_choose[0].btn_change');
  expect(game.read('FaBaoChouJiangTiHuanView.txt_name')).toBe('宝莲灯');
  await game.tap('FaBaoChouJiangTiHuanView.com_name.txt_name');
  expect(game.sees('FabaoSkillDetailView')).toBe(true);
  // One tap for the skill's details, the next for the choice of wishes beneath.
  await game.tapBeside();
  await game.tapBeside();
  for (let round = 1; round <= 10; round++) {
    await game.tap('FaBaoChouJiangView.btn_fuhua10');
    await game.tapBeside();
  }
  // 100 draws at 10 points reach 1000, which is then taken off again.
  expect(game.read('FaBaoChouJiangView.bar_jindu')).toBe('0/1000');
  // Not an exact count, since ordinary draws may yield shards of the lamp too.
  expect(getItemCount(LAMP_SHARD)).toBeGreaterThanOrEqual(50);
  expect(getItemCount(DRAW_ITEM)).toBe(0);
});
