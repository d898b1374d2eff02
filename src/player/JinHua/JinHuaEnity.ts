/*
 * Fills a button on home screens with the first running task of the present rank and the share of
 * tasks done. While its screen is open it listens for changes of the path and the tasks, and each
 * of them redraws it whole from the controllers, without state of its own. A click opens the
 * screen of the path.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { TaskState, type TaskStruct } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import type * as Common from './Common.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

/** Tells on home screens what the path of evolution asks for, and leads there. */
export class JinHuaEnity extends component<typeof Common.JinHuaEnity, NoticeButton>(
  'Common',
  'JinHuaEnity',
  NoticeButton,
) {
  override onConstruct(): void {
    this.onClick(() => ViewMgr.open(UIConstEnum.jinhua));
  }

  /** Its screen opens, or closes. */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jinhua_update, this.setData, this);
    GameWorld.control.register(on, MsgType.task_update, this.setData, this);
    ReddotMgr.registerEvent(on, UIConstEnum.jinhua, this.redImg);
    // Draws at once, because changes made while it wasn't listening have been missed.
    if (on) this.setData();
  }

  setData(): void {
    // Without role data the rank is 0, which has no row, and the button hides.
    const row = Config.jhrw_113[JinHuaCtrl.gInst().rank];
    this.visible = row !== undefined && FuncOpenCtrl.gInst().isOpen(UIConstEnum.jinhua);
    if (!row) return;
    const tasks = row.jd.map((id) => TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, id));
    // Claimed tasks count as well as those ready to claim; a task not in the store doesn't.
    const done = tasks.filter((task) => task && task.state !== TaskState.Running).length;
    const running = tasks.find((task) => task?.state === TaskState.Running);
    // Tested first, or a rank without tasks would fall through to the call to evolve.
    if (!row.jd.length) this.#write('目标已完成', '已完成所有任务', 1);
    else if (running) this.#writeTask(running, done / row.jd.length);
    else this.#write('已完成进化目标', '前往进化', 1);
  }

  #writeTask({ id, progress }: TaskStruct, share: number): void {
    const { rwbt, rwms, mbz } = rowIn(Config.jhrwdy_114, id);
    this.#write(rwbt, rwms, share);
    // Must follow #write, which empties the count.
    this.countLb.text = `${progress}/${mbz.at(-1)}`;
  }

  #write(title: string, content: string, share: number): void {
    this.titleLb.text = title;
    this.contentLb.text = content;
    this.countLb.text = '';
    this.bar.max = 1;
    this.bar.value = share;
    // Rounded down, so 2 of 3 shows 66% and 100% means all.
    this.shareLb.text = `${Math.floor(share * 100)}%`;
  }
}
