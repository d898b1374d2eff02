/*
 * Shows the three online gifts in fixed places and the day gifts in a list below one shared state.
 * It draws at once from what the controller holds, then asks the server; the answer raises
 * baichou_haoli, which draws the page again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl, GiftState } from './BaiChouCtrl';
import { showFigure } from './showFigure';

const PORTRAIT = 202101;
const GLOWING_PET = 104050;
const SCALE = 0.78;
/** The gifts for time online. */
const ONLINE = [1, 2, 3] as const;

/** The gifts for newcomers: the first minutes, and the first days. */
export class BaiChouView extends component<typeof BaiChou.BaiChouView>('BaiChou', 'BaiChouView') {
  open(): void {
    CommonManager.setBg(this.bg, 'baichouBg');
    // The negative horizontal scale mirrors the figure.
    showFigure(this, PORTRAIT, GLOWING_PET, -SCALE, SCALE);
    this.#draw();
    BaiChouCtrl.gInst().CS_21101();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.baichou_haoli, this.#draw, this);
  }

  #draw(): void {
    // Relies on the online gifts standing first in the table, as they are cut off by count, not by
    // kind.
    const days = Object.values(Config.bchl_226).slice(ONLINE.length);
    this.list_day.show(days, (item, row) => item.setData(row));
    // Reset first, because a single due gift among the three switches the page to due.
    this.state.selectedPage = 'waiting';
    for (const id of ONLINE) this.#drawOnline(id);
  }

  #drawOnline(id: (typeof ONLINE)[number]): void {
    const row = Config.bchl_226[id];
    const state = BaiChouCtrl.gInst().getRewardStatus(id);
    if (row) this[`award_${id}`].setData(row);
    this[`award_mask_${id}`].visible = state === GiftState.Claimed;
    this[`redImg_${id}`].visible = state === GiftState.Due;
    if (state === GiftState.Due) this.state.selectedPage = 'due';
  }
}
