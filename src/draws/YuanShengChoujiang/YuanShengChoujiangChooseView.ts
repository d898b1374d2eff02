/*
 * Lets the player tick spirits in a list and hands the finished set to the store. Ticks are kept
 * in a set of the window's own, and confirming copies them over and announces the change. Nothing
 * is sent to the server from here: that happens when the wish itself is confirmed in the change
 * window.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { LongPressHelper } from '@/ui/framework/helpers/LongPressHelper';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { Wish, YuanShengChoujiangVo } from './YuanShengChoujiangVo';

const PICKED = ColorUtil.GREEN;
const store = () => YuanShengChoujiangVo.gInst();

/** Lets the player pick the spirits of his own wish. */
@OrvaneViewReg(UIConstEnum.YuanShengChoujiangChoose, LayerType.tipsLayer)
export class YuanShengChoujiangChooseView extends component<
  typeof YuanShengChoujiang.YuanShengChoujiangChooseView
>('YuanShengChoujiang', 'YuanShengChoujiangChooseView') {
  #picks = new Set<number>();

  override onConstruct(): void {
    this.btn_queding.onClick(this.#confirm, this);
    this.btn_quxiao.onClick(close);
  }

  open(): void {
    // A new set is made from the server's picks, so ticking does not alter the stored message.
    // Without a message it starts empty.
    this.#picks = new Set(store().yuanshengChoujiangInfo?.itemId);
    this.refresh();
  }

  refresh(): void {
    this.txt_desc.text = `已选择：${HtmlUtil.font(this.#picks.size, PICKED)}/3`;
    this.list_choose.show(candidates(), (row, item) => {
      const id = Number(item.id);
      const explain = () => CommonUtils.showTips(item);
      row.setData(item, this.#picks.has(id));
      // Both handlers close over the item of this row, so they are registered anew whenever the
      // list is shown. A long press explains the item, a short one ticks it.
      LongPressHelper.register(true, row, explain, () => this.#toggle(id), this);
    });
  }

  close(): void {
    LongPressHelper.clearAllEvents();
  }

  #toggle(id: number): void {
    // delete returns true when the id was there, so this one test both finds and removes a tick.
    // It comes before the limit: with three of three ticked, a tap on a ticked spirit still frees
    // a place.
    if (this.#picks.delete(id)) this.refresh();
    else if (this.#picks.size >= store().picksNeeded) ViewMgr.gInst().showTips('达到最大选择数量！');
    else {
      this.#picks.add(id);
      this.refresh();
    }
  }

  #confirm(): void {
    if (this.#picks.size < store().picksNeeded) {
      ViewMgr.gInst().showTips('选择数量不足');
      return;
    }
    // The old picks must go first, since adding alone would mix them with the new ones and could
    // exceed the limit. The event comes last, when the listeners can read the full set.
    store().clearchooseItem();
    for (const id of this.#picks) store().addChooseItem(id);
    GameWorld.control.notify(MsgType.yuanshenbaojianchoose_update);
    // Calls the function at the end of the module, which asks ViewMgr to close the window, and not
    // the method of the same name, which just clears the press handlers.
    close();
  }
}

function candidates() {
  // The own wish is a single item whose reward lists the spirits on offer. Without data of the
  // period box is 0, and a row that does not exist gives an empty list.
  const [[, box = 0] = []] = store().getCfgItemInfoByQs(Wish.Own);
  return CommonUtils.makeItemListArr(Config.daoju_201[box]?.reward ?? []);
}

function close(): void {
  ViewMgr.close(UIConstEnum.YuanShengChoujiangChoose);
}
