import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { OTHER, OWN } from './colors';
import { allRings, canGive } from './rings';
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
  /** 0 while none is chosen. */
  #ring = 0;

  override onConstruct(): void {
    this.btn_jieyuan.onClick(this.#accept, this);
  }

  open({ formPlayer }: FormTiesOffer): void {
    this.#publisher = formPlayer?.rid ?? 0;
    this.#ring = 0;
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) {
      const { name, icon: head, frame: headIcon, level, vipLevel: vipLv } = role;
      this.com_left.setData({ name, head, headIcon, level, vipLv }, OWN);
    }
    if (formPlayer) this.com_right.setData(formPlayer, OTHER);
    this.#drawRings();
  }

  /** What the player has chosen stays. */
  refresh(): void {
    this.#drawRings();
  }

  #drawRings(): void {
    this.list.show(allRings(), (row, ring) => {
      row.setData(ring, ring.bh === this.#ring);
      row.boxBtn.onClick(() => this.#choose(ring.bh));
    });
  }

  #choose(ring: number): void {
    this.#ring = canGive(ring) ? ring : 0;
    this.#drawRings();
  }

  #accept(): void {
    if (XianYuanVo.gInst().getRightInfo()) ViewMgr.gInst().showTips('已经结缘');
    else if (!this.#ring) ViewMgr.gInst().showTips('未选择缘戒');
    else XianYuanCtrl.gInst().CG31945(this.#publisher, this.#ring);
  }
}
