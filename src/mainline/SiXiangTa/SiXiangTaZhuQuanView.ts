/*
 * Shows either the players who can be invited or the player's own lent team, depending on the page
 * of c1. Opening picks the page and draws it; the two page buttons and four kinds of update draw
 * again. Drawing only reads the store, while requests go out through the controller.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

/** Others who can fight for the player, and the team that he lends himself. */
@OrvaneViewReg(UIConstEnum.SixiangTa_ZhuQuan, LayerType.tipsLayer)
export class SiXiangTaZhuQuanView extends component<typeof SiXiangTa.SiXiangTaZhuQuanView>(
  'SiXiangTa',
  'SiXiangTaZhuQuanView',
) {
  override onConstruct(): void {
    // The handler sets no page itself; it draws the one that c1 is on by then.
    this.btn_yaoqingzhuquan.onClick(this.#draw, this);
    this.btn_wolaizhuquan.onClick(this.#draw, this);
  }

  /** On the list of others, or on the own team. */
  open(page = 0): void {
    this.c1.selectedPage = page ? 'own' : 'others';
    this.#draw();
  }

  /**
   * Draws what is known at once; a later update of the list draws it again.
   */
  refresh(): void {
    SiXiangTaCtrl.gInst().CG31835();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.BuzhenInfo_update, this.#draw, this);
    control.register(on, MsgType.sixiangta_ShangChuan_update, this.#draw, this);
    control.register(on, MsgType.sixiangta_ZhuQuanList_update, this.#draw, this);
    control.register(on, MsgType.sixiangta_MyZhuQuan_update, this.#draw, this);
  }

  #draw(): void {
    // The own page returns early, so the list and its empty tip keep their last state.
    if (this.c1.selectedPage === 'own') {
      this.com_myZhenrong.draw();
      return;
    }
    const helpers = SiXiangTaVo.gInst().getZhuQuanList();
    this.emptyTip.visible = !helpers.length;
    this.list_dazhenList.show(helpers, (row, helper) => {
      row.setData(helper);
      // The list in the store leaves out entries without playerBase, so the 0 mainly satisfies the
      // optional type.
      row.btn_yaoqin.onClick(() => SiXiangTaCtrl.gInst().CG31837(helper.playerBase?.rid ?? 0));
    });
  }
}
