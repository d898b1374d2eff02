import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

const { XianMoZhiZhan_porch: sysId, XianMoZhiZhan_WarCom, XianMoZhiZhan_houtaiTips } = UIConstEnum;

/** The team waits for its captain, whose game is in the background. Whatever ends that leads to the war's page. */
@OrvaneViewReg(XianMoZhiZhan_houtaiTips, LayerType.tipsLayer)
export class XianMoZhiZhanDuiZhangHouTaiTipsView extends component<
  typeof XianMoZhiZhan.XianMoZhiZhanDuiZhangHouTaiTipsView
>('XianMoZhiZhan', 'XianMoZhiZhanDuiZhangHouTaiTipsView') {
  close(): void {
    ViewMgr.close(XianMoZhiZhan_WarCom);
    ViewMgr.open(sysId, { sysId });
  }
}
