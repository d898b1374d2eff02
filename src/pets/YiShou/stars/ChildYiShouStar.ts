/*
 * Switches between the page for chaos pets and the one for all others, and passes the pet to the
 * one in use. It also guards the shared costData: the pet and rank remembered from the last call
 * tell a mere redraw from a new situation.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import { keepChosen } from './chosen';
import { isOnImmortalWay, rankOf } from './starGrowth';

/** How a pet gets its next star; a chaos pet its next stage. */
export class ChildYiShouStar extends component<typeof YiShou.ChildYiShouStar>('YiShou', 'ChildYiShouStar') {
  #pet: YiShouVo | null = null;
  #rank = 0;

  override onConstruct(): void {
    this.potBt.onClick(() => ViewMgr.open(UIConstEnum.yishou_xianfa, this.#pet));
  }

  /** Also called after every change: what is chosen for the pet stays until that has raised it. */
  open(pet: YiShouVo): void {
    // Both the pet and its rank must be unchanged. After a raise the rank differs, and what was
    // chosen for the old cost must not count towards the next.
    if (pet === this.#pet && rankOf(pet) === this.#rank) keepChosen();
    else YiShouCtrl.gInst().costData = [];
    this.#pet = pet;
    this.#rank = rankOf(pet);
    this.tabCtrl.selectedIndex = Number(pet.isHunDun());
    this.potBt.visible = isOnImmortalWay(pet);
    this.potBt.checkNotice = pet.checkQianNeng();
    if (pet.isHunDun()) this.stages.setData(pet);
    else this.costs.setData(pet);
  }

  close(): void {
    // Without a remembered pet the next opening starts with an empty choice, even for the same
    // pet.
    this.#pet = null;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_up_star_select, this.#drawChoice, this);
  }

  #drawChoice(): void {
    if (this.#pet?.isHunDun()) this.stages.drawCost();
    else this.costs.drawSlots();
  }
}
