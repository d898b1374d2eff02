/*
 * Shows the three wishes of the period as tiles and sends the chosen one to the server. The choice
 * stays inside the window until it is confirmed, while the picks for the own wish live in the
 * store, where the choose window puts them. An event from there renews the count.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { YuanShengChoujiangCtrl } from './YuanShengChoujiangCtrl';
import { Wish, YuanShengChoujiangVo } from './YuanShengChoujiangVo';

const store = () => YuanShengChoujiangVo.gInst();

/** Lets the player wish for one of two spirits, or for those of his own choice. */
@OrvaneViewReg(UIConstEnum.YuanShengChoujiangChange, LayerType.tipsLayer)
export class YuanShengChoujiangChangeView extends component<
  typeof YuanShengChoujiang.YuanShengChoujiangChangeView
>('YuanShengChoujiang', 'YuanShengChoujiangChangeView') {
  /**
   * Just a draft: closing the window without confirming leaves the wish in the store untouched.
   */
  #chosen = Wish.First;

  override onConstruct(): void {
    for (const [wish, tile] of this.#tiles) tile.onClick(() => this.#choose(wish));
    this.btn_queding.onClick(this.#confirm, this);
  }

  open(): void {
    // The server sends 0 while there is no wish, and || turns that into the first one; ?? would
    // let the 0 through.
    this.#chosen = store().yuanshengChoujiangInfo?.selectIndex || Wish.First;
    this.refresh();
  }

  refresh(): void {
    const { endTime = 0 } = store().yuanshengChoujiangInfo ?? {};
    this.txt_reminTime.text = DateUtil.formatRemainingTime(endTime - ServerTime.gInst().serverTime);
    this.#drawTiles();
    this.#drawCount();
  }

  registerEvent(on: boolean): void {
    // This event comes both when picks are confirmed in the choose window and when the server has
    // accepted a wish. It redraws the count alone, so a tile chosen here but not yet confirmed
    // stays chosen.
    GameWorld.control.register(on, MsgType.yuanshenbaojianchoose_update, this.#drawCount, this);
  }

  /**
   * Pairs a wish with its tile for both the click handlers and the drawing, so the two can't
   * disagree.
   */
  get #tiles() {
    return [
      [Wish.First, this.com_hero1],
      [Wish.Own, this.com_hero2],
      [Wish.Last, this.com_hero3],
    ] as const;
  }

  #choose(wish: Wish): void {
    if (wish === Wish.Own && store().chooseItemNum() < store().picksNeeded)
      ViewMgr.gInst().showTips('请先选择炫绿元神');
    else this.#chosen = wish;
    // The tiles are drawn after a refused tap too, so that they keep showing #chosen.
    this.#drawTiles();
  }

  #drawTiles(): void {
    for (const [wish, tile] of this.#tiles) tile.setData(wish, wish === this.#chosen);
  }

  #drawCount(): void {
    this.txt_chooseNum.text = `已选择：${store().chooseItemNum()}/${store().picksNeeded}`;
  }

  #confirm(): void {
    // Picks go along with the own wish alone; the other two send an empty list. The window closes
    // without waiting, and the page shows the new wish when the answer arrives.
    const picks = this.#chosen === Wish.Own ? store().getChooseItemArr() : [];
    YuanShengChoujiangCtrl.gInst().CS_10191(this.#chosen, picks);
    ViewMgr.close(UIConstEnum.YuanShengChoujiangChange);
  }
}
