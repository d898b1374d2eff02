/*
 * Plays through the tooltips as a user would: an item is shown, its sections are read as text,
 * buttons are tapped, and the requests to the bag are checked. Small tables define the items, and
 * two registered controllers stand for the bag and the room for pets. Cases change those
 * controllers, the closed systems or the day of the server to reach the other branches.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { EItemSource, EItemType, EPackType, ESettingType } from '@/core/enums/BagConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { LoginParams } from '@/core/start/LoginParams';
import { ServerTime } from '@/core/time/ServerTime';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showTips } from '../common/tooltips';
import { ItemTips } from './ItemTips';

const [FRAGMENT, RANDOM_PACK, CHOICE, HEAD, LATER] = [101, 102, 103, 104, 105];
/**
 * Has no row among the systems below, unlike the activity and the locked system.
 */
const ANYWHERE = 9999;
const ACTIVITY = 990_001;
const LOCKED = 990_002;

/**
 * Registered under the name by which the tooltips look for the bag; its requests are recorded, and
 * nothing is taken from the counts.
 */
@registered
class BagCtrl extends Singleton {
  readonly counts: Record<number, number> = {};
  readonly CG203 = vi.fn();
  readonly CG205 = vi.fn();
  readonly CG213 = vi.fn();

  getItemCount(id: number): number {
    return this.counts[id] ?? 0;
  }
}

@registered
class YiShouCtrl extends Singleton {
  room = 10;

  /**
   * Room for exactly as many as asked is enough: with 10 free, 10 pets fit and 11 don't.
   */
  getYishouBagIsFull(count: number): boolean {
    return count > this.room;
  }
}

const user = new User();

