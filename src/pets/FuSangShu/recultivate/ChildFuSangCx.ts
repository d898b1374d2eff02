/*
 * Shows the pets that have enough stars and no lianjieId, puts the chosen one on the stage and
 * opens the dialog for it. The choice is kept as an id, and #hero looks the pet up in #pets
 * whenever it is needed. Taps and camp changes go through #choose, which stores the id and calls
 * refresh; yishou_update calls refresh directly. That one method therefore draws the whole state
 * of the page.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { callHome } from '../callHome';
import { petsBelow, showCamps } from '../camps';
import { Constant } from '../constants';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import { showHost } from '../showHost';

const HOST = 2;
const RULES = 1103;

/** Lets a pet of many stars begin anew. */
export class ChildFuSangCx extends component<typeof FuSangShu.ChildFuSangCx>('FuSangShu', 'ChildFuSangCx') {
  #pets: readonly YiShouVo[] = [];
  /**
   * Holds an id instead of a pet, and the last function tells whether that id is still among the
   * listed pets.
   */
  readonly #chosen = new Choice<number | undefined>(
    this,
    () => undefined,
    (id) => this.#pets.some((pet) => pet.id === id),
  );

  override onConstruct(): void {
    // The chosen pet may not belong to the new camp, so the choice is dropped before the list is
    // read again.
    this.campList.on(UIEvent.CLICK_ITEM, () => this.#choose(null));
    this.heroList.on(UIEvent.CLICK_ITEM, ({ vo }: YiShouSelectComp) => this.#tap(vo));
    this.help_btn.on(UIEvent.CLICK, () => RuleView.showRule(RULES));
    this.get_btn.onClick(() => {
      if (this.#hero) ViewMgr.open(UIConstEnum.fusangshu_chongxiu_dia, this.#hero);
      else ViewMgr.gInst().showTips('请选择一个异兽进行重修');
    });
  }

  open(): void {
    const [price] = CommonUtils.getConstItems(Constant.TrainingPrice);
    if (price) this.priceLb.setData(price, '{1}', true);
    showCamps(this.campList);
    this.refresh();
  }

  refresh(): void {
    const fewest = CommonUtils.getConstNum(Constant.FewestStars);
    this.#pets = petsBelow(this.campList).filter(({ star, lianjieId }) => star >= fewest && !lianjieId);
    // Read only after #pets is renewed, because the getter searches that list. A pet that has
    // fallen below the limit is no longer found, and the page returns to state 0 with the default
    // pet on the stage.
    const hero = this.#hero;
    this.state.selectedIndex = Number(hero !== undefined);
    this.emptyTip.visible = !this.#pets.length;
    this.heroList.show(this.#pets, (cell, pet) => {
      cell.setData(pet);
      cell.selected = pet === hero;
    });
    showHost(this.bg, this.roleComp, hero?.base_id ?? FuSangShuCtrl.gInst().getTabIndexModel(HOST));
  }

  close(): void {
    this.roleComp.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_update, this.refresh, this);
  }

  get #hero(): YiShouVo | undefined {
    return this.#pets.find(({ id }) => id === this.#chosen.value);
  }

  /** A deployed pet is called home first. */
  #tap(pet: YiShouVo | null): void {
    // A second tap on the chosen pet drops it without a question, even if it is deployed. A pet
    // outside the formation is chosen at once. If a deployed pet stays where it is, null is passed
    // on, so an earlier choice is lost as well.
    if (pet === this.#hero || !pet?.pos) this.#choose(pet === this.#hero ? null : pet);
    else callHome(pet, (isHome) => this.#choose(isHome ? pet : null));
  }

  #choose(hero: YiShouVo | null): void {
    this.#chosen.value = hero?.id;
    this.refresh();
  }
}
