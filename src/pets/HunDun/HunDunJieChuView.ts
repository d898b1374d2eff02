/*
 * Confirms the undoing of a link: open keeps the pair and draws both pets, and the button checks
 * the price, sends the chaos pet's id and closes the window. The handler reads the pair at the
 * tap, so open has to run first.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { Constant } from './constants';
import type * as HunDun from './HunDun.pkg';
import type { Pair } from './HunDunLianJieYL';

/** Asks before a link is undone, and says what that costs. */
@OrvaneViewReg(UIConstEnum.hundun_jiechu_lianjie, LayerType.tipsLayer)
export class HunDunJieChuView extends component<typeof HunDun.HunDunJieChuView>(
  'HunDun',
  'HunDunJieChuView',
) {
  #pair!: Pair;

  /** On a slow line it can be asked for again before the link is undone. */
  static checkOpen({ vo }: Pair): boolean {
    return vo.lianjieId > 0;
  }

  override onConstruct(): void {
    // Without its row of constants the price is shown as an empty list.
    this.jcBt.setCost(CommonUtils.getConstCfg(Constant.UnlinkPrice)?.other ?? []);
    this.jcBt.title += ' 解除';
    this.jcBt.onClick(() => {
      // Just the first item of the price is checked. The condition covers the request alone, so
      // the window closes whether or not the price can be paid.
      if (CommonUtils.checkCost(CommonUtils.getConstItems(Constant.UnlinkPrice).slice(0, 1), true))
        YiShouCtrl.gInst().CS_10003(this.#pair.vo.id);
      ViewMgr.close(UIConstEnum.hundun_jiechu_lianjie);
    });
  }

  open(pair: Pair): void {
    this.#pair = pair;
    this.hero0.setData(pair.vo);
    this.hero1.setData(pair.vo1);
    this.desLb.text = `是否解除与${pair.vo1.cfg?.name}的链接？\n解除后混沌异兽将回到1级`;
  }
}
