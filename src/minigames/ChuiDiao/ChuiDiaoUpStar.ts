/*
 * Compares the rod's present star with the next one and lets the player pay for the step.
 * Everything is derived from the star number in the controller's data, and the view draws itself
 * again on each update, so a successful step appears without reopening. The helpers below the
 * class turn a star into its cost and its rate.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { drawRodStars } from './drawRodStars';

const store = () => ChuiDiaoCtrl.gInst();

/** The rod gets its next star. */
@OrvaneViewReg(UIConstEnum.chuidiao_yugan_upstar, LayerType.tipsLayer)
export class ChuiDiaoUpStar extends component<typeof ChuiDiao.ChuiDiaoUpStar>('ChuiDiao', 'ChuiDiaoUpStar') {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'chuidiao_yugan');
    this.upBtn.onClick(() => {
      // Reads the star at the tap, so the cost checked is that of the star reached by then.
      if (CommonUtils.canPay(costOf(starsNow()), true)) store().CS_23103();
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chuidiao_update, this.#draw, this);
  }

  #draw(): void {
    const star = starsNow();
    const next = Config.cdyg_255[star + 1];
    drawRodStars(this.starList, star);
    this.rateLb.text = rateOf(star);
    this.maxCtrl.selectedPage = next ? 'open' : 'full';
    // Past the last row there is no next star, and the parts below keep what they showed.
    if (!next) return;
    drawRodStars(this.nextStarList, next.ID);
    this.nextRateLb.text = rateOf(next.ID);
    const [cost] = CommonUtils.makeItemListArr(costOf(star));
    if (cost) this.costLb.setData(cost);
    this.upBtn.redImg.visible = store().canStarRod();
  }
}

const starsNow = () => store().chuidiaoData?.rodStar ?? 0;
/**
 * The price of a step stands in the row of the star it starts from, so going from 2 to 3 is paid
 * by row 2.
 */
const costOf = (star: number) => Config.cdyg_255[star]?.reduce.slice(0, 1) ?? [];
/**
 * The table holds hundredths of a percent: 250 reads as 2.5%.
 */
const rateOf = (star: number) => `${(Config.cdyg_255[star]?.jcbl ?? 0) / 100}%`;
