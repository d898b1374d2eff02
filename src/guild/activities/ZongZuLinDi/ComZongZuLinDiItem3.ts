import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

/** A task of the territories. */
export class ComZongZuLinDiItem3 extends component<typeof ZongZuLinDi.ComZongZuLinDiItem3>(
  'ZongZuLinDi',
  'ComZongZuLinDiItem3',
) {
  override onConstruct(): void {
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.ZongZuLinDi_Task));
  }

  setData({ id, ms, reward, cs }: Row<'zzldrw_217'>): void {
    const { state, progress = 0 } = ZongZuLinDiVo.gInst().getTaskById(id);
    this.txt_desc.text = ms;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.bar_jindu.max = state === undefined ? 0 : (cs[0] ?? 0);
    this.bar_jindu.value = progress;
    if (state === TaskState.Done) this.c1.selectedPage = 'done';
    else if (state && ZongZuLinDiVo.gInst().getTaskLinQuState(id)) this.c1.selectedPage = 'claimed';
    else this.c1.selectedPage = 'running';
    this.btn_lingqu.onClick(() => ZongZuLinDiCtrl.gInst().CG21309(id));
  }
}
