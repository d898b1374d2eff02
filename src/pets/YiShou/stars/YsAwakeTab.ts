import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';

/** One of the immortal steps to a pet's next star; grey until it is taken. */
export class YsAwakeTab extends component<typeof YiShou.YsAwakeTab>('YiShou', 'YsAwakeTab', UIButton) {
  setData(pet: YiShouVo, step: number): void {
    this.stepImg.url = CommonManager.getUrl('YiShou', `xianjie${step}`) ?? '';
    this.stepImg.greyed = !pet.god_levData.includes(step);
    this.title = `${CommonUtils.SectionToChinese(step)}阶`;
    this.redImg.visible = pet.checkXianJie(step);
  }
}
