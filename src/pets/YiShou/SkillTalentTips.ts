/*
 * Lists the talents of a pet's kind and marks those its star has reached.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YiShou from './YiShou.pkg';
import { YiShouCtrl } from './YiShouCtrl';
import type { YiShouVo } from './YiShouVo';

const FOOT = 40;

/** What the stars of a pet give. */
@OrvaneViewReg(UIConstEnum.yishou_tianfu, LayerType.tipsLayer)
export class SkillTalentTips extends component<typeof YiShou.SkillTalentTips>('YiShou', 'SkillTalentTips') {
  open(vo: YiShouVo): void {
    const talents = YiShouCtrl.gInst().getYsTfByBaseId(vo.base_id, false);
    // A talent at star 5 is active from star 5 on.
    this.list.show(talents, (row, talent, index) => row.setData(talent, index, vo.star >= talent.star));
    // The order matters: the rows must be filled before the list can fit them, and the tip takes
    // its height from the fitted list.
    this.list.fit();
    this.height = this.list.y + this.list.height + FOOT;
  }
}
