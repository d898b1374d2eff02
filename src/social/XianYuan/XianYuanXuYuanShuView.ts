/*
 * Shows seven prize slots, the baoDi value and the prices of one wish and of ten, and sends
 * CG31957 when the player can pay. open fills the slots and then draws the prices. The bond and
 * tree messages run open again, while a change of attributes or of the bag runs only #drawPrices,
 * since it can alter what is affordable but not the prizes.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

const RULES = 4002;

/**
 * One row holds both prices, dcdj for a single wish and sldj for ten. Being a function, it reads
 * the table at each use and not while the module loads.
 */
const prices = () => Config.xyxxs_270[1];

/** Both hang their wishes into a tree, which grants some of them. */
export class XianYuanXuYuanShuView extends component<typeof XianYuan.XianYuanXuYuanShuView>(
  'XianYuan',
  'XianYuanXuYuanShuView',
) {
  override onConstruct(): void {
    CommonManager.setXianYuan(this.bg, UIConstEnum.xianYuan_xuyuanshu);
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_one.onClick(() => wish(1, prices()?.dcdj));
    this.btn_ten.onClick(() => wish(10, prices()?.sldj));
  }

  open(): void {
    const prizes = Object.values(Config.xxsjc_270);
    // Prizes go to the slots by position. With five prizes, the last two slots get an empty list;
    // prizes after the seventh are not shown.
    for (const [index, slot] of this.#slots.entries()) slot.setData(prizes[index]?.item ?? []);
    this.#drawPrices();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianYuan_xuyuanshu_update, this.open, this);
    GameWorld.control.register(on, MsgType.xianYuan_update, this.open, this);
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#drawPrices, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#drawPrices, this);
  }

  /**
   * The order of this array decides which prize each slot gets.
   */
  get #slots() {
    const { com_reward0, com_reward1, com_reward2, com_reward3, com_reward4, com_reward5, com_reward6 } =
      this;
    return [com_reward0, com_reward1, com_reward2, com_reward3, com_reward4, com_reward5, com_reward6];
  }

  #drawPrices(): void {
    this.baodi.txt_baodi.text = XianYuanVo.gInst().getXianYuanData().baoDi;
    showPrice(this.costLb0, prices()?.dcdj);
    showPrice(this.costLb1, prices()?.sldj);
    // The notice follows whether ten wishes are affordable now, so it has to be set again whenever
    // money or items change. Unlike the check in wish, this one does not pass true.
    this.btn_ten.checkNotice = CommonUtils.canPay(prices()?.sldj);
  }
}

/**
 * Only the first cost is shown. A missing price becomes an empty list, and without a first entry
 * the label stays as it was.
 */
function showPrice(label: CostLb, price: GoodsList = []): void {
  const [cost] = CommonUtils.makeItemListArr(price);
  if (cost) label.setData(cost);
}

/**
 * The price serves only for the check here; the request carries just the count, 1 or 10.
 */
function wish(count: number, price: GoodsList | undefined): void {
  if (CommonUtils.canPay(price, true)) XianYuanCtrl.gInst().CG31957(count);
}
