/*
 * Looks up the icon of an item and sets it together with an effect in the same bubble.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as YuanShen from '../YuanShen.pkg';

const GLEAM = 228;
const GLEAM_SCALE = 1.1;

/** A material in a bubble. */
export class LianShenPaoItem extends component<typeof YuanShen.LianShenPaoItem>(
  'YuanShen',
  'LianShenPaoItem',
) {
  setData(item: number): void {
    CommonManager.setItemIconUrl(this.itemIcon, rowIn(Config.daoju_201, item).icon);
    this.effComp.setUIEff(GLEAM);
    // The scale applies to both directions, so the effect is drawn a tenth larger without being
    // distorted.
    this.effComp.setAniScale(GLEAM_SCALE, GLEAM_SCALE);
  }
}
