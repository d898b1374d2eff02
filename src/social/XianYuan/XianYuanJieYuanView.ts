/*
 * Answers a single offer: the one who made it stands on the right, the player on the left, and
 * CG31945 carries the publisher's rid with the chosen ring. open keeps the rid for the later click
 * and then calls refresh, which draws what does not depend on the offer and can therefore run
 * again without one.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { OTHER, OWN } from './colors';
import { RingChoice } from './RingChoice';
import type { FormTiesOffer } from './XianYuan.messages';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

/** Accepts an offer, with a ring of the player's own. */
@OrvaneViewReg(UIConstEnum.xianYuan_jieyuan, LayerType.tipsLayer)
export class XianYuanJieYuanView extends component<typeof XianYuan.XianYuanJieYuanView>(
  'XianYuan',
  'XianYuanJieYuanView',
) {
  #publisher = 0;
  #rings!: RingChoice;

  override onConstruct(): void {
    this.#rings = new RingChoice(this.list, (row) => row.boxBtn);
    this.btn_jieyuan.onClick(this.#accept, this);
  }

  open({ formPlayer }: FormTiesOffer): void {
    // An offer without a person leaves 0 here, so the rid of an offer opened earlier does not
    // linger.
    this.#publisher = formPlayer?.rid ?? 0;
    if (formPlayer) this.com_right.setData(formPlayer, OTHER);
    this.#rings.choose(0);
    this.refresh();
  }

  /** What the player has chosen stays. */
  refresh(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) {
      // The role's fields get the names that setData expects: icon becomes head, frame becomes
      // headIcon and vipLevel becomes vipLv.
      const { name, icon: head, frame: headIcon, level, vipLevel: vipLv } = role;
      this.com_left.setData({ name, head, headIcon, level, vipLv }, OWN);
    }
    this.#rings.draw();
  }

  #accept(): void {
    if (XianYuanVo.gInst().getRightInfo()) ViewMgr.gInst().showTips('已经结缘');
    else if (!this.#rings.ring) ViewMgr.gInst().showTips('未选择缘戒');
    else XianYuanCtrl.gInst().CG31945(this.#publisher, this.#rings.ring);
  }
}
