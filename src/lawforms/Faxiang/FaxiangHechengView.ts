/*
 * Lists the owned runes of one attribute, lets the player pick a kind and a number, and asks the
 * server to turn them into the next kind. refresh reads the owned runes into #runes, and the
 * drawing methods work from that list; #make leaves it alone, so the counts change only with a
 * later refresh, such as the registered events bring. #kind, #hasMade and #stock decide together
 * which rune and which number survive a redraw. A second button merges across all tabs at once.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { LongPressHelper } from '@/ui/framework/helpers/LongPressHelper';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { mergedRunes } from './mergedRunes';
import { canMerge, ownedRunes } from './runes';

/** In the order of attributes on the page of runes. */
const TABS = [
  { title: '生命', part: 2 },
  { title: '攻击', part: 1 },
  { title: '物防', part: 3 },
  { title: '法防', part: 4 },
];

/** Makes better runes out of lesser ones. */
@OrvaneViewReg(UIConstEnum.faxiang_hecheng, LayerType.tipsLayer)
export class FaxiangHechengView extends component<typeof Faxiang.FaxiangHechengView>(
  'Faxiang',
  'FaxiangHechengView',
) {
  #runes: readonly ItemVo[] = [];
  /** Of which numbers are offered. */
  #stock = '';
  /** And the player has chosen no kind since: what can be made by now is offered. */
  #hasMade = false;
  /** The kind that is made into a better one. */
  readonly #kind = new Choice(
    this,
    () => (this.#runes.find(canMerge) ?? this.#runes[0])?.id,
    (kind) => !this.#hasMade && this.#runes.some(({ id }) => id === kind),
  );

  override onConstruct(): void {
    fillTabs({ tabList: this.tabList }, TABS, (tab, { title }) => {
      tab.title = title;
    });
    // A kind belongs to one tab, so the choice is dropped before the runes of the new tab are
    // read.
    this.tabList.on(UIEvent.CLICK_ITEM, () => {
      this.#kind.forget();
      this.refresh();
    });
    this.confirmBtn.onClick(this.#make, this);
    this.yijianBtn.onClick(askToMakeAll);
  }

  open(): void {
    this.tabList.selectedIndex = 0;
    // With the stock forgotten, the number is set afresh even if the same rune and count were
    // shown last time.
    this.#stock = '';
    this.refresh();
  }

  refresh(): void {
    this.#runes = runesOf(this.#part);
    this.#draw();
    // The dots cover all tabs, so each part is looked up anew: #runes holds the selected one only.
    TABS.forEach(({ part }, index) => {
      const tab = this.tabList.rowAt(index);
      if (tab) tab.redImg.visible = runesOf(part).some(canMerge);
    });
  }

  close(): void {
    // Takes back the handlers that #draw put on the cells.
    for (const cell of this.list.children) LongPressHelper.clearEventsByTarget(cell);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_up, this.refresh, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.refresh, this);
  }

  get #part(): number {
    return TABS[this.tabList.selectedIndex]?.part ?? 0;
  }

  get #rune(): ItemVo | undefined {
    return this.#runes.find(({ id }) => id === this.#kind.value);
  }

  #draw(): void {
    this.list.show(this.#runes, (cell, rune) => {
      cell.setData(rune, rune === this.#rune);
      LongPressHelper.register(
        true,
        cell,
        () => CommonUtils.showTips(rune),
        () => this.#choose(rune),
        this,
      );
    });
    this.#drawMaking();
  }

  #choose({ id }: ItemVo): void {
    // The flag has to fall first: while it is set, the test in #kind rejects every kind, the one
    // just tapped included.
    this.#hasMade = false;
    this.#kind.value = id;
    this.#draw();
  }

  #drawMaking(): void {
    const rune = this.#rune;
    const { cost = 0, xj = 0 } = Config.fxdw_618[rune?.id ?? 0] ?? {};
    this.emptyTip.visible = !rune;
    if (!rune) this.c1.selectedPage = 'empty';
    else this.c1.selectedPage = xj ? 'making' : 'top';
    // Without xj there is no next kind to show, and the widgets for making keep their last
    // contents.
    if (!rune || !xj) return;
    this.leftGrid.setData(ItemVo.create(rune.id ?? 0));
    this.rightGrid.setData(ItemVo.create(xj));
    this.ownLb.text = `${rune.count}/${cost}`;
    // With 7 runes at a cost of 3 the most is 2. With 2 runes it is 0, the range shrinks to 0 to
    // 0, and #make refuses.
    this.#offerCounts(rune, Math.floor(rune.count / cost));
  }

  /** The player's number stays as long as he has as many of them. */
  #offerCounts({ id, count }: ItemVo, most: number): void {
    const stock = `${id}: ${count}`;
    if (stock === this.#stock) return;
    this.#stock = stock;
    this.NumComp2.onShow({ minValue: Math.min(1, most), maxValue: most, value: Math.min(1, most) });
  }

  #make(): void {
    const next = Config.fxdw_618[this.#rune?.id ?? 0]?.xj ?? 0;
    const count = this.NumComp2.value;
    // The number alone is not enough, because NumComp2 still holds the value of an earlier rune
    // while the empty or top page is showing.
    if (this.c1.selectedPage !== 'making' || !count) {
      ViewMgr.gInst().showTips('没有可合成的物品');
      return;
    }
    FaxiangCtrl.gInst().CS_10419(FaxiangCtrl.gInst().selectFxId, next, this.#part, count);
    // Set before the draw, so that the kind just merged no longer passes the test in #kind. The
    // counts drawn here are still those from before the request.
    this.#hasMade = true;
    this.#draw();
  }
}

function runesOf(part: number): ItemVo[] {
  return ownedRunes().filter(({ id = 0 }) => Config.fxdw_618[id]?.part === part);
}

/**
 * An owned rune without a row in fxdw_618 ends the attempt before any gains are worked out. Such a
 * rune is on no tab either, since runesOf compares its missing part.
 */
function askToMakeAll(): void {
  const unknown = ownedRunes().find(({ id = 0 }) => !Config.fxdw_618[id]);
  if (unknown) {
    console.log(`没有配置的道具ID:${unknown.id}`);
    return;
  }
  const gains = mergedRunes();
  const title = '一键合成';
  if (!gains.length) CommonUtils.openComAlert({ title, text: '暂未满足合成条件' });
  else {
    CommonUtils.openComAlert({
      title,
      text: '是否一键合成以下镶嵌道纹？',
      itemListData: gains,
      onOK: Handler.create(null, () => FaxiangCtrl.gInst().CS_10421(FaxiangCtrl.gInst().selectFxId)),
    });
  }
}
