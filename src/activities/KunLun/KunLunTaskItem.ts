/*
 * Draws one task with its progress, its rewards and two buttons, one to claim and one to go where
 * the task is done. Text and goal come from the table by the task's id, state and progress from
 * the task itself.
 */
import { component } from '@/layer/layout/component';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { goWhereAllowed } from '../container/goWhereAllowed';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';

const DONE = ColorUtil.GREEN;

/** A task of the event. */
export class KunLunTaskItem extends component<typeof KunLun.KunLunTaskItem>('KunLun', 'KunLunTaskItem') {
  /**
   * Both click handlers read it when pressed, so they act on the task drawn last.
   */
  #id = 0;

  override onConstruct(): void {
    this.getBtn.onClick(() => KunLunCtrl.gInst().CS_31729(this.#id));
    this.goBtn.onClick(() => goWhereAllowed(this.#id, rowIn(Config.klzlrw_614, this.#id).go));
  }

  setData({ id, state, progress }: TaskStruct): void {
    this.#id = id;
    const { ms, cs, award, go } = rowIn(Config.klzlrw_614, id);
    this.titleLb.text = `${ms}(${HtmlUtil.font(progress, DONE)}/${cs})`;
    this.rewardList.show(CommonUtils.makeItemListArr(award), (cell, item) => cell.setData(item));
    // The state picks the page by its number, so the pages of `c1` must stand in the order of
    // `TaskState`.
    this.c1.selectedIndex = state;
    this.getBtn.checkNotice = state === TaskState.Done;
    this.goBtn.greyed = !go;
  }
}
