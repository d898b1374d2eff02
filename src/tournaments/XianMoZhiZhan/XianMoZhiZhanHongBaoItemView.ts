/*
 * Shows the result of one grabbed packet: the reward, the heroes of the team behind it, and how
 * much of the day's limit is used. The message passed to open supplies it all, apart from the
 * limit, which comes from the constants table.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type { SC_31624 } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** What a packet held, and the team that it comes from. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_lqhongBaoItem, LayerType.tipsLayer)
export class XianMoZhiZhanHongBaoItemView extends component<
  typeof XianMoZhiZhan.XianMoZhiZhanHongBaoItemView
>('XianMoZhiZhan', 'XianMoZhiZhanHongBaoItemView') {
  open(packet?: SC_31624): void {
    // Without a message the view keeps its contents as they are.
    if (!packet) return;
    const { leftNum, reward, team } = packet;
    const most = CommonUtils.getConstNum(Constant.GrabsADay);
    this.list_hero.show(team?.teamMembers ?? [], (card, member) => card.setData(member));
    this.com_reward.setData(CommonUtils.makeItemVo(JADE, 0, reward));
    // The server counts what is left, the text what is used: with a limit of 10 and 3 left it
    // reads 7/10.
    this.txt_limit.text = StringUtil.format1('今日上限：%s/%s', most - leftNum, most);
  }
}
