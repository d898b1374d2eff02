/*
 * Shows the emblems as a list and announces the chosen one through a zongzu_change_flag
 * notification, without asking the server for anything. The opener passes the flag it wears now,
 * and whoever listens to the notification applies the new one. Rows are known by position and
 * flags by value, so opening and choosing both translate through the order of emblems().
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { emblems } from './emblems';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** Lets the founder of a guild choose its emblem. */
@OrvaneViewReg(UIConstEnum.zongzu_flag, LayerType.tipsLayer)
export class ZongZuChangeFlag extends component<typeof ZongZuBase.ZongZuChangeFlag>(
  'ZongZuBase',
  'ZongZuChangeFlag',
) {
  override onConstruct(): void {
    this.list.show(emblems(), (row, flag) => row.setData(flag));
    this.okBt.on(UIEvent.CLICK, this.#choose, this);
  }

  open(flag: number): void {
    this.list.selectedIndex = emblems().indexOf(flag);
  }

  /** The choice is the player's until he tells it. */
  refresh(): void {}

  /**
   * Turns the selected position back into a flag: position 2 sends the third entry of emblems().
   */
  #choose(): void {
    GameWorld.control.notify(MsgType.zongzu_change_flag, emblems()[this.list.selectedIndex]);
    ViewMgr.close(UIConstEnum.zongzu_flag);
  }
}
