/*
 * Shows the server's guilds to look at, with no way to apply. It draws the known list at once,
 * asks for a new one, and draws again on zongzu_update when the answer has been stored.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { strongestFirst } from './strongestFirst';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** All guilds of the server, for members to look at. */
@OrvaneViewReg(UIConstEnum.zongzu_list, LayerType.tipsLayer)
export class ZongZuList extends component<typeof ZongZuBase.ZongZuList>('ZongZuBase', 'ZongZuList') {
  open(): void {
    // Drawing before asking fills the screen with the last known guilds while the answer is under
    // way.
    this.#draw();
    ZongZuBaseCtrl.gInst().CS_30025();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    this.list.show(strongestFirst(), (row, guild) => row.setData(guild));
  }
}
