/*
 * Shows on the chest which rank earns the next reward, worked out from the best rank so far and
 * the reward bands.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** The chest of achievements, with what the next one takes. */
export class ComXiuLuoZhanChangItem10 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem10>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem10',
  UIButton,
) {
  draw(): void {
    const vo = XiuLuoZhanChangVo.gInst();
    const best = vo.getMyhistoryRank();
    const bands = vo.getRankRewardArr();
    // Both ends of a band count. No band holding the best rank gives -1.
    const reached = bands.findIndex(({ low, up }) => low <= best && best <= up);
    // Bands run from the best places down, so the next goal is one index earlier. Outside all
    // bands it is the last one; in the first, index -1 gives undefined and everything is reached.
    const next = reached < 0 ? bands.at(-1) : bands[reached - 1];
    this.txt_desc.text = next ? `达到${HtmlUtil.font(next.up, ColorUtil.GREED1)}名可领取` : '已全部达标';
    this.txt_lishi.text = `(历史排名：${best || '未上榜'})`;
  }
}
