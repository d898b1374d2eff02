/*
 * Shows that a pet has taken an immortal step, with the picture of the step and the bonus it
 * brings to each attribute. The pet must be passed as it was before, because the row is found by
 * its star plus one.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';

const ACTIVE = 0;
const ATTRIBUTES = 4;
const HUNDREDTHS = 100;

interface Opening {
  /** The pet before. */
  readonly vo: YiShouVo;
  readonly xj: number;
}

/** An immortal step is taken. */
@OrvaneViewReg(UIConstEnum.yishou_xianjie_active_succ, LayerType.tipsLayer)
export class YsActiveXianJieSucc extends component<typeof YiShou.YsActiveXianJieSucc>(
  'YiShou',
  'YsActiveXianJieSucc',
) {
  static readonly uiRes = ['Reward'];

  open({ vo, xj }: Opening): void {
    this.comp.setData(ACTIVE);
    this.grid.setData(vo);
    this.iconImg.url = CommonManager.getUrl('YiShou', `xianjie${xj}`) ?? '';
    // With 15 stars and step 3 this reads row 100 * 16 + 3 = 1603. Without such a row the bonus is
    // shown as 0%.
    const bonus = Config.ysxj_209[100 * (vo.star + 1) + xj]?.client_xishu ?? 0;
    // One bonus holds for all four rows, which differ only by their index. Fractions stay: 1250
    // gives 12.5%.
    const texts = Array<string>(ATTRIBUTES).fill(`${bonus / HUNDREDTHS}%`);
    this.list.show(texts, (row, text, attribute) => row.setData(text, attribute));
    popInRows(this.list);
  }
}
