/*
 * Shows a spirit with its present and next star, lets the player fill each entry of the cost, and
 * asks for the new star. The choice lives in costData of YuanShenCtrl, one list of stacks for each
 * place in the cost: the rows fill in own copies as they are drawn, and the window opened by a tap
 * on a row writes the rest. #raise checks these lists against the cost before it sends anything.
 * Both events that can change the picture lead back to #draw.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import { drawStarsSoFar } from '../drawStarsSoFar';
import { asRecord, sumOf } from '../units';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { OWN_COPIES, type YuanShenVo } from '../YuanShenVo';

/** The next star of a spirit, and what it costs. */
@OrvaneViewReg(UIConstEnum.yuanshen_upstar, LayerType.tipsLayer)
export class YuanShenUpStar extends component<typeof YuanShen.YuanShenUpStar>('YuanShen', 'YuanShenUpStar') {
  static readonly uiRes = ['Tips'];

  #spirit!: YuanShenVo;

  override onConstruct(): void {
    this.grid.frame.selectedPage = 'none';
    for (const label of [this.curLb, this.nextLb, this.maxDesLb]) explainTerms(label);
    this.upBt.onClick(this.#raise, this);
    this.list.on(UIEvent.CLICK_ITEM, (row) => {
      const index = this.list.indexOf(row);
      // The row's position picks the cost entry and travels along as the place in costData, so the
      // rows must keep the order of sxsl.
      const data = this.#spirit.cfg.sxsl[index];
      ViewMgr.open(UIConstEnum.yuanshen_cost_select, { data, vo: this.#spirit, index });
    });
  }

  open(spirit: YuanShenVo): void {
    this.#spirit = spirit;
    this.#draw();
  }

  close(): void {
    // Places mean something only for the spirit that was open; a list left here would count
    // towards the cost of the next one.
    YuanShenCtrl.gInst().costData = [];
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.yuanshen_update, MsgType.yuanshen_upstar_select_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  #draw(): void {
    const spirit = this.#spirit;
    const { ysmc, yspz, mjms, desc } = spirit.cfg;
    this.grid.setData(spirit.book_id);
    this.nameLb.text = ysmc;
    this.nameLb.color = ColorUtil.ofQuality(yspz);
    this.desLb.text = mjms;
    this.maxDesLb.text = desc;
    // Stars of a spirit have consecutive ids, so 110_010 looks for its next star at 110_011. Where
    // no such row exists the spirit is at its top, and the cost is not drawn.
    const next = Config.ysjcdj_110[spirit.book_id + 1];
    this.stateCtrl.selectedPage = next ? 'next' : 'top';
    if (next) this.#drawNext(next);
  }

  #drawNext(next: Row<'ysjcdj_110'>): void {
    const spirit = this.#spirit;
    const { desc, ysxj, sxsl } = spirit.cfg;
    drawStarsSoFar(this.starList0, ysxj);
    drawStars(this.starList1, next.ysxj);
    this.curLb.text = desc;
    this.nextLb.text = next.desc;
    // Drawing the rows also stores the own copies in costData, which #raise relies on.
    this.list.show(sxsl, (row, cost, place) => row.setData(cost, spirit, place));
    this.upBt.checkNotice = spirit.checkUpStar();
  }

  #raise(): void {
    const { costData } = YuanShenCtrl.gInst();
    const { sxsl } = this.#spirit.cfg;
    // Every place must be covered by itself: a surplus in one does not help another, and a place
    // without a list sums to 0. With 2 needed and 1 chosen the tip appears and nothing is sent.
    if (sxsl.some(([, needed], place) => sumOf(costData[place]) < needed)) {
      ViewMgr.gInst().showTips('请放入正确的升星元神');
      return;
    }
    // Own copies are checked above but not listed in the request; for a cost of 2 copies and 1
    // other spirit, only the other one is sent beside the spirit's id.
    const others = sxsl.flatMap(([kind], place) => (kind === OWN_COPIES ? [] : (costData[place] ?? [])));
    YuanShenCtrl.gInst().CS_10105(this.#spirit.book_id, others.map(asRecord));
  }
}
