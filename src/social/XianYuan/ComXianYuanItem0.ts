/*
 * Draws one offer in the list and opens the window to accept it. setData keeps the offer, and the
 * button checks it against the player's own id and VIP level before passing it on.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showVip } from './showVip';
import type { FormTiesOffer } from './XianYuan.messages';
import type * as XianYuan from './XianYuan.pkg';

/** Somebody who seeks a partner. */
export class ComXianYuanItem0 extends component<typeof XianYuan.ComXianYuanItem0>(
  'XianYuan',
  'ComXianYuanItem0',
) {
  #offer!: FormTiesOffer;

  override onConstruct(): void {
    // The method is passed unbound, so the second argument has to supply the object whose #offer
    // it reads.
    this.btn_jieyuan.onClick(this.#accept, this);
  }

  setData(offer: FormTiesOffer): void {
    this.#offer = offer;
    const { formPlayer, vipLv } = offer;
    if (!formPlayer) return;
    const { rid: playerId, zoneId, head, headIcon, level } = formPlayer;
    this.head.setData(head, headIcon, level, { playerId, zoneId });
    this.names.txt_name.text = formPlayer.name;
    showVip(this.names.com_vip, formPlayer.vipLv);
    this.txt_fight.text = `战力:${formPlayer.fight}`;
    this.txt_limit.text = `结缘要求:至尊等级≥${vipLv}级`;
  }

  #accept(): void {
    const { formPlayer, vipLv } = this.#offer;
    const { heroId, vipLevel = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    // The own offer is ruled out first, whatever the level. A level equal to the demand passes: 5
    // is enough for 5, while 4 gets the tip.
    if (formPlayer?.rid === heroId) ViewMgr.gInst().showTips('不可和自己结缘');
    else if (vipLevel < vipLv) ViewMgr.gInst().showTips(`对方要求至尊${vipLv}级可结缘`);
    else ViewMgr.open(UIConstEnum.xianYuan_jieyuan, this.#offer);
  }
}
