/*
 * Lists the targets that all players build towards together and lets the rows send a claim. The
 * count and the targets come from `PengLaiGeVo`; the controller sends the one event heard here
 * both for a new count and for new claim ids, so either leads to a full redraw.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { EventPanel } from '../container/EventPanel';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

/** What the builds of everybody bring to each. */
@panel(UIConstEnum.PengLaiGe_ServerTarget)
export class PengLaiGeQuanfuTargetView extends component<
  typeof PengLaiGe.PengLaiGeQuanfuTargetView,
  EventPanel
>('PengLaiGe', 'PengLaiGeQuanfuTargetView', EventPanel) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigeQuanfuMubiao_update, this.draw, this);
  }

  override draw(): void {
    const state = PengLaiGeVo.gInst();
    // Made once for all rows, since this count isn't split into rounds. With 120 built, a target
    // of 500 reads 全服建造500次(120/500); without data yet it starts from 0.
    const built = HtmlUtil.font(state.quanfuMubiaoInfo.serverFloor ?? 0, ColorUtil.GREEN);
    this.list_reward.show(state.getQuanFumubiaoSortArr(), (row, target) => {
      const text = `全服建造${target.qfcs}次(${built}/${target.qfcs})`;
      row.setData(target, text, (id) => PengLaiGeCtrl.gInst().CG_31879(id));
    });
  }
}
