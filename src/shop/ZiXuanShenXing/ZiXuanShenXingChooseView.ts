/*
 * Shows the pets that can be chosen and sends the player's pick to the server. Opening copies the
 * current choice into the view, tapping changes just that copy, and confirming sends it;
 * cancelling closes the view and so drops it. The list is worked out in refresh, while a tap
 * merely draws it again.
 */
import { during } from '@/activities/container/during';
import { TableUtil } from '@/core/utils/TableUtil';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { isCandidate } from './chosenStar';
import type * as ZiXuanShenXing from './ZiXuanShenXing.pkg';
import { ZiXuanShenXingCtrl } from './ZiXuanShenXingCtrl';
import { ZiXuanShenXingVo } from './ZiXuanShenXingVo';

/** Lets the player choose the pet whose stars are rewarded. */
@OrvaneViewReg(UIConstEnum.zixuan_shengxing_select, LayerType.tipsLayer)
@during(UIConstEnum.zixuan_shengxing)
export class ZiXuanShenXingChooseView extends component<typeof ZiXuanShenXing.ZiXuanShenXingChooseView>(
  'ZiXuanShenXing',
  'ZiXuanShenXingChooseView',
) {
  #pets: readonly YiShouVo[] = [];
  /** A kind; 0 for none. */
  #chosen = 0;

  override onConstruct(): void {
    this.btn_queding.onClick(this.#confirm, this);
    this.btn_quxiao.onClick(close);
  }

  open(): void {
    this.#chosen = ZiXuanShenXingVo.gInst().ziXuanShengXingInfo?.gid ?? 0;
    this.refresh();
  }

  refresh(): void {
    // The order follows the choice that the server knows, not the tapped one, so the cells don't
    // change places while the player is picking.
    this.#pets = candidates(ZiXuanShenXingVo.gInst().ziXuanShengXingInfo?.gid);
    this.emptyTip.visible = !this.#pets.length;
    this.#draw();
  }

  #draw(): void {
    this.list_choose.show(this.#pets, (cell, pet) => {
      cell.setData(pet);
      cell.selected = pet.base_id === this.#chosen;
      cell.onClick(() => this.#choose(pet.base_id));
    });
  }

  #choose(kind: number): void {
    this.#chosen = kind;
    this.#draw();
  }

  #confirm(): void {
    // The view closes without waiting for an answer. The server checks the period and the pet
    // again, and its SC_22300 brings the new state.
    ZiXuanShenXingCtrl.gInst().CG22303(ZiXuanShenXingVo.gInst().period, this.#chosen);
    close();
  }
}

function close(): void {
  ViewMgr.close(UIConstEnum.zixuan_shengxing_select);
}

/** The best pet of each kind: the chosen one first, then by stars. */
function candidates(chosen: number | undefined): YiShouVo[] {
  const best = new Map<number, YiShouVo>();
  for (const pet of YiShouCtrl.gInst().yiShouData.values()) {
    // Of pets with equal stars the first one met stays. With 5, 7 and 6 stars in one kind, the 5
    // is stored, the 7 replaces it and the 6 is passed over.
    const isBest = pet.star > (best.get(pet.base_id)?.star ?? 0);
    if (isBest && isCandidate(pet.cfg?.qiangdu, pet.star)) best.set(pet.base_id, pet);
  }
  const rows = [...best.values()].map((pet) => {
    return { pet, isChosen: Number(pet.base_id === chosen), star: pet.star, base_id: pet.base_id };
  });
  // Each kind occurs once in the rows, so base_id settles every tie in stars.
  const order = [{ key: 'isChosen', asc: true }, { key: 'star', asc: true }, { key: 'base_id' }] as const;
  return TableUtil.sortByMap(rows, order).map(({ pet }) => pet);
}
