/*
 * Draws the current refining step and sends the request that leads to the next one. The fields
 * reduce and reduce2 choose among three pages, which the layout turns into visibility and places,
 * and yuanshen_update draws again while the view is registered. The button sends nothing unless
 * its notice is lit, so #rise relies on what the last #draw left in checkNotice and stCtrl.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { drawStarsSoFar } from '../drawStarsSoFar';
import { showSage } from '../library/showSage';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { stageName } from './stageName';

const OFFERINGS_A_ROW = 2;

/** Refining: spirits and materials are offered star by star. */
export class LianShenView extends component<typeof YuanShen.LianShenView>('YuanShen', 'LianShenView') {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yuanshen1');
    this.upBt.onClick(this.#rise, this);
    this.lookBt.onClick(() => ViewMgr.open(UIConstEnum.lianshen_fanxu_lookAttr));
  }

  open(): void {
    this.#draw();
    showSage(this.spineComp);
  }

  close(): void {
    // Pairs with showSage, which open calls anew each time.
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yuanshen_update, this.#draw, this);
  }

  #draw(): void {
    const { refiningStep, stageLevel, starLevel } = YuanShenCtrl.gInst();
    // Without a row nothing is redrawn, and the view keeps what it showed before.
    if (!refiningStep) {
      console.error(`后端炼神数据错误重数：${stageLevel}星级：${starLevel}`);
      return;
    }
    const { reduce, reduce2 } = refiningStep;
    // A cost in reduce means a breakthrough. Otherwise one count above 0 means that a star is
    // still to come, and none means that refining is complete.
    if (reduce.length) this.stCtrl.selectedPage = 'stage';
    else this.stCtrl.selectedPage = reduce2.some(([, count]) => count > 0) ? 'star' : 'complete';
    this.numImg.title = stageName(stageLevel);
    drawStarsSoFar(this.starList0, starLevel);
    // The layout shows this second row on the page star alone, so its number does not matter on
    // the others.
    drawStars(this.starList1, starLevel + 1);
    const [cost] = CommonUtils.makeItemListArr(reduce);
    // A star step has no cost; the label then keeps its old content, but the layout hides it
    // outside the page stage.
    if (cost) this.costLb.setData(cost);
    this.upBt.checkNotice = ReddotMgr.getValue(UIConstEnum.lianshen_fanxu) > 0;
    this.#drawOfferings(reduce2);
  }

  #drawOfferings(offerings: readonly (readonly [quality: number, count: number])[]): void {
    const { qualityCostMap } = YuanShenCtrl.gInst();
    // Three offerings need two rows, for which the layout moves the list up.
    this.rowsCtrl.selectedPage = offerings.length > OFFERINGS_A_ROW ? 'two' : 'one';
    this.list.show(offerings, (row, offering) => {
      const [quality] = offering;
      row.setData(offering, materialOf(quality), qualityCostMap.get(quality) ?? 0);
    });
    fillParts([this.item0, this.item1, this.item2, this.item3], offerings, (bubble, [quality]) =>
      bubble.setData(materialOf(quality)),
    );
  }

  #rise(): void {
    const spirits = YuanShenCtrl.gInst();
    const isStage = this.stCtrl.selectedPage === 'stage';
    const cost = CommonUtils.makeItemListArr(spirits.refiningStep?.reduce ?? []);
    // Without the notice the tip about unfinished offerings appears once checkCost has accepted
    // the cost, which is empty for a star.
    if (this.upBt.checkNotice && isStage) spirits.CS_10515();
    else if (this.upBt.checkNotice) spirits.CS_10513();
    else if (CommonUtils.checkCost(cost, true)) ViewMgr.gInst().showTips('炼神未圆满');
  }
}

function materialOf(quality: number): number {
  return rowIn(Config.lspzsx_259, quality).item;
}
