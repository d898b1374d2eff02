/*
 * Lists the talents found for a pet's base_id and passes the pet's hy_lv to each row, so that the
 * row can tell by itself whether its stage has been reached. The pet is read once, at open.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';

/** What the stages of a chaos pet give. */
@OrvaneViewReg(UIConstEnum.hundun_tianfu, LayerType.tipsLayer)
export class HunDunTips extends component<typeof HunDun.HunDunTips>('HunDun', 'HunDunTips') {
  open({ base_id, hy_lv }: YiShouVo): void {
    const talents = YiShouCtrl.gInst().getYsTfByBaseId(base_id, true);
    this.list.show(talents, (row, talent) => row.setData(talent, hy_lv));
  }
}
