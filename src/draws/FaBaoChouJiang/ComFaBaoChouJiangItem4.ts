/*
 * Shows one artefact in the choice of wishes and sends it to the server as the new wish when its
 * button is tapped.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';
import { FaBaoChouJiangCtrl } from './FaBaoChouJiangCtrl';

/** An artefact that can be wished for. */
export class ComFaBaoChouJiangItem4 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem4>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem4',
) {
  #artefact = 0;

  override onConstruct(): void {
    // The id is read at the tap, so a row filled again wishes for what it shows now.
    this.btn_change.onClick(() => FaBaoChouJiangCtrl.gInst().CS_10351(this.#artefact));
  }

  setData({ fbid, cost, name }: Row<'fabao_250'>, isWished: boolean): void {
    this.#artefact = fbid;
    this.c1.selectedPage = isWished ? 'wished' : 'other';
    // Only the first item of the cost is shown.
    this.btn_item.setData(CommonUtils.makeItemListArr(cost)[0]);
    this.nameLb.text = name;
    this.com_skill.setData(fbid);
  }
}
