import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';

const [PHOENIX, LINKED] = [10_001, 10_004];
const [JADE, STONES] = [4, 5];

const { fusangshu_fenjie, fusangshu_chongxiu, faxiang } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const pet = (id: number) => YiShouCtrl.gInst().getVo(id) ?? expect.fail(`There is no pet ${id}`);

test('items are decomposed as many as the counter says, and dear ones only after a question', async () => {
  const [ginseng, feather] = [1120, 1124];
  const [stones, owned] = [STONES, ginseng].map(CommonUtils.getItemCount) as [number, number];
  await game.open(fusangshu_fenjie);
  const page = 'ChildFuSangFenjie';
  await game.tap(`${page}.btnAdd`);
  expect(game.read('FloatTipsView')).toContain('请选择物品');
  await game.tap(`${page}.list_sele[1]`);
  expect(game.read(`${page}.input`)).toBe(String(owned));
  for (const [typed, shown] of [
    ['05', '1'],
    ['999', String(owned)],
    ['7', '7'],
  ] as const) {
    await game.type(`${page}.input`, typed);
    expect(game.read(`${page}.input`)).toBe(shown);
  }
  await game.tap(`${page}.btnMin`);
  await game.tap(`${page}.btnAdd`);
  await game.tap(`${page}.list_sele[3]`);
  await game.type(`${page}.input`, '4');
  expect(game.read(`${page}.list_reward`)).toBe('1200');
  await game.tap(`${page}.btn_ronglian`);
  expect(CommonUtils.getItemCount(STONES)).toBe(stones + 1200);
  expect(CommonUtils.getItemCount(ginseng)).toBe(owned - 2);
  expect(CommonUtils.getItemCount(feather)).toBe(116);
});

test('the hub begins with the items that its opening names', async () => {
  await game.open(fusangshu_fenjie, { fjId: faxiang });
  const page = 'ChildFuSangFenjie';
  await game.tap(`${page}.list_sele[0]`);
  expect(game.read(`${page}.list_reward`)).toBe('20');
  await game.tap(`${page}.btn_ronglian`);
  expect(game.read('ViewComAlert')).toContain('您选中了高品质物品，确定要分解？');
});

test('a pet begins anew and gives back what it has cost', async () => {
  await game.open(fusangshu_chongxiu);
  const page = 'ChildFuSangCx';
  await game.tap(`${page}.get_btn`);
  expect(game.read('FloatTipsView')).toContain('请选择一个异兽进行重修');
  await game.tap(`${page}.heroList[0]`);
  expect(game.read('ViewComAlert')).toContain('该异兽已上阵，是否取消上阵？');
  await game.tap('ViewComAlert.okBt');
  expect(pet(PHOENIX).pos).toBe(0);
  await game.tap(`${page}.heroList[0]`);
  const [jade, pets] = [CommonUtils.getItemCount(JADE), YiShouCtrl.gInst().yiShouData.size];
  await game.tap(`${page}.get_btn`);
  await game.tap('YiShouChongXiu.activeBt');
  expect(pet(PHOENIX)).toMatchObject({ star: 5, pos: 0 });
  expect(CommonUtils.getItemCount(JADE)).toBe(jade - 100);
  expect(YiShouCtrl.gInst().yiShouData.size).toBeGreaterThan(pets);
  expect(pet(LINKED).star).toBe(10);
});
