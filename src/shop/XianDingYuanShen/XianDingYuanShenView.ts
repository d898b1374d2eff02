import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { TapPause } from '@/ui/widgets/buttons/TapPause';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { SPIRIT_ACTIVITY } from './spiritActivity';
import type * as XianDingYuanShen from './XianDingYuanShen.pkg';
import { XianDingYuanShenVo } from './XianDingYuanShenVo';

/** Tasks for whoever draws spirits while the limited one is there. */
@registered
export class XianDingYuanShenView extends component<typeof XianDingYuanShen.XianDingYuanShenView>(
  'XianDingYuanShen',
  'XianDingYuanShenView',
) {
  /** A claimed task makes room for one that leads to the draw, whose buttons cost something. */
  readonly #pause = new TapPause();

  open(): void {
    showScenery(this, UIConstEnum.XianDingYuanShen);
    const left = CustomActCtrl.gInst().getActVoByUid(SPIRIT_ACTIVITY)?.surTime ?? 0;
    this.txt_reminTime.title = `剩余时间：${DateUtil.formatRemainingTime(left)}`;
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.#update, this);
    GameWorld.control.register(on, MsgType.first_charge_close_Reward, this.#pause.begin, this.#pause);
  }

  #update(): void {
    this.#pause.begin();
    this.#draw();
  }

  #lead(): void {
    if (this.#pause.accept()) ViewMgr.open(UIConstEnum.fuhuaBase, UIConstEnum.YuanShengChoujiang);
  }

  #draw(): void {
    const tasks = XianDingYuanShenVo.gInst().getXianDingYuanShenArr();
    this.list.show(
      tasks.sort((a, b) => a.state - b.state),
      (row, task) => row.setData(task, () => this.#lead()),
    );
  }
}
