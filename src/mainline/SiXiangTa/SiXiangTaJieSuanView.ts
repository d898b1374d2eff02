/*
 * Presents the result of a cleared tower floor and offers the way on to the next. Opening it
 * unpacks the battle record, finds the floor in the table and fills the texts and rewards. It also
 * keeps the floor's tower type in a private field, which the next button sends later, so open has
 * to run before that click counts.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { SendResult } from '@/core/ctrl/Requests';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { listRewards } from '@/ui/widgets/rewards/touchableRewards';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';

interface Cleared {
  readonly floorId: number;
  /** Challenges that are left today. */
  readonly leftCount: number;
}

/** A floor is cleared: what it brings, and on to the next. */
@OrvaneViewReg(UIConstEnum.SixiangTa_JieSuan)
export class SiXiangTaJieSuanView extends component<typeof SiXiangTa.SiXiangTaJieSuanView>(
  'SiXiangTa',
  'SiXiangTaJieSuanView',
) {
  /**
   * Stays 0 when the table has no row for the floor.
   */
  #type = 0;

  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_next.onClick(this.#goOn, this);
  }

  open({ data }: ResultRecord): void {
    // The defaults stand in for fields that are missing, so a record without details shows 0
    // challenges and no rewards.
    const { floorId = 0, leftCount = 0 } = detailsOf<Cleared>(data);
    const floor = Config.sxt_261[floorId];
    this.#type = floor?.type ?? 0;
    // For an unknown floor the && stops early, so the tower's row is never looked up.
    this.txt_desc.text = floor && `${rowIn(Config.sxtkq_261, floor.type).name}${floor.chapter}层`;
    this.txt_zhanlin.txt_num.text = leftCount;
    listRewards(this.rewardList1, CommonUtils.makeItemListArr(floor?.reward ?? []));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, txt_zhanlin, txt_desc1, rewardList1, btn_sure, btn_next } = this;
    return [txt_desc, txt_zhanlin, txt_desc1, rewardList1, btn_sure, btn_next];
  }

  #goOn(): void {
    // Set before the result closes, and false if the request was dropped.
    FightCtrl.gInst().isNext = SiXiangTaCtrl.gInst().CG31825(this.#type) !== SendResult.Dropped;
    closeResult();
  }
}
