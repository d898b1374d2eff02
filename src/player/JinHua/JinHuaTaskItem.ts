/*
 * Draws one task row from its config and from the state the task controller holds, and offers a
 * claim request or a jump to the place named in the config. Both buttons read the id when tapped,
 * so a row that was given another task acts for the new one.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

/** A task of the path of evolution. */
export class JinHuaTaskItem extends component<typeof JinHua.JinHuaTaskItem>('JinHua', 'JinHuaTaskItem') {
  #id = 0;

  override onConstruct(): void {
    this.claimBtn.onClick(() => JinHuaCtrl.gInst().CS_185(this.#id));
    this.goBtn.onClick(this.#go, this);
  }

  setData(id: number): void {
    this.#id = id;
    const { rwms, sl, mbz } = rowIn(Config.jhrwdy_114, id);
    // A task without data yet, or with fields missing, is drawn as running with progress 0.
    const { state = TaskState.Running, progress = 0 } =
      TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, id) ?? {};
    this.stateCtrl.selectedIndex = state;
    this.claimBtn.checkNotice = state === TaskState.Done;
    this.grid.setData(CommonUtils.makeItemListArr(sl)[0]);
    this.contentLb.text = rwms;
    // The goal is the last number of mbz, or 0 when the array is empty.
    this.bar.max = mbz.at(-1) ?? 0;
    this.bar.value = progress;
  }

  #go(): void {
    ViewMgr.open(rowIn(Config.jhrwdy_114, this.#id).qwgn);
    ViewMgr.close(UIConstEnum.jinhua);
  }
}
