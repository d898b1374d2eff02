/*
 * Layers two UIRoleSpine displays, a portrait and the aura over it, and keeps them in step. With
 * setData the aura waits for the portrait's completion callback, whereas setLiHui starts both at
 * once and setModel leaves the aura hidden. Position goes to each display separately, because the
 * two load and scale on their own.
 */
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type * as Common from '../Common.pkg';
import type { DisplayOptions, PetDisplayOptions } from './DisplayOptions';
import type { UIRoleSpine } from './UIRoleSpine';

/** The portrait of a pet and, once that stands, its aura. */
export class SpineCom extends component<typeof Common.SpineCom>('Common', 'SpineCom') {
  setData(options: PetDisplayOptions): void {
    const { portrait, aura } = looksOf(options);
    const onComplete = () => {
      this.#showAura(aura, options);
      options.onComplete?.();
    };
    // The old aura goes first, because a portrait that already stands calls onComplete at once,
    // and a later removal would wipe the new aura.
    this.effComp.removeModel();
    this.spineComp.setLiHuiById({ ...options, id: portrait, onComplete });
    place(this.spineComp, options);
  }

  /** A portrait by its own number, and an aura by its own. */
  setLiHui(options: DisplayOptions, aura = 0): void {
    this.#clearAura();
    this.spineComp.setLiHuiById(options);
    place(this.spineComp, options);
    this.#showAura(aura, options);
  }

  setModel(options: DisplayOptions): void {
    this.#clearAura();
    this.spineComp.setModel(options);
    place(this.spineComp, options);
  }

  clearData(): void {
    this.spineComp.removeModel();
    this.effComp.removeModel();
  }

  #showAura(id: number, options: DisplayOptions): void {
    const { isShowEff = true, scaleX, scaleY } = options;
    this.effComp.visible = isShowEff && id > 0;
    if (!this.effComp.visible) return;
    // Only id and scale are passed on: with the whole options, the caller's onComplete would run
    // for the aura too.
    this.effComp.setEff({ id, scaleX, scaleY });
    place(this.effComp, options);
  }

  #clearAura(): void {
    this.effComp.visible = false;
    this.effComp.removeModel();
  }
}

function place(display: UIRoleSpine, { posX = 0, posY = 0 }: DisplayOptions): void {
  display.setPosition(posX, posY);
}

function looksOf({ id, skinId, isSkin }: PetDisplayOptions): { portrait: number; aura: number } {
  const skins = isSkin && !skinId ? findInstance('YiShouSkinCtrl') : undefined;
  if (skins) return { portrait: skins.getLiHuiId(id), aura: skins.getEffectId(id) };
  const skin = skinId ? Config.yspf_209?.[skinId] : undefined;
  const pet = skinId ? undefined : Config.yishou_209?.[id];
  // A given skinId rules out the pet's row, so a skin without a row yields 0 and 0, not the pet's
  // looks.
  return { portrait: skin?.lh ?? pet?.lihui ?? 0, aura: skin?.effect ?? pet?.effect ?? 0 };
}
