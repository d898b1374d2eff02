import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity, restartActivity } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SC_31702 } from './SkinZg.messages';
import { SkinZgCtrl } from './SkinZgCtrl';
import { SkinZgView } from './SkinZgView';

const { skin_zhigou, skin_shop } = UIConstEnum;
const PAYING_SECONDS = 3;
const LATE_MS = 2500;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const hasIcon = () => CustomActCtrl.gInst().hasIcon(skin_zhigou);
const open = () => game.open(skin_zhigou);

async function buyNow(button: string): Promise<void> {
  await game.tap(button);
  await game.wait(PAYING_SECONDS);
  while (game.sees('ViewReward') || game.sees('VipLevelUpView')) await game.tapBeside();
}

test('the event sells its skins one after the other, and goes with the last one', async () => {
  beginActivities(game.zone, Infinity);
  await game.settle();
  await open();
  const skins = SkinZgCtrl.gInst().getCfgDataByQs(1);
  const owned = () => skins.map(({ reward2 }) => CommonUtils.getItemCount(reward2[0]?.[1] ?? 0));
  const before = owned();
  expect(game.get(SkinZgView).list.numItems).toBe(skins.length);
  await game.tap('SkinZgView.list[2]');
  expect(game.read('SkinZgView.buyLb')).toBe('限购2/2');
  for (let left = skins.length; left; left = SkinZgCtrl.gInst().leftIn(1).length) {
    expect(hasIcon()).toBe(true);
    await buyNow('SkinZgView.buyBt');
  }
  expect([game.sees('SkinZgView'), hasIcon()]).toEqual([false, false]);
  expect(owned()).toEqual(before.map((count, index) => count + 10 * (skins[index]?.xg ?? 0)));
  await game.reload();
  await game.enter();
  expect(hasIcon()).toBe(false);
  restartActivity(game.zone, skin_zhigou, { period: 2 });
  await game.settle();
  expect(hasIcon()).toBe(true);
});

test('the chosen skin is ordered, also when one before it is sold out', async () => {
  beginActivities(game.zone, Infinity);
  await game.settle();
  await open();
  await game.tap('SkinZgView.list[1]');
  const [first, second] = SkinZgCtrl.gInst().getCfgDataByQs(1);
  game.player.send(SC_31702, { buyList: [{ key: first?.id, value: first?.xg }] });
  await game.settle();
  const order = vi.spyOn(RoleCtrl.gInst(), 'CS_135').mockReturnValue();
  await game.tap('SkinZgView.buyBt');
  expect(order).toHaveBeenCalledWith(second?.cz);
});

test('the event shows its skins before the counts come, and sells them', async () => {
  beginActivities(game.zone, Infinity);
  await game.settle();
  game.delayAnswers(LATE_MS);
  await open();
  await game.doubleTap('SkinZgView.buyBt');
  await game.wait(PAYING_SECONDS + 2 * (LATE_MS / 1000));
  expect(SkinZgCtrl.gInst().actData[1]).toBe(1);
});

test('what was ordered comes, also when the event ends before it is paid', async () => {
  beginActivities(game.zone, Infinity);
  const [skin] = SkinZgCtrl.gInst().getCfgDataByQs(1);
  const [, item = 0] = skin?.reward2[0] ?? [];
  const before = CommonUtils.getItemCount(item);
  RoleCtrl.gInst().CS_135(skin?.cz ?? 0);
  await game.settle();
  endActivity(game.zone, skin_zhigou);
  await game.wait(PAYING_SECONDS);
  expect(CommonUtils.getItemCount(item)).toBe(before + 10);
});

test('the details lead to the skin among those of its pet, and from there to the shop', async () => {
  beginActivities(game.zone, Infinity);
  const [, item = 0] = SkinZgCtrl.gInst().getCfgDataByQs(1)[0]?.reward2[0] ?? [];
  game.player.charge([[1, item, CommonUtils.getItemCount(item)]]);
  await game.settle();
  await open();
  await game.tap('SkinZgView.xqBt');
  expect([game.sees('SkinZgView'), game.sees('YiShouSkinView')]).toEqual([false, true]);
  await game.tap('YiShouSkinView.statueBtn');
  expect(game.sees('SkinShopView')).toBe(true);
});

test('the shop shows what its day offers; what is sold out has no button to pay for it', async () => {
  await game.open(skin_shop);
  expect([game.sees('SkinShopView.list[3]'), game.sees('SkinShopView.list[4]')]).toEqual([true, false]);
  await game.tap('SkinShopView.list[0].boxBtn');
  await game.tap('SkinShopRewardView.okBtn');
  await game.wait(1);
  const price = `${rowIn(Config.chongzhi_602, rowIn(Config.pfsc_613, 1).cz).price}元`;
  expect(game.read('SkinShopView.list[0].buyBtn')).toBe(price);
  await buyNow('SkinShopView.list[0].buyBtn');
  expect(game.read('SkinShopView.list[0]')).toContain('已售罄');
  expect(game.sees('SkinShopView.list[0].buyBtn')).toBe(false);
  SkinZgCtrl.gInst().SC_31704({ buyList: [] });
  expect(SkinZgCtrl.gInst().shopData[1]).toBe(1);
});
