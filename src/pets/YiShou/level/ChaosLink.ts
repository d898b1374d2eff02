/*
 * Shows a chaos pet beside its partner and opens the windows that choose, link and unlink one. The
 * partner comes from the pet's own link or, without one, from a choice that arrives by message and
 * is kept in `#wanted`. What `grid1` holds is shared state: the button and the windows act on the
 * partner that is on show there.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';

/** The pet to which a chaos pet is linked, or might be. */
export class ChaosLink extends component<typeof YiShou.ChaosLink>('YiShou', 'ChaosLink') {
  #pet: YiShouVo | null = null;
  /** Chosen, and not linked yet. */
  readonly #wanted = new Choice(
    this,
    () => 0,
    (id) => YiShouCtrl.gInst().getVo(id)?.lianjieId === 0,
  );

  override onConstruct(): void {
    this.addBt.onClick(this.#choose, this);
    this.grid1.onClick(this.#choose, this);
    this.lianjieBt.onClick(this.#link, this);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundun_lianjie_update, this.#want, this);
  }

  setData(pet: YiShouVo): void {
    // Has to run before `#pet` is replaced, or the ids would always match. A choice made for one
    // pet must not show up beside another, nor outlive a link.
    if (pet.id !== this.#pet?.id || pet.lianjieId) this.#wanted.forget();
    this.#pet = pet;
    this.lianjieBt.title = pet.lianjieId ? '解除链接' : '链 接';
    this.grid0.setData(pet);
    // `||` and not `??`, because an id of 0 means no link and has to fall through to the choice.
    this.#show(YiShouCtrl.gInst().getVo(pet.lianjieId || this.#wanted.value));
  }

  #want(partner: YiShouVo): void {
    this.#wanted.value = partner.id;
    this.#show(partner);
  }

  #show(partner: YiShouVo | undefined): void {
    this.grid1.setData(partner);
    this.gridBg.visible = !partner;
  }

  /**
   * A linked pet keeps its partner until the link is undone, so clicks on the cell do nothing
   * then.
   */
  #choose(): void {
    if (!this.#pet?.lianjieId) ViewMgr.open(UIConstEnum.hundun_select, this.#pair);
  }

  /** Without a partner, one is chosen first. */
  #link(): void {
    const { hundun_jiechu_lianjie, hundun_lianjie } = UIConstEnum;
    if (!this.grid1.vo) this.#choose();
    else ViewMgr.open(this.#pet?.lianjieId ? hundun_jiechu_lianjie : hundun_lianjie, this.#pair);
  }

  get #pair() {
    return { vo: this.#pet, vo1: this.grid1.vo };
  }
}
