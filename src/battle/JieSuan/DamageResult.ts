/*
 * Fills the page with the damage of a battle, marks for the best of the day and the best ever, and
 * the rewards. The numbers come from the details in the report, while the items come from the
 * report itself.
 */
import type { UIList } from '@/layer/list/UIList';
import type { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { detailsOf } from '../Fight/detailsOf';
import type { ResultRecord } from './ResultRecord';

/** Some trials count damage below 0. */
interface Damages {
  readonly curDamage: number;
  readonly dayMaxDamage: number;
  readonly maxDamage: number;
}

/** The page of a battle for damage. */
export class DamageResult extends UIComponent {
  dmgLb!: UIText;
  dayImg!: UIObject;
  hisImg!: UIObject;
  rewardList!: UIList<GridCom>;

  open({ data }: ResultRecord): void {
    const { curDamage = 0, dayMaxDamage = 0, maxDamage = 0 } = detailsOf<Damages>(data);
    // Signs are dropped before comparing, since -800 is more damage than -500 here.
    const damage = Math.abs(curDamage);
    this.dmgLb.text = damage;
    // A tie counts, so the mark also shows if the maximum already includes this battle. With -500
    // now, -500 today and -800 ever, only this one shows.
    this.dayImg.visible = damage >= Math.abs(dayMaxDamage);
    this.hisImg.visible = damage >= Math.abs(maxDamage);
    this.rewardList.show(CommonUtils.makeItemListArr(data.itemStruct), (cell, item) => cell.setData(item));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [this.dmgLb, this.dayImg, this.hisImg, this.rewardList];
  }
}
