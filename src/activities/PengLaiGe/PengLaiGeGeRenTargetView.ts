/*
 * Lists the player's own build targets with their progress and lets the rows send a claim. `draw`
 * takes round, targets and build count from `PengLaiGeVo` and gives each row its text and a
 * callback to `PengLaiGeCtrl`. The claim changes nothing here; the controller's event brings the
 * redraw once the store is up to date.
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

const ROUNDS = 5;
const BUILDS_A_ROUND = 100;

/** What the player's own builds bring, round by round. */
@panel(UIConstEnum.PengLaiGe_PersonalTarget)
export class PengLaiGeGeRenTargetView extends component<
  typeof PengLaiGe.PengLaiGeGeRenTargetView,
  EventPanel
>('PengLaiGe', 'PengLaiGeGeRenTargetView', EventPanel) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigegerenmubiao_update, this.draw, this);
  }

  override draw(): void {
    const state = PengLaiGeVo.gInst();
    this.txt_curlunci.text = `第 ${state.round} 轮 / 共 ${ROUNDS} 轮`;
    this.list_reward.show(state.getGeRenmubiaoSortArr(), (row, target) => {
      // Rounds count from 1, and the builds of earlier rounds are taken off the total: with 230
      // builds, a target of round 3 shows 230 - 100 * 2 = 30.
      const built = state.getCurMyBuildCount() - BUILDS_A_ROUND * (target.lc - 1);
      const text = `本轮建造${target.qdcs}次(${HtmlUtil.font(built, ColorUtil.GREEN)}/${target.qdcs})`;
      row.setData(target, text, (id) => PengLaiGeCtrl.gInst().CG_31859(id));
    });
    this.com_zonglunci.draw();
  }
}
