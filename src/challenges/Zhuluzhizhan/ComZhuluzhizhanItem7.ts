/*
 * Shows a chapter as a button with a picture of its reward, a page for whether it is chosen, and a
 * red mark that follows `hasBox`.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

/** A chapter, pictured by what its stars bring. */
export class ComZhuluzhizhanItem7 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem7, UIButton>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem7',
  UIButton,
) {
  setData(chapter: number, isChosen: boolean): void {
    const { c1, txt_desc, redimg, imt_item, txt_num } = this.com_guangquan;
    // The first box stands for the whole chapter. Without one, `box` is 0; if that has no row, the
    // list is empty, and the card shows no icon and a count of 0 instead of failing.
    const [box = 0] = ZhuluzhizhanVo.gInst().getConfigZhangBoxReward(chapter);
    const [preview] = CommonUtils.makeItemListArr(Config.zlzjjl_222[box]?.yl ?? []);
    c1.selectedPage = isChosen ? 'chosen' : 'other';
    txt_desc.text = `第${chapter}章满星`;
    redimg.visible = ZhuluzhizhanVo.gInst().hasBox(chapter);
    CommonManager.setItemIconUrl(imt_item, preview?.cfg?.icon ?? '');
    txt_num.text = `X${preview?.count ?? 0}`;
  }
}
