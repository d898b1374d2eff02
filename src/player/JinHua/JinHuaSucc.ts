/*
 * Shows the rise from one rank to another: emblems, names and attribute values side by side, with
 * the pass reward that goes with it. Opening fills everything from the two config rows and stores
 * the rank whose pass row was found. The go button later hands that stored rank to the pass view,
 * and closing empties the reward list.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

const EVOLVED = 11;

export interface Evolution {
  readonly lastId: number;
  readonly curId: number;
}

/** Celebrates a new rank, in the player's new figure. */
@OrvaneViewReg(UIConstEnum.jinhua_succ, LayerType.tipsLayer)
export class JinHuaSucc extends component<typeof JinHua.JinHuaSucc>('JinHua', 'JinHuaSucc') {
  static readonly uiRes = ['Reward'];

  #passRank = 1;

  override onConstruct(): void {
    this.goBtn.onClick(() => {
      ViewMgr.open(UIConstEnum.jinhua_zhanling, this.#passRank);
      ViewMgr.close(UIConstEnum.jinhua_succ);
    });
  }

  /**
   * Tests that curId is a key of the table from which open then takes the new name, figure and
   * attributes.
   */
  static checkOpen({ curId }: Evolution): boolean {
    return curId in Config.jhrw_113;
  }

  open({ lastId, curId }: Evolution): void {
    const [last, current] = [rowIn(Config.jhrw_113, lastId), rowIn(Config.jhrw_113, curId)];
    this.comp.setData(EVOLVED);
    this.comp.spineComp.setModel({ id: current.gjmx });
    CommonManager.setJinHuaUrl(this.oldIcon, lastId);
    CommonManager.setJinHuaUrl(this.newIcon, curId);
    this.oldLb.text = last.name;
    this.newLb.text = current.name;
    const before = [this.oldLb0, this.oldLb1, this.oldLb2, this.oldLb3];
    const after = [this.newLb0, this.newLb1, this.newLb2, this.newLb3];
    // Values are paired by position and the type comes from the old row for both columns, so the
    // two rows must list their attributes in the same order. Where the new row has no entry, 0 is
    // formatted.
    last.jhsx.forEach(([attribute, value], index) => {
      const next = current.jhsx[index]?.[1] ?? 0;
      if (before[index]) before[index].text = AttrNameConst.getValByType(attribute, value);
      if (after[index]) after[index].text = AttrNameConst.getValByType(attribute, next);
    });
    this.#showPass(curId, lastId);
  }

  close(): void {
    this.list.show([], () => {});
  }

  /**
   * The first rank with a pass row wins, so after a rise from 3 to 4 it is 4, and 3 only if 4 has
   * none. With neither, the grid is hidden and the button opens the pass at rank 1.
   */
  #showPass(...ranks: number[]): void {
    const row = ranks.map((rank) => JinHuaCtrl.gInst().getRewardById(rank)).find(Boolean);
    this.#passRank = row?.jhid ?? 1;
    this.grid.visible = row !== undefined;
    this.grid.setData(CommonUtils.makeItemListArr(row?.award ?? [])[0]);
    this.list.show(CommonUtils.makeItemListArr(row?.award2 ?? []), (cell, item) => {
      cell.setData(item);
      cell.jinjieImg.visible = true;
    });
  }
}
