/*
 * Draws the exchange by layers: a tab for each layer, four slots for the offers of the chosen one,
 * and how many exchanges still keep the next layer shut. The chosen layer is the only state kept
 * here; `draw` reads the rest from `PengLaiGeVo`. A tap on a tab and the exchange event both end
 * in `draw`.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { EventPanel } from '../container/EventPanel';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeVo } from './PengLaiGeVo';

const TOO_FEW = '#FF2727';
/** How faint a layer is that isn't open yet. */
const CLOSED = 0.5;

const store = () => PengLaiGeVo.gInst();

/** Petals for treasures, layer by layer. */
@panel(UIConstEnum.PengLaiGe_DuiHuan)
export class PengLaiGeDuiHuanView extends component<typeof PengLaiGe.PengLaiGeDuiHuanView, EventPanel>(
  'PengLaiGe',
  'PengLaiGeDuiHuanView',
  EventPanel,
) {
  /** From 0 on. */
  #layer = 0;

  override onConstruct(): void {
    this.list_table.on(UIEvent.CLICK_ITEM, this.#choose, this);
  }

  override open(activity: CustomActVo): void {
    // Reset before `super.open`, so that whatever is drawn from there on already starts at the
    // first layer.
    this.#layer = 0;
    super.open(activity);
  }

  /** The player stays at his layer. */
  refresh(): void {
    this.draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigeDuiHuan_update, this.draw, this);
  }

  override draw(): void {
    const open = store().getDuihuanCengshu();
    fillTabs({ tabList: this.list_table }, store().quotas, (tab, _, index) => {
      tab.title = `第${index + 1}层`;
      // With 2 layers open, the tabs at index 0 and 1 are fully visible and the one at index 2 is
      // faint.
      tab.alpha = index < open ? 1 : CLOSED;
    });
    // Also undoes a tap on a closed tab: `#choose` leaves `#layer` alone then, and this puts the
    // selection back on it.
    this.list_table.selectedIndex = this.#layer;
    this.#drawQuota();
    const offers = store().getDuihuanItemArr()[this.#layer] ?? [];
    fillParts([this.com_item0, this.com_item1, this.com_item2, this.com_item3], offers, (slot, offer) =>
      slot.setData(offer, store().getBuyCount(offer.ID)),
    );
  }

  #drawQuota(): void {
    const quota = store().quotas[this.#layer] ?? 0;
    // These counts are keyed from 1, while `#layer` and `quotas` start at 0: the third tab reads
    // `quotas[2]` but key 3.
    const taken = store().buyCountMap.get(this.#layer + 1) ?? 0;
    this.txt_desc1.visible = this.txt_desc2.visible = quota > 0;
    this.txt_desc1.text = `本层兑换${quota}个物品解锁下一层`;
    this.txt_desc2.text = HtmlUtil.font(`(${taken}/${quota})`, taken >= quota ? ColorUtil.GREED : TOO_FEW);
  }

  #choose(): void {
    const index = this.list_table.selectedIndex;
    if (index < store().getDuihuanCengshu()) this.#layer = index;
    else ViewMgr.gInst().showTips('完成前置层数任务可解锁');
    this.draw();
  }
}
