/*
 * Draws one figure of the preview, on alternating sides, with a state that follows from comparing
 * its model number with the player's present one.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

type Rank = Row<'jhrw_113'>;

/** A figure of the player: the next one shows how far he has come. */
export class JinHuaYuLanItem extends component<typeof JinHua.JinHuaYuLanItem>('JinHua', 'JinHuaYuLanItem') {
  /** The stage before it, its own first rank, its place, and the player's present figure. */
  setData(former: readonly Rank[], first: Rank, index: number, model: number): void {
    const isRight = index % 2 === 1;
    this.sideCtrl.selectedPage = isRight ? 'right' : 'left';
    this.leftWay.visible = isRight;
    // The top row has no arrow, as nothing stands above it: row 1 shows the left one, row 2 the
    // right one.
    this.rightWay.visible = !isRight && index > 0;
    // Stages must be numbered without gaps for 'next' to be found. With a present model of 114,
    // 115 is 'next', 116 is 'far' and 113 is 'past'.
    const ahead = first.gjmx - model;
    if (ahead > 0) this.stateCtrl.selectedPage = ahead === 1 ? 'next' : 'far';
    else this.stateCtrl.selectedPage = ahead ? 'past' : 'now';
    this.spineComp.setModel({ id: first.gjmx });
    // The present stage shows the player's own rank, the other stages their first one.
    const shown = (ahead ? undefined : JinHuaCtrl.gInst().getCfgData().find(isPresent)) ?? first;
    CommonManager.setJinHuaUrl(this.icon, shown.id);
    this.nameLb.text = shown.name;
    const tasks = former.flatMap(({ jd }) => jd);
    this.bar.max = tasks.length;
    this.bar.value = tasks.filter(isDone).length;
  }
}

const isPresent = ({ id }: Rank) => id === JinHuaCtrl.gInst().rank;

/**
 * A claimed task still counts, so the bar does not fall back when rewards are taken.
 */
function isDone(task: number): boolean {
  const state = TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, task)?.state ?? TaskState.Running;
  return state !== TaskState.Running;
}
