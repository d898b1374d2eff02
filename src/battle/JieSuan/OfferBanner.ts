/*
 * Fills the banner from one offer row: `zybh` picks the picture, and the name comes from the
 * unlock config found under the offer's own id.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as JieSuan from './JieSuan.pkg';

/** Praises an offer that would have helped. */
export class OfferBanner extends component<typeof JieSuan.OfferBanner>('JieSuan', 'OfferBanner') {
  setData({ id, zybh }: Row<'sbjs_123'>): void {
    CommonManager.setIcon(this.picture, `sbjs/${zybh}`);
    this.nameLb.text = FuncOpenCtrl.gInst().getCfgById(id)?.name;
  }
}
