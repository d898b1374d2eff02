/*
 * Shows one wearer of the spirit, and on its button asks that the spirit pass from this pet to the
 * one named in the Taking. setData must have run before the button is used, since the request is
 * built from what it stored.
 */
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import type { Taking } from './YuanShenReplace';

/**
 * The first slot of the second page in YuanShenChange, 8 + 1; from here on the request is
 * CS_10525.
 */
const FIRST_BOOK = 9;

/** A pet that could give its spirit to another one. */
export class YuanShenReplaceItem extends component<typeof YuanShen.YuanShenReplaceItem>(
  'YuanShen',
  'YuanShenReplaceItem',
) {
  #wearer = 0;
  #taking!: Taking;

  override onConstruct(): void {
    this.btn.onClick(this.#take, this);
  }

  setData(wearer: number, taking: Taking): void {
    this.#wearer = wearer;
    this.#taking = taking;
    const pet = YiShouCtrl.gInst().getVo(wearer);
    if (pet) this.grid.setData(pet);
    this.nameLb.text = pet?.cfg?.name;
  }

  #take(): void {
    const { vo, heroVo, pos } = this.#taking;
    const spirits = YuanShenCtrl.gInst();
    if (pos >= FIRST_BOOK) spirits.CS_10525(heroVo.id, vo.book_id, pos, this.#wearer);
    else spirits.CS_10115(heroVo.id, vo.book_id, pos, this.#wearer);
    // Closes at once, without waiting for an answer.
    ViewMgr.close(UIConstEnum.yuanshen_replace);
  }
}
