/*
 * Shows the applicants and answers them together, with a switch for admitting everybody. Like the
 * member list, it first draws what the controller holds, then sends a request and redraws on
 * `zongzu_update`. Until there is data it shows an empty list, the tip for it and the switch
 * turned off.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** Who wants to join the guild. */
export class ChildZongZuShenHe extends component<typeof ZongZuBase.ChildZongZuShenHe>(
  'ZongZuBase',
  'ChildZongZuShenHe',
) {
  override onConstruct(): void {
    this.autoBt.on(UIEvent.CHANGED, () => ZongZuBaseCtrl.gInst().CS_30057(Number(this.autoBt.selected)));
    this.refuseBt.on(UIEvent.CLICK, () => answerAll(0));
    this.acceptBt.on(UIEvent.CLICK, () => answerAll(1));
  }

  open(): void {
    this.#draw();
    ZongZuBaseCtrl.gInst().CS_30053();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const { applyList = [], auto } = ZongZuBaseCtrl.gInst().myData ?? {};
    this.autoBt.selected = auto === 1;
    this.list.show(applyList, (row, applicant) => row.setData(applicant));
    this.emptyTip.visible = !applyList.length;
  }
}

/**
 * Takes the ids from the controller's current data, not from the rows, and sends them in one
 * message; with no applicants nothing is sent.
 */
function answerAll(agree: number): void {
  const ids = ZongZuBaseCtrl.gInst().myData?.applyList.map(({ rid }) => rid) ?? [];
  if (ids.length) ZongZuBaseCtrl.gInst().CS_30029(ids, agree);
}
