/*
 * Lets the player pick one pet from a list and hands it on by a message; the link itself is not
 * requested here. open takes over an earlier choice, refresh fetches and sorts the pets, and taps
 * go through #choose, which redraws the count and the cells.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';
import type { HunDunGrid } from './HunDunGrid';

/** Chooses the core pet to which a chaos pet is to be linked. */
@OrvaneViewReg(UIConstEnum.hundun_select, LayerType.tipsLayer)
export class HunDunSelectView extends component<typeof HunDun.HunDunSelectView>(
  'HunDun',
  'HunDunSelectView',
) {
  #pets: readonly YiShouVo[] = [];
  /**
   * After refresh this is null or an object out of #pets, on which the comparison in #choose
   * relies.
   */
  #chosen: YiShouVo | null = null;

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, ({ vo }: HunDunGrid) => this.#tap(vo));
    this.cancelBt.onClick(() => ViewMgr.close(UIConstEnum.hundun_select));
    this.okBt.onClick(() => this.#confirm());
  }

  /** With the pet that is chosen already. */
  open({ vo1 }: { readonly vo1?: YiShouVo | null }): void {
    this.#chosen = vo1 ?? null;
    this.refresh();
  }

  refresh(): void {
    // More stars come first, and among equals the lower base_id.
    this.#pets = YiShouCtrl.gInst()
      .getHxHero()
      .sort((a, b) => b.star - a.star || a.base_id - b.base_id);
    this.emptyTip.visible = !this.#pets.length;
    this.shelf.visible = !this.emptyTip.visible;
    // One that has evolved meanwhile is another object.
    this.#choose(this.#pets.find(({ id }) => id === this.#chosen?.id) ?? null);
  }

  /**
   * A linked pet cannot be chosen, and a tap on it also drops the choice made before.
   */
  #tap(pet: YiShouVo): void {
    if (pet.lianjieId) ViewMgr.gInst().showTips('该异兽已被其他混沌异兽链接');
    this.#choose(pet.lianjieId ? null : pet);
  }

  /**
   * Cells are matched by identity, not by id: an outdated object would mark no cell although the
   * count says 1/1.
   */
  #choose(chosen: YiShouVo | null): void {
    this.#chosen = chosen;
    this.numLb.text = `已选择：${Number(chosen !== null)}/1`;
    this.list.show(this.#pets, (cell, pet) => {
      cell.setData(pet);
      cell.selected = pet === chosen;
    });
  }

  #confirm(): void {
    if (!this.#chosen) {
      ViewMgr.gInst().showTips('请选择链接的异兽');
      return;
    }
    // The message carries the pet itself and goes out before the window closes.
    GameWorld.control.notify(MsgType.hundun_lianjie_update, this.#chosen);
    ViewMgr.close(UIConstEnum.hundun_select);
  }
}
