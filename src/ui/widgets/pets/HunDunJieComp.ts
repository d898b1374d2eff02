/*
 * Shows a stage by its row in `yshysj_209`, `pz` as the page and `hy` as the text; without a row
 * it falls back to page 0 and an undefined text.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type * as Common from '../Common.pkg';

/** The stage of a chaos pet. */
export class HunDunJieComp extends component<typeof Common.HunDunJieComp>('Common', 'HunDunJieComp') {
  setData(stage: number): void {
    const row = Config.yshysj_209[stage];
    this.c1.selectedIndex = row?.pz ?? 0;
    this.jieLb.text = row?.hy;
  }
}
