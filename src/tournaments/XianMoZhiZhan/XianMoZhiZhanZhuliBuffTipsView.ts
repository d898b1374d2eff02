/*
 * Fills a tip from the row of xmzl_247 whose id is given to open: title, points, description and
 * icon. The button opens the view that jm names in the same row and then closes the tip.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/**
 * Value of jflx for points that count once per cleared floor, as in gains.zone.ts. With jf 10 the
 * line reads 助力积分+10/层; for another jflx it reads 助力积分+10.
 */
const EACH_FLOOR = 2;
const PLAIN = 1;

/** What a blessing is about, and where it is earned. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_ZhuliBuffTips, LayerType.tipsLayer)
export class XianMoZhiZhanZhuliBuffTipsView extends component<
  typeof XianMoZhiZhan.XianMoZhiZhanZhuliBuffTipsView
>('XianMoZhiZhan', 'XianMoZhiZhanZhuliBuffTipsView') {
  open(id: number): void {
    const { bt, ms, jf, jflx, icon, jm } = rowIn(Config.xmzl_247, id);
    CommonManager.setTipsIcon(this.bg, PLAIN);
    CommonManager.setXianMozhiZhanZhuLiIcon(this.img_buff, icon);
    this.txt_desc1.text = bt;
    this.txt_desc2.text = StringUtil.format1(jflx === EACH_FLOOR ? '助力积分+%s/层' : '助力积分+%s', jf);
    this.txt_desc3.text = ms;
    this.btn_qianwang.onClick(() => {
      ViewMgr.open(jm);
      ViewMgr.close(UIConstEnum.XianMoZhiZhan_ZhuliBuffTips);
    });
  }
}