beforeEach(async () => {
  // Spread into the rows below to make them usable in numbers, which brings up the number section
  // while they lie in the bag.
  const inNumbers = { fangshi: 1, piliang: 1, quality: 3 };
  await startPopUps({
    daoju_201: [
      {
        id: FRAGMENT,
        name: '碎片',
        leixing: EItemType.Fragment,
        leixing2: 1,
        miaoshu: '集齐三片',
        get: [ANYWHERE, ACTIVITY, LOCKED],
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
    xitong_204: [
      { ID: ACTIVITY, name: '庆典', or: 2 },
      { ID: LOCKED, name: '仙府' },
    ],
    equip_208: [{ id: 8, name: '青锋', color: 4, zl: 80, tz: 1, attr: [[102, 30]] }],
    zbpztz_208: [{ id: 1, citiao: 2, sxyl: '随机属性' }],
  });
});

async function explain(item: ItemVo | EquipVo, source = EItemSource.bag): Promise<void> {
  // The source must be set before the tooltip opens, because the sections read it to decide
  // whether they show.
  item.source = source;
  showTips(item);
  await user.wait(1);
}

test.each([
  [7, 2, 1],
  [2, 1, 1],
])('of %i fragments in the bag the player can make up to %i pets', async (held, most, made) => {
  await explain(ItemVo.create(FRAGMENT, held));
  // The whole text in order also proves that no other section shows, and that the button says
  // combine instead of use.
  expect(user.read('ItemTips.list')).toBe(`物品描述 集齐三片 ${most} 最大 获取途径 庆典 仙府 合成`);
  if (most > 1) await user.tap('ItemTips.list.numComp.numComp.btnSub');
  await user.tap('ItemTips.list.useComp.btnUse');
  expect(BagCtrl.gInst().CG213).toHaveBeenCalledWith(FRAGMENT, made);
  expect(user.sees('ItemTips')).toBe(false);
});

test('without room for the pets the player is led to where others are released', async () => {
  // Seven fragments start the number at 2, one more than there is room for.
  YiShouCtrl.gInst().room = 1;
  await explain(ItemVo.create(FRAGMENT, 7));
  await user.tap('ItemTips.list.useComp.btnUse');
  // Nothing has been sent, and the tooltip stays open behind the question until the player agrees.
  expect([BagCtrl.gInst().CG213.mock.calls, user.sees('ItemTips')]).toEqual([[], true]);
  expect(user.read('ViewComAlert')).toContain('异兽背包空间不足，是否前往兵解多余异兽？');
  await user.tap('ViewComAlert.okBt');
  expect(user.read('FloatTipsView')).toContain(UIConstEnum.fusangshu);
  expect(user.sees('ItemTips')).toBe(false);
});

test('what does not lie in the bag is only explained', async () => {
  await explain(ItemVo.create(RANDOM_PACK, 2), EItemSource.none);
  const { numComp, useComp, goodsComp } = user.get(ItemTips).list;
  // The contents are shown wherever the pack comes from; the number and the button need the bag.
  expect([numComp.visible, useComp.visible, goodsComp.list.numItems]).toEqual([false, false, 6]);
});

test.each([
  ['anywhere', 0, '请多积极参与游戏活动', true],
  ['to an activity that does not run', 1, '活动未开启', false],
  ['to a system that is closed', 2, '功能暂未开启', true],
])('a way %s says so', async (_, way, tip, staysOpen) => {
  // Closes the third way of the fragment; the numbers in the table above are positions in its list
  // of ways.
  LoginParams.gInst().closeList = [LOCKED];
  await explain(ItemVo.create(FRAGMENT, 1));
  await user.tap(`ItemTips.list.wayComp.list[${way}]`);
  expect([user.read('FloatTipsView'), user.sees('ItemTips')]).toEqual([tip, staysOpen]);
});

test('a portrait counts as active once its item is gone, whatever else changes in the bag', async () => {
  // Catches the messages, so that their number and the moment they come can be checked.
  const tips = vi.spyOn(ViewMgr.gInst(), 'showTips').mockReturnValue();
  const { counts, CG203 } = BagCtrl.gInst();
  // Changes a count and then announces it, in this order, so that listeners read the new count.
  const hold = (item: number, count: number) => {
    counts[item] = count;
    GameWorld.control.notify(MsgType.msg_bag_item_update);
  };
  hold(HEAD, 1);
  // The portrait is used twice while its count stays 1, as if the first request had come to
  // nothing.
  for (const _ of ['refused', 'taken']) {
    await explain(ItemVo.create(HEAD, 1));
    await user.tap('ItemTips.list.useComp.btnUse');
  }
  // News about another item must not pass for success.
  hold(LATER, 1);
  expect([CG203.mock.calls.length, tips.mock.calls]).toEqual([2, []]);
  // Two requests were sent, yet the item's going brings a single message.
  hold(HEAD, 0);
  expect(tips.mock.calls).toEqual([['激活成功']]);
});

test('equipment shows what it gives, and what it may still get', async () => {
  // The piece has no further attributes of its own yet, so its tier fills in two lines of the same
  // text.
  await explain(EquipVo.create(8));
  expect(user.read('ItemTips.tipComp')).toContain('战斗力：80');
  expect(user.read('ItemTips.list')).toBe('基础属性 攻击+30 附加属性 随机属性 随机属性');
});

test('of a pack one thing is chosen, later ones from their day on', async () => {
  await explain(ItemVo.create(CHOICE, 5));
  // The options have days 1 and 4. As these differ, the later one stays hidden until the server
  // reaches its day.
  expect(user.read('GiftItemTips.list.giftComp')).not.toContain('仙剑');
  await user.tap('GiftItemTips.list.useComp.btnUse');
  // No option is selected at first, so using the pack asks for a choice.
  expect(user.read('FloatTipsView')).toBe('请选择奖励');
  ServerTime.gInst().openDays = 4;
  // Shown again because the rows are checked against the day when the options are filled in.
  await explain(ItemVo.create(CHOICE, 5));
  await user.tap('GiftItemTips.list.numComp.numComp.btnAdd');
  await user.tap('GiftItemTips.list.giftComp.list[1].labName');
  await user.tap('GiftItemTips.list.useComp.btnUse');
  // The pack, the number and the chosen place: the number starts at 1 and is raised to 2, and
  // places count from 0, so 1 is the second option.
  expect(BagCtrl.gInst().CG205.mock.calls).toEqual([[CHOICE, 2, 1]]);
});
