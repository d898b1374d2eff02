/*
 * Lists the star boxes of one chapter and draws them again whenever a box has been collected. Each
 * row gets its box and a way to close this view.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const { ZhuluzhizhanTargetReward } = UIConstEnum;

/** The star boxes of a chapter, over the map. */
@OrvaneViewReg(ZhuluzhizhanTargetReward, LayerType.tipsLayer)
export class ZhuluzhizhanTargetRewardView extends component<typeof Zhuluzhizhan.ZhuluzhizhanTargetRewardView>(
  'Zhuluzhizhan',
  'ZhuluzhizhanTargetRewardView',
) {
  #chapter = 1;

  open(chapter: number): void {
    // Kept because the event for a collected box calls #draw without naming a chapter.
    this.#chapter = chapter;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuoluzhizhanBoxReward_update, this.#draw, this);
  }

  #draw(): void {
    const boxes = ZhuluzhizhanVo.gInst().getConfigZhangBoxReward(this.#chapter);
    // The rows cannot close the view themselves, so they are given a function for it and choose
    // when to call it.
    this.lsit_target.show(boxes, (row, box) =>
      row.setData(box, () => ViewMgr.close(ZhuluzhizhanTargetReward)),
    );
  }
}
