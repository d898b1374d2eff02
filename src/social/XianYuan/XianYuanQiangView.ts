/*
 * Lists the offers held in the store and leads to the view for publishing one. open sends CG31943
 * and draws at once what the store already has; when the list message comes, #draw runs again with
 * the new offers.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

/** The wall with the offers of those who seek a partner. */
@OrvaneViewReg(UIConstEnum.xianYuan_Qiang, LayerType.tipsLayer)
export class XianYuanQiangView extends component<typeof XianYuan.XianYuanQiangView>(
  'XianYuan',
  'XianYuanQiangView',
) {
  override onConstruct(): void {
    // Sends 1 where open sends 0, and draws nothing itself, since the list message does that.
    this.btn_shuaxin.onClick(() => XianYuanCtrl.gInst().CG31943(1));
    this.btn_fabu.onClick(() => ViewMgr.open(UIConstEnum.xianYuan_fabu));
  }

  open(): void {
    XianYuanCtrl.gInst().CG31943(0);
    this.#draw();
  }

  /** The player may have gone on to other offers, so only what was lost is asked for. */
  refresh(): void {
    // Offers still in the store are drawn without a request; an empty store goes through open,
    // which sends 0 again.
    if (XianYuanVo.gInst().getJieYuanListData().length) this.#draw();
    else this.open();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianYuan_jieyuanlist_update, this.#draw, this);
  }

  #draw(): void {
    const offers = XianYuanVo.gInst().getJieYuanListData();
    this.list.show(offers, (row, offer) => row.setData(offer));
    // Set on each draw, so the tip disappears again once offers arrive.
    this.emptyTip.visible = !offers.length;
  }
}
