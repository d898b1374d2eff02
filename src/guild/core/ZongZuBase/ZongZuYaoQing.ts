/*
 * Asks the controller for players with CS_30055 and lists what it holds in yaoqingData. Opening
 * the view and the button for others send the same request, and the list is drawn when
 * zongzu_yaoqing reports data. Inviting everybody takes the ids from that same data, so it covers
 * the players last received.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** Players whom the guild may invite. */
@OrvaneViewReg(UIConstEnum.zongzu_yaoqing, LayerType.tipsLayer)
export class ZongZuYaoQing extends component<typeof ZongZuBase.ZongZuYaoQing>('ZongZuBase', 'ZongZuYaoQing') {
  override onConstruct(): void {
    this.otherBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30055());
    this.inviteBt.on(UIEvent.CLICK, inviteAll);
  }

  open(): void {
    ZongZuBaseCtrl.gInst().CS_30055();
  }

  /** Asking again would bring other players, so only what was lost is asked for. */
  refresh(): void {
    // An empty list counts as lost and is requested again; otherwise the players already held are
    // drawn without a request.
    if (ZongZuBaseCtrl.gInst().yaoqingData.length) this.#draw();
    else this.open();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_yaoqing, this.#draw, this);
  }

  #draw(): void {
    this.list.show(ZongZuBaseCtrl.gInst().yaoqingData, (row, player) => row.setData(player));
  }
}

function inviteAll(): void {
  const guild = ZongZuBaseCtrl.gInst();
  // An entry without info yields an empty array, which flatMap drops. If no id is left, nothing is
  // sent.
  const ids = guild.yaoqingData.flatMap(({ info }) => info?.rid ?? []);
  if (ids.length) guild.CS_30033(ids);
}
