/*
 * Lists the star conditions of the stage about to be fought and marks which of them the current
 * team meets. Stage and team are both read from BuzhenVo at each drawing, so the view keeps no
 * state and just draws again when the formation changes.
 */
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { isMetBy } from '@/battle/BuZhen/rules/starConditions';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

declare module '@/layer/classes' {
  interface Classes {
    ZhuluzhizhanBuzhenComView: typeof ZhuluzhizhanBuzhenComView;
  }
}

const { zhuoluzhizhan } = BuzhenType;

/** The star conditions of a stage, on the formation screen: those that the team meets are marked. */
@registered
export class ZhuluzhizhanBuzhenComView extends component<typeof Zhuluzhizhan.ZhuluzhizhanBuzhenComView>(
  'Zhuluzhizhan',
  'ZhuluzhizhanBuzhenComView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { BuzhenInfo_update, BuzhenseleList_update, BuzhenforOtherView_Up } = MsgType;
    // One list serves for adding and removing the listeners, so the two cannot drift apart.
    for (const change of [BuzhenInfo_update, BuzhenseleList_update, BuzhenforOtherView_Up])
      GameWorld.control.register(on, change, this.#draw, this);
  }

  #draw(): void {
    const formations = BuzhenVo.gInst();
    // Without a stage the key is undefined, Number makes it NaN, no row is found below and the
    // list stays empty.
    const stage = Number(formations.getMapConfigByBuzhenType(zhuoluzhizhan)?.key);
    const seats = formations.getSelfBuzhenByTypeAndTeamId(zhuoluzhizhan, formations.getCurTeamID());
    // The conditions are judged by the table rows of the seated pets, for the team that is
    // currently selected.
    const team = Object.values(seats).map(({ yishouInfo }) => yishouInfo.cfg);
    this.list_desc.show(Config.zlzzgk_222[stage]?.sxtj ?? [], (row, condition) =>
      row.setData(condition, isMetBy(rowIn(Config.zlsx_222, condition), team)),
    );
  }
}
