/*
 * Shows the prizes the stars can give and the one now waiting, with buttons to gaze, to draw again
 * and to claim. The buttons only send requests; the view changes when the controller has stored
 * the answer and raised an event. Each such event leads to #draw, which reads everything from the
 * store anew, so it does not matter which events came before.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { ITEM } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

const [BEST_PRIZES, OTHER_PRIZES] = [214_406, 214_407];

/** The stars give one prize, which can be drawn anew before it is taken. */
@OrvaneViewReg(UIConstEnum.SixiangTa_Guanxing, LayerType.tipsLayer)
export class SiXiangTaGuanXingView extends component<typeof SiXiangTa.SiXiangTaGuanXingView>(
  'SiXiangTa',
  'SiXiangTaGuanXingView',
) {
  override onConstruct(): void {
    this.btn_guanxin.onClick(this.#gaze, this);
    // Neither the count nor the price is checked here, unlike the gaze, which looks at the
    // remaining count first.
    this.btn_shuaxin.onClick(() => SiXiangTaCtrl.gInst().CG31823());
    this.btn_linqu.onClick(() => SiXiangTaCtrl.gInst().CG31821());
  }

  open(): void {
    CommonManager.setSiXiangTa(this.img_bg, 'sixiangta_guanxinBg');
    this.#drawSlots();
    this.#draw(false);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    // The full state also redraws the prize. After a broken line it is what shows a gaze whose own
    // answer was lost.
    control.register(on, MsgType.sixiangtaInfo_update, this.#showState, this);
    control.register(on, MsgType.sixiangtaGuanxin_update, this.#showNew, this);
    control.register(on, MsgType.sixiangtaGuanxin_Lingqu_update, this.#showState, this);
  }

  #gaze(): void {
    if (SiXiangTaVo.gInst().getGuanXingRemineCount()) SiXiangTaCtrl.gInst().CG31843();
    else ViewMgr.gInst().showTips('当日观星已达上限');
  }

  #showNew(): void {
    this.#draw(true);
  }

  #showState(): void {
    this.#draw(false);
  }

  #drawSlots(): void {
    const best = [this.com_big0, this.com_big1, this.com_big2];
    const others = [this.com_small0, this.com_small1, this.com_small2, this.com_small3];
    for (const [constant, slots] of [
      [BEST_PRIZES, best],
      [OTHER_PRIZES, others],
    ] as const) {
      // A missing constant gives an empty list and leaves the slots untouched. There is room for
      // three best and four other prizes; ids beyond that are skipped by the optional call below.
      const ids = CommonUtils.getConstCfg(constant)?.other[0] ?? [];
      const prizes = CommonUtils.makeItemListArr(ids.map((id) => [ITEM, id, 1]));
      for (const [index, prize] of prizes.entries()) slots[index]?.com_reward.setData(prize);
    }
  }

  #draw(isNew: boolean): void {
    // Only the first item counts. With none waiting the page is 'none', and reward and name are
    // set to undefined, which replaces those of a claimed prize.
    const [prize] = CommonUtils.makeItemListArr(SiXiangTaVo.gInst().getGuanXingReward() ?? []);
    this.c1.selectedPage = prize ? 'waiting' : 'none';
    this.com_reward.setData(prize, isNew);
    this.txt_daojuName.text = prize?.cfg?.name;
    this.#drawCounts();
  }

  #drawCounts(): void {
    const vo = SiXiangTaVo.gInst();
    const left = vo.getGuanXingRemineCount();
    const [free, paid] = [vo.getGuanXingFreeShuaXinCount(), vo.getGuanXingPayShuaXinCount()];
    this.txt_remincount.text = left;
    this.btn_guanxin.greyed = !left;
    this.redraws.txt_chongzhi.text = free ? '免费重置次数：' : '重置次数：';
    // Free draws are shown until they are used up, then the paid ones: 1 free and 5 paid reads 1,
    // and after the free draw 5. With both at 0 it reads 0.
    this.redraws.txt_chongzhiNum.text = free || paid;
    // Looks at the paid draws alone. The price next to it is visible in just the opposite case,
    // even while a free draw is left.
    this.txt_shangxian.visible = !paid;
    this.cost_0.visible = paid > 0;
    const [cost] = CommonUtils.getConstItems(Constant.Redraw);
    if (!cost) return;
    this.cost_0.setData(cost);
    this.cost_0.showCount(cost.count, ColorUtil.GREED1);
  }
}
