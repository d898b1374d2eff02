/*
 * Draws one row of the task list and sends what its buttons ask for. setData keeps the vo that
 * both click handlers read, so it has to run before a button can be tapped. The vo's type decides
 * which columns fill the row and which message claims it.
 */
import { goWhereAllowed } from '@/activities/container/goWhereAllowed';
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TaskState } from './Task.messages';
import type * as Task from './Task.pkg';
import { TaskCtrl } from './TaskCtrl';
import { TaskType, type TaskVo } from './TaskVo';

/** A daily task, or a step of an achievement. */
export class TaskItem extends component<typeof Task.TaskItem>('Task', 'TaskItem') {
  #vo!: TaskVo;

  override onConstruct(): void {
    this.claimBtn.onClick(this.#claim, this);
    this.goBtn.onClick(this.#go, this);
  }

  setData(vo: TaskVo): void {
    this.#vo = vo;
    const { cfg, task } = vo;
    const [reward] = CommonUtils.makeItemListArr(cfg.reward);
    this.grid.setData(reward);
    // A running task without tzjm has nowhere to lead, so it gets a page of its own. Otherwise the
    // state is used as the page index, which ties the order of those pages to TaskState.
    if (task.state === TaskState.Running && !cfg.tzjm) this.stateCtrl.selectedPage = 'waiting';
    else this.stateCtrl.selectedIndex = task.state;
    this.claimBtn.checkNotice = task.state === TaskState.Done;
    this.bar.value = task.progress;
    if (vo.type === TaskType.Daily) this.#write(vo.cfg.rwms, vo.cfg.rwcs, `活跃 +${vo.cfg.hyd}`);
    else this.#write(vo.cfg.cjms, vo.cfg.cs);
  }

  #write(content: string, goals: readonly number[], points = ''): void {
    this.contentLb.text = content;
    this.pointsLb.text = points;
    this.bar.max = goals.at(-1) ?? 0;
  }

  #claim(): void {
    const { type, cfg } = this.#vo;
    this.claimBtn.checkNotice = false;
    if (type === TaskType.Daily) TaskCtrl.gInst().CS_20303(cfg.id);
    else TaskCtrl.gInst().CS_20403(cfg.id);
  }

  #go(): void {
    // This type is the config's TaskKind, not the vo's TaskType that #claim reads.
    const { tzjm, type } = this.#vo.cfg;
    goWhereAllowed(type, tzjm);
  }
}
