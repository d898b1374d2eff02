/*
 * Lists the tasks of one draw event and makes the window as tall as they need. The id given on
 * opening picks the event and is kept, because the later task updates redraw the list without
 * naming one.
 */
import { isStillOn } from '@/activities/container/isStillOn';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { drawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';

/** Above and below the tasks, and what each of them takes. */
const [MARGINS, ROW] = [152, 124];
/** Further tasks are scrolled to. */
const HIGHEST = 1080;

/** Tasks that bring further draws. */
@OrvaneViewReg(UIConstEnum.FiveQianChou_Task, LayerType.tipsLayer)
export class FiveQianChouTaskView extends component<typeof FiveQianChou.FiveQianChouTaskView>(
  'FiveQianChou',
  'FiveQianChouTaskView',
) {
  /**
   * Undefined when the screen is opened without an id; drawEvent then picks its default event.
   */
  #event: number | undefined;

  static checkOpen(id?: number): boolean {
    return isStillOn(drawEvent(id).isOn);
  }

  open(id?: number): void {
    this.#event = id;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
  }

  #draw(): void {
    const event = drawEvent(this.#event);
    // Lower states come first, so the order can change with each task update.
    const tasks = event.tasks.sort((a, b) => a.state - b.state);
    // Three tasks give 152 + 3 * 124 = 524. Seven still fit with 1020; eight would need 1144 and
    // are held at 1080.
    this.height = Math.min(HIGHEST, MARGINS + tasks.length * ROW);
    this.list_task.show(tasks, (row, task) => row.setData(task, event));
  }
}
