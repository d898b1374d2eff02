/*
 * Lists the invitations that the controller holds in syData, and answers them together with one
 * CS_30035. It draws on opening and on zongzu_shouyao, so a change to syData shows up here once
 * that message is sent.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** The guilds that invite the player. */
@OrvaneViewReg(UIConstEnum.zongzu_shouyao, LayerType.tipsLayer)
export class ZongZuShouYao extends component<typeof ZongZuBase.ZongZuShouYao>('ZongZuBase', 'ZongZuShouYao') {
  override onConstruct(): void {
    this.refuseBt.on(UIEvent.CLICK, () => answerAll(0));
    this.acceptBt.on(UIEvent.CLICK, () => answerAll(1));
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_shouyao, this.#draw, this);
  }

  #draw(): void {
    const { syData } = ZongZuBaseCtrl.gInst();
    this.list.show(syData, (row, guild) => row.setData(guild));
    // The tip is set in both directions at each draw, so it goes away again when invitations
    // arrive while the view is open.
    this.emptyTip.visible = !syData.length;
  }
}

/**
 * Takes the ids at the moment of the click, with 0 to refuse and 1 to accept, and closes the view
 * without waiting for a reply.
 */
function answerAll(type: number): void {
  const guilds = ZongZuBaseCtrl.gInst();
  guilds.CS_30035(
    guilds.syData.map(({ id }) => id),
    type,
  );
  ViewMgr.close(UIConstEnum.zongzu_shouyao);
}
