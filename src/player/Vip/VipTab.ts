/*
 * Fills one level's tab from its row and the level the player has reached. Locks and the dot are
 * worked out only in setData, so it must run again when the level, the gifts or the jade change.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Vip from './Vip.pkg';
import { VipCtrl } from './VipCtrl';

export class VipTab extends component<typeof Vip.VipTab>('Vip', 'VipTab', UIButton) {
  setData({ zzlv, bqtb, bqwz }: Row<'zzvip_224'>, reached: number): void {
    this.levelLb.text = `${zzlv}级`;
    this.nameLb.text = bqwz;
    CommonManager.setItemIconUrl(this.iconImg, Config.daoju_201[bqtb]?.icon ?? '');
    this.curImg.visible = zzlv === reached;
    this.lockImg.visible = zzlv > reached;
    this.maskImg.visible = zzlv > reached;
    // Priced gifts light the dot too, once the player can pay for them.
    this.redImg.visible = VipCtrl.gInst().isFreeVipLev(zzlv);
  }
}
