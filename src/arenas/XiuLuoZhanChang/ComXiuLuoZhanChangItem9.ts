/*
 * Shows the one-time prize of one band: its place, its goods and the state of the claim. The
 * button is wired once, at construction, while setData can run again and again; the remembered key
 * links the two.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';

/** What the first place within a band brings, once. */
export class ComXiuLuoZhanChangItem9 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem9>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem9',
) {
  /**
   * Read at the tap and not when the handler is made, so a row that is filled again claims the
   * band it shows now.
   */
  #key = 0;

  override onConstruct(): void {
    this.btn_lingqu.checkNotice = true;
    this.btn_lingqu.onClick(() => XiuLuoZhanChangCtrl.gInst().CG31755(this.#key));
  }

  setData({ key, up, cj_award }: Row<'xlzcpm_615'>, state: PrizeState): void {
    this.#key = key;
    // The worst place of the band, which is enough for the prize: the band from 11 to 20 reads
    // 第20名.
    this.txt_rank.text = `第${up}名`;
    // The state's number is used as the page's index, so the pages of c1 have to follow the order
    // of PrizeState.
    this.c1.selectedIndex = state;
    this.list_reward.show(CommonUtils.makeItemListArr(cj_award), (cell, item) => cell.setData(item));
  }
}
