/*
 * Shows the player's guild: emblem, name, members, growth and the yard. Everything is drawn from
 * the data that the guild controller keeps; open draws what is known and then asks the server, and
 * zongzu_update draws again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { emblemOf } from './emblemOf';
import { roomOf, showGrowth } from './showGrowth';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { ZongZuConst } from './ZongZuConst';

/** The hall of the guild, from which its members reach all that they do together. */
export class ChildZongZu extends component<typeof ZongZuBase.ChildZongZu>('ZongZuBase', 'ChildZongZu') {
  override onConstruct(): void {
    this.names.renameBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_change_name));
    this.listBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_list));
  }

  /**
   * Drawing comes first so that the hall isn't blank while the request is under way.
   */
  open(): void {
    this.#draw();
    this.yard.glow(true);
    ZongZuBaseCtrl.gInst().CS_30051();
    // Skipped when no such controller is found.
    findInstance('ZongZuLinDiCtrl')?.CG21301();
  }

  close(): void {
    this.yard.glow(false);
  }

  /**
   * Has to be called with false as well, or the hall goes on drawing after it is left.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
    this.yard.registerEvent(on);
  }

  #draw(): void {
    const guild = ZongZuBaseCtrl.gInst();
    // Without a guild the hall keeps what it showed last.
    if (!guild.myData) return;
    const { union, memberList, personData } = guild.myData;
    CommonManager.setZongZuIcon(this.emblem, emblemOf(union.flag));
    this.names.nameLb.text = union.name;
    // Decided on each draw, so the button follows a change of office.
    this.names.renameBt.visible = personData.job === ZongZuConst.zuzhang;
    this.countLb.text = `成员：${roomOf(memberList.length, union.level)}`;
    showGrowth(this, union);
    this.yard.setData(union.flag, guild.getRoleByPos(ZongZuConst.zuzhang)[0]);
  }
}
