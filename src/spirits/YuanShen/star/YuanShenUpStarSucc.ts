/*
 * Presents a spirit after its activation or after a new star, told apart by whether the opening
 * names an earlier id. That one choice sets both the banner's title and the page of the
 * controller, and the page decides which of the filled grids are visible.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import type * as YuanShen from '../YuanShen.pkg';

/** The titles of the banner. */
const [ACTIVATED, NEW_STAR] = [0, 5];

interface Opening {
  readonly book_id: number;
  /** The star before; without one the spirit is new. */
  readonly lastId?: number;
}

/** Celebrates a spirit that is activated or has a new star. */
@OrvaneViewReg(UIConstEnum.yuanshen_star_succ, LayerType.tipsLayer)
export class YuanShenUpStarSucc extends component<typeof YuanShen.YuanShenUpStarSucc>(
  'YuanShen',
  'YuanShenUpStarSucc',
) {
  static readonly uiRes = ['Reward'];

  /**
   * Tells whether the id has a row in the table, from which open takes the texts.
   */
  static checkOpen({ book_id }: Opening): boolean {
    return book_id in Config.ysjcdj_110;
  }

  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  /**
   * A lastId of 0 means the same as none: the spirit counts as newly activated.
   */
  open({ book_id, lastId = 0 }: Opening): void {
    this.comp.setData(lastId ? NEW_STAR : ACTIVATED);
    this.stateCtrl.selectedPage = lastId ? 'raised' : 'activated';
    this.grid.setData(book_id);
    // Without an earlier star this grid gets the new id; it is hidden on that page, but still
    // holds a real spirit.
    this.curGrid.setData(lastId || book_id);
    this.nextGrid.setData(book_id);
    const { mjms, desc } = rowIn(Config.ysjcdj_110, book_id);
    this.tipLb.text = mjms;
    this.desLb.text = desc;
  }
}
