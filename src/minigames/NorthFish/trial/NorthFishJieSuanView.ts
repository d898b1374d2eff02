import { detailsOf } from '@/battle/Fight/detailsOf';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as NorthFish from '../NorthFish.pkg';

/** Damage counts below 0. */
interface Damages {
  readonly curDamage: number;
  readonly dayMaxDamage: number;
  readonly maxDamage: number;
}

/** A battle of the great fish's trial is over. */
@OrvaneViewReg(UIConstEnum.NorthFish_tiaozhanJieSuan)
export class NorthFishJieSuanView extends component<typeof NorthFish.NorthFishJieSuanView>(
  'NorthFish',
  'NorthFishJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(() => ViewMgr.close(UIConstEnum.MainLineChalReward));
  }

  open({ data }: ResultRecord): void {
    const { curDamage = 0, dayMaxDamage = 0, maxDamage = 0 } = detailsOf<Damages>(data);
    const damage = Math.abs(curDamage);
    this.txt_hurt.text = damage;
    this.dayImg.visible = damage >= Math.abs(dayMaxDamage);
    this.hisImg.visible = damage >= Math.abs(maxDamage);
    this.rewardList.show(CommonUtils.makeItemListArr(data.itemStruct), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [this.txt_hurt, this.dayImg, this.hisImg, this.rewardList, this.btn_sure];
  }
}
