/*
 * Fills the page of a usual defeat. The click and the figure are set once at construction, while
 * each opening lists the ways to grow afresh and picks an offer anew. That offer stays in a field,
 * because the click that follows it comes later.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as JieSuan from './JieSuan.pkg';
import { offerAfterDefeat } from './offers';
import { waysToGrow } from './waysToGrow';

/** Stands before the offer. */
const QILIN = 404410;

/** After a defeat: the ways to become stronger, and an offer. */
@OrvaneViewReg(UIConstEnum.MainLineChalFail, LayerType.tipsLayer)
export class MainLineChalFailView extends component<typeof JieSuan.MainLineChalFailView>(
  'JieSuan',
  'MainLineChalFailView',
) {
  #offer: Row<'sbjs_123'> | undefined;

  override onConstruct(): void {
    this.linkBg.on(UIEvent.CLICK, this.#take, this);
    this.guest.setLiHui({ id: QILIN });
  }

  open(): void {
    this.list_wayBtn.show(waysToGrow(), (button, sysId) => button.setData(sysId));
    this.#offer = offerAfterDefeat();
    // With an empty offer table there is nothing to fill the banner with, and the click then does
    // nothing.
    if (this.#offer) this.linkBg.setData(this.#offer);
  }

  #take(): void {
    if (!this.#offer) return;
    // The sweep comes first: in the other order it would close the view that was just opened. The
    // id of the offer's row is also the id of that view.
    ViewMgr.gInst().closeAllExceptMainView();
    ViewMgr.open(this.#offer.id);
  }
}
