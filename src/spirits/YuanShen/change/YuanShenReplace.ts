/*
 * Shows a fully worn spirit together with the pets that wear it, one of which is to give it up.
 * The window only draws: it hands its Taking to each row, and the row sends the request.
 */
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import type * as YuanShen from '../YuanShen.pkg';
import type { YuanShenVo } from '../YuanShenVo';
import { wearersOf } from './wearersOf';

export interface Taking {
  readonly vo: YuanShenVo;
  /** The pet that wants the spirit, and its slot. */
  readonly heroVo: YiShouVo;
  /**
   * Counted from 1 across both pages of slots; the row picks its request by it.
   */
  readonly pos: number;
}

/** Lets a pet take over a spirit that has no room for one more. */
@OrvaneViewReg(UIConstEnum.yuanshen_replace, LayerType.tipsLayer)
export class YuanShenReplace extends component<typeof YuanShen.YuanShenReplace>(
  'YuanShen',
  'YuanShenReplace',
) {
  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  /**
   * Draws once and listens for no update, as a row closes the window after its request.
   */
  open(taking: Taking): void {
    const { vo } = taking;
    const { ysmc, yspz, desc } = vo.cfg;
    this.yscomp.setData(vo.book_id);
    this.nameLb.text = ysmc;
    this.nameLb.color = ColorUtil.ofQuality(yspz);
    this.numLb.setVar('arg', wearersOf(vo));
    this.desLb.text = desc;
    this.list.show(vo.generalWear, (row, { guid }) => row.setData(guid, taking));
    this.list.scroll.toStart();
  }
}
