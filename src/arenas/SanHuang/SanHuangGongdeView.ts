/*
 * Lists the merit levels from the table, with the player's own marked and his merit below. It
 * draws at once from the state already known, and again whenever a status update arrives, such as
 * the one that open asks for.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { meritLevelAt } from './meritLevelAt';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';

/** What each merit level adds to the pay of a seat. */
@OrvaneViewReg(UIConstEnum.sanhuang_Gongde, LayerType.tipsLayer)
export class SanHuangGongdeView extends component<typeof SanHuang.SanHuangGongdeView>(
  'SanHuang',
  'SanHuangGongdeView',
) {
  open(): void {
    SanHuangCtrl.gInst().CS_10251();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sanhuang_status_update, this.#draw, this);
  }

  #draw(): void {
    const { meritValue } = SanHuangCtrl.gInst().sanhuangData;
    const own = meritLevelAt(meritValue);
    const levels = Object.values(Config.shwdgdb_604);
    // Compares the row objects themselves, so meritLevelAt has to return a row of this same table
    // and not a copy. If it returns none, no level is marked.
    this.list.show(levels, (row, level) => row.setData(level, level === own));
    this.shouyiLb.text = `我的功德值:${meritValue}`;
  }
}
