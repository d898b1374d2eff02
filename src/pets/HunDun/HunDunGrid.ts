import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';

/** A core pet; one that is linked already is covered. */
export class HunDunGrid extends component<typeof HunDun.HunDunGrid>('HunDun', 'HunDunGrid', UIButton) {
  vo!: YiShouVo;

  setData(vo: YiShouVo): void {
    this.vo = vo;
    this.grid.setData(vo);
    this.maskImg1.visible = this.ljImg.visible = vo.lianjieId > 0;
  }
}
