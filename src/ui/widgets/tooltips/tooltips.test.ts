import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { EItemSource, EItemType, EPackType, ESettingType } from '@/core/enums/BagConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { ServerTime } from '@/core/time/ServerTime';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import * as costs from '../common/costs';
import { getItemCount } from '../common/costs';
import { showTips } from '../common/tooltips';
import { TipsBinder } from '../TipsBinder';
import * as bag from './bag';

const FRAGMENT = 1;
const RANDOM_PACK = 2;
const CHOICE = 3;
const HEAD = 4;
const LATER = 5;
const WAY = 9999;

const user = new User();
const requests = { CG203: vi.fn(), CG205: vi.fn(), CG213: vi.fn() };

beforeEach(async () => {
  vi.clearAllMocks();
  vi.spyOn(bag, 'bag').mockReturnValue(requests);
  const inNumbers = { fangshi: 1, piliang: 1, quality: 3 };
  await startPopUps({
    daoju_201: [
      {
        id: FRAGMENT,
        name: '碎片',
        leixing: EItemType.Fragment,
        leixing2: 1,
        miaoshu: '集齐三片',
        get: [WAY],
        ...inNumbers,
      },
      {
        id: RANDOM_PACK,
        name: '福袋',
        leixing: EItemType.Pack,
        leixing2: EPackType.Random,
        reward: Array(6).fill([1, HEAD, 1]),
        ...inNumbers,
      },
      {
        id: CHOICE,
        name: '自选匣',
        leixing: EItemType.Pack,
        leixing2: EPackType.NSelectOne,
        reward: [
          [1, HEAD, 1],
          [1, LATER, 1],
        ],
        ...inNumbers,
      },
      {
        id: HEAD,
        name: '头像',
        leixing: EItemType.Consumable,
        leixing2: ESettingType.Head,
        fangshi: 1,
        day: 1,
      },
      { id: LATER, name: '仙剑', day: 4 },
    ],
    hecheng_212: [{ id: FRAGMENT, hero: 7, num: 3 }],
    equip_208: [{ id: 8, name: '青锋', color: 4, zl: 80, tz: 1, attr: [[102, 30]] }],
    zbpztz_208: [{ id: 1, citiao: 2, sxyl: '随机属性' }],
  });
  TipsBinder.bindAll();
});

async function explain(item: ItemVo | EquipVo, source = EItemSource.bag): Promise<void> {
  item.source = source;
  showTips(item);
  await user.wait(1);
}

test('fragments in the bag become as many pets as they make', async () => {
  await explain(ItemVo.create(FRAGMENT, 7));
  expect(user.read('ItemTips.list')).toBe('物品描述 集齐三片 2 最大 获取途径 合成');
  await user.tap('ItemTips.list.numComp.numComp.btnSub');
  await user.tap('ItemTips.list.useComp.btnUse');
  expect(requests.CG213).toHaveBeenCalledWith(FRAGMENT, 1);
  expect(user.sees('ItemTips')).toBe(false);
});

test('what does not lie in the bag is only explained', async () => {
  await explain(ItemVo.create(RANDOM_PACK, 2), EItemSource.none);
  const { numComp, useComp, goodsComp } = user.get(
    await import('./ItemTips').then((module) => module.ItemTips),
  ).list;
  expect([numComp.visible, useComp.visible, goodsComp.list.numItems]).toEqual([false, false, 6]);
});

test('a way that leads nowhere in particular says so', async () => {
  await explain(ItemVo.create(FRAGMENT, 1));
  await user.tap('ItemTips.list.wayComp.list[0]');
  expect(user.read('FloatTipsView')).toBe('请多积极参与游戏活动');
});

test('a portrait counts as active once its item is gone, not when it is asked for', async () => {
  let held = 1;
  vi.spyOn(costs, 'getItemCount').mockImplementation(() => held);
  expect(getItemCount(HEAD)).toBe(1);
  const tips = vi.spyOn(ViewMgr.gInst(), 'showTips').mockReturnValue();
  for (const left of [1, 0]) {
    await explain(ItemVo.create(HEAD, 1));
    await user.tap('ItemTips.list.useComp.btnUse');
    held = left;
    GameWorld.control.notify(MsgType.msg_bag_item_update);
  }
  expect(requests.CG203.mock.calls).toEqual([
    [HEAD, 1],
    [HEAD, 1],
  ]);
  expect(tips.mock.calls).toEqual([['激活成功']]);
});

test('equipment shows what it gives, and what it may still get', async () => {
  await explain(EquipVo.create(8));
  expect(user.read('ItemTips.tipComp')).toContain('战斗力：80');
  expect(user.read('ItemTips.list')).toBe('基础属性 攻击+30 附加属性 随机属性 随机属性');
});

test('of a pack one thing is chosen, later ones from their day on', async () => {
  await explain(ItemVo.create(CHOICE, 5));
  expect(user.read('GiftItemTips.list.giftComp')).not.toContain('仙剑');
  await user.tap('GiftItemTips.list.useComp.btnUse');
  expect([user.read('FloatTipsView'), requests.CG205.mock.calls.length]).toEqual(['请选择奖励', 0]);
  ServerTime.gInst().openDays = 4;
  await explain(ItemVo.create(CHOICE, 5));
  await user.tap('GiftItemTips.list.numComp.numComp.btnAdd');
  await user.tap('GiftItemTips.list.giftComp.list[1].labName');
  await user.tap('GiftItemTips.list.useComp.btnUse');
  expect(requests.CG205).toHaveBeenCalledWith(CHOICE, 2, 1);
});
