/*
 * Shows what a won fight has brought and offers the next one. The details that the zone attached
 * to the battle give the stamina left and the stage fought, and the stage leads back to the
 * spirit.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { SendResult } from '@/core/ctrl/Requests';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { listRewards } from '@/ui/widgets/rewards/touchableRewards';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';

/**
 * The same two fields that the zone's fight puts into the details of the battle.
 */
interface Fought {
  readonly leftCount: number;
  /** The stage. */
  readonly id: number;
}

/** A spirit is beaten: what it brings, and on to its next level. */
@OrvaneViewReg(UIConstEnum.yaoLingMiJing_JieSuan)
export class YaoLingMiJingJieSuanView extends component<typeof YaoLingMiJing.YaoLingMiJingJieSuanView>(
  'YaoLingMiJing',
  'YaoLingMiJingJieSuanView',
) {
  #spirit = 0;

  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_next.onClick(this.#goOn, this);
  }

  open({ data }: ResultRecord): void {
    const { leftCount = 0, id = 0 } = detailsOf<Fought>(data);
    // The id is that of a stage, while a new fight is asked for by spirit, so the spirit is looked
    // up in the stage's row.
    this.#spirit = Config.ylmjfb_271[id]?.dyyl ?? 0;
    this.txt_num.title = `剩余挑战次数：${leftCount}`;
    listRewards(this.rewardList1, CommonUtils.makeItemListArr(data.itemStruct));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, txt_zhanlin, txt_desc1, rewardList1, btn_sure, btn_next } = this;
    return [txt_desc, txt_zhanlin, txt_desc1, rewardList1, btn_sure, btn_next];
  }

  #goOn(): void {
    // The zone has raised the level by now, so the same spirit means its next stage. A dropped
    // request starts no battle, and isNext must then be false. It is set before the result closes.
    FightCtrl.gInst().isNext = YaoLingMiJingCtrl.gInst().CS_24203(this.#spirit) !== SendResult.Dropped;
    closeResult();
  }
}
