/*
 * Draws one floor from its table row: the tower's name with the floor's number, the guardian's
 * model and power, and a reward. setData keeps the floor's id, which the button sends along with
 * the main view's id when it is clicked.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as SiXiangTa from './SiXiangTa.pkg';

/** A floor with its guardian. */
export class ComSiXiangTaItem3 extends component<typeof SiXiangTa.ComSiXiangTaItem3>(
  'SiXiangTa',
  'ComSiXiangTaItem3',
) {
  #floorId = 0;

  override onConstruct(): void {
    this.btn_huifang.onClick(() =>
      GlobalCtrl.gInst().CS_30901(UIConstEnum.SixiangTa_MainView, this.#floorId),
    );
  }

  setData(floorId: number): void {
    this.#floorId = floorId;
    const { type, chapter, model, power, reward } = rowIn(Config.sxt_261, floorId);
    this.txt_name.text = `${rowIn(Config.sxtkq_261, type).name}${chapter}层`;
    this.spineComp.setModel({ id: model });
    this.powerLb.text = StringUtil.convertNumber(power);
    // There is room for one reward, so the first of the list stands for the rest; in the tables
    // that is the tower's material.
    this.com_reward.setData(CommonUtils.makeItemListArr(reward)[0]);
  }
}
