/*
 * Draws the result of one battle from the details carried in its record: the player on one side,
 * the enemy on the other, and the place won, if there is one. The player's own head and name come
 * from the role held by the client, while the enemy's travel with the record. Nothing is asked of
 * the server.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** What a battle of the rank-swap arena says of itself. */
interface Outcome {
  readonly enemy?: { readonly icon: number; readonly frame: number; readonly name: string };
  /** Only when the player has risen. */
  readonly rank?: number;
}

/** A battle of the rank-swap arena is over, won or lost. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_jiesuan)
export class XiuLuoZhanChangJieSuanView extends component<typeof XiuLuoZhanChang.XiuLuoZhanChangJieSuanView>(
  'XiuLuoZhanChang',
  'XiuLuoZhanChangJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    const { rank = 0, enemy } = detailsOf<Outcome>(data);
    // A missing rank counts as 0, so a defeat, or a win over somebody behind the player, reads as
    // an unchanged place.
    this.txt_rankAdd.text = rank > 0 ? `您的排名提升至：${rank}` : '排名未变';
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) this.com_myhead.setData(role.icon, role.frame);
    this.txt_myname.text = role?.name;
    if (enemy) this.com_enemyhead.setData(enemy.icon, enemy.frame);
    this.txt_enemyname.text = enemy?.name;
    // The goods come from the table and not from the record, since a defeat brings the same as a
    // victory.
    this.rewardList1.show(CommonUtils.getConstItems(Constant.Rewards), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_rankAdd, com_myhead, com_enemyhead, txt_myname, txt_enemyname, rewardList1, btn_sure } = this;
    // The order of this array is the order of appearance: each head comes just before its name.
    return [txt_rankAdd, com_myhead, txt_myname, com_enemyhead, txt_enemyname, rewardList1, btn_sure];
  }
}
