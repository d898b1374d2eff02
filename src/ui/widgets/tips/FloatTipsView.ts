/*
 * Sends each tip to one of two queues, one for texts and one for items, which run independently
 * but rise from the same anchor. Both report their steps to one closing timer: a new line calls it
 * off, an empty queue starts it. While the view is open, tips also arrive as messages.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import { type AnyItem, makeItemVo } from '../common/itemLists';
import { FloatLines } from './FloatLines';
import { MainItemTips } from './MainItemTips';
import { MainStrTips } from './MainStrTips';

const LINGER_SECONDS = 2;

/** Short messages that rise and fade without stopping the player. */
@OrvaneViewReg(UIConstEnum.float_tips, LayerType.floaterLayer)
export class FloatTipsView extends component<typeof Common.FloatTipsView>('Common', 'FloatTipsView') {
  #texts!: FloatLines<string>;
  #items!: FloatLines<AnyItem>;
  #closing: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.touchable = false;
    const onStep = (hasMore: boolean) => (hasMore ? this.#stay() : this.#closeSoon());
    this.#texts = new FloatLines(MainStrTips, this.com, onStep);
    this.#items = new FloatLines(MainItemTips, this.com, onStep);
  }

  open(tip: string | ItemStruct): void {
    if (typeof tip === 'string') this.#texts.add(tip);
    else this.#items.add(makeItemVo(tip.type, tip.configId, tip.num));
    // Follows the first tip, which came as the argument of the opening.
    this.#listen(true);
  }

  close(): void {
    this.#listen(false);
    // A timer left over from here would close the view after it had been opened again.
    this.#stay();
    this.#texts.clear();
    this.#items.clear();
  }

  #listen(on: boolean): void {
    // Method and owner are named the same way for both values of `on`; a new closure would be a
    // different callback each time.
    MsgCenter.register(on, MsgType.str_float_tips_evt, this.#texts.add, this.#texts);
    MsgCenter.register(on, MsgType.item_float_tips_evt, this.#items.add, this.#items);
  }

  #stay(): void {
    SchedulerManager.gInst().unschedule(this.#closing);
  }

  #closeSoon(): void {
    // When the second queue runs empty too, the time already running counts. Its 2 seconds outlast
    // the last line, which has 1.1 left when its queue is found empty.
    if (this.#closing?.active) return;
    this.#closing = SchedulerManager.gInst().scheduleOnce(LINGER_SECONDS, () =>
      ViewMgr.close(UIConstEnum.float_tips),
    );
  }
}
