/*
 * Fills the pop-up for a new level with its rewards and the next feature, then lets both grow in.
 * A tap on the banner closes it, and closing also resets the role's levelchange and sends
 * guide_update, unless MainLineGuajiReward is showing.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { makeItemListArr } from '../common/itemLists';
import type * as Reward from '../Reward.pkg';
import { listRewards } from '../rewards/touchableRewards';

const LEVEL_UP = 3;
const GROW_SECONDS = 0.5;

/** Celebrates a new level of the role. */
@OrvaneViewReg(UIConstEnum.levelUp_show, LayerType.tipsLayer)
export class LevelUpView extends component<typeof Reward.LevelUpView>('Reward', 'LevelUpView') {
  override onConstruct(): void {
    this.comp.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.levelUp_show));
  }

  open(level: number): void {
    this.comp.setData(LEVEL_UP);
    this.txt_level.text = level;
    listRewards(this.rewardList, makeItemListArr(Config.jiaose_101[level]?.jl ?? []));
    this.rewardList.scroll.toStart();
    this.#showNextFeature(level);
    this.#enter();
  }

  close(): void {
    this.#stop();
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) role.levelchange = 0;
    if (!ViewMgr.gInst().isShowById(UIConstEnum.MainLineGuajiReward)) MsgCenter.notify(MsgType.guide_update);
  }

  #showNextFeature(level: number): void {
    // Takes the first match, so kqdj must rise along the rows. A feature opened by this very level
    // still counts: with one at 9, levels 8 and 9 find it and level 10 finds none.
    const next = Object.values(Config.gnyg_100).find((row) => row.kqdj >= level);
    this.btn_gnyg.visible = next !== undefined;
    this.txt_unlock.visible = next === undefined;
    if (next) this.btn_gnyg.setData(next, level);
  }

  /** The rewards first, then what comes next. */
  #enter(): void {
    // Tweens of an earlier opening would otherwise go on changing the same scales.
    this.#stop();
    this.#parts.forEach((part, index) => {
      // Shrunk before the wait, or the button would stand at full size for half a second and then
      // vanish. It ends growing after 0.5 + 0.5 = 1 second.
      part.setScale(0, 0);
      tween(part)
        .wait(GROW_SECONDS * index)
        .to({ scaleX: 1, scaleY: 1 }, GROW_SECONDS);
    });
  }

  #stop(): void {
    for (const part of this.#parts) stopTweens(part);
  }

  get #parts(): readonly UIObject[] {
    return [this.rewardList, this.btn_gnyg];
  }
}
