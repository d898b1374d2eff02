/*
 * Lists guilds to join and offers founding one or joining whichever the server picks. Opening
 * draws what is already known and then asks for a fresh list; the answer reaches the controller,
 * whose zongzu_update notification draws the list again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { strongestFirst } from './strongestFirst';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

const ANY = 0;

/** The guilds that a player without one can join. */
@OrvaneViewReg(UIConstEnum.zongzu_join_list, LayerType.tipsLayer)
export class ZongZuJoin extends component<typeof ZongZuBase.ZongZuJoin>('ZongZuBase', 'ZongZuJoin') {
  override onConstruct(): void {
    this.baseBg.setData([], 'zongzuBg');
    this.createBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_create));
    this.quickBt.on(UIEvent.CLICK, joinAny);
  }

  open(): void {
    this.#draw();
    ZongZuBaseCtrl.gInst().CS_30025();
  }

  /**
   * An answered application also arrives as zongzu_update, so the row's mark changes without
   * asking for the list again.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const guilds = strongestFirst();
    this.list.show(guilds, (row, guild) => row.setData(guild));
    this.emptyTip.visible = !guilds.length;
  }
}

/**
 * Goes by the controller's stored list: while that is empty, even because no answer has come yet,
 * it shows a tip and sends nothing.
 */
function joinAny(): void {
  const guilds = ZongZuBaseCtrl.gInst();
  if (guilds.listData.length) guilds.CS_30027(ANY);
  else ViewMgr.gInst().showTips('未有宗族可加入');
}
