/*
 * Lists the player's pets so that one of them can be given an ability in a certain place. Opening
 * builds the candidates and marks a pet that already holds the ability; taps move the mark, and
 * the OK button sends the request for the marked pet. A pet that holds another ability takes a
 * second path: a question, whose OK sends the request at once. Both paths end by closing the page.
 */
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';
import type { Candidate, ShenTongGrid } from './ShenTongGrid';

interface Opening {
  readonly shenTongId: number;
  /** The place of the pet, 1 or 2. */
  readonly type: number;
}

const NONE = -1;

/** Gives an ability to one of the player's pets. */
@OrvaneViewReg(UIConstEnum.shenTong_skill_select_yishou, LayerType.tipsLayer)
export class ShenTongSelectYishouView extends component<typeof ShenTong.ShenTongSelectYishouView>(
  'ShenTong',
  'ShenTongSelectYishouView',
) {
  #opening: Opening = { shenTongId: 0, type: 1 };
  #candidates: readonly Candidate[] = [];
  #chosen = NONE;

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.okBtn.onClick(this.#confirm, this);
    this.cancelBtn.onClick(leave);
  }

  open(opening: Opening): void {
    this.#opening = opening;
    this.#candidates = candidatesFor(opening.shenTongId);
    // findIndex gives -1, the same as NONE, when no candidate holds the ability. With two holders,
    // the one nearer the top of the list is marked.
    this.#chosen = this.#candidates.findIndex(({ pet }) => this.#holds(pet));
    this.#draw();
  }

  /**
   * Finds the chosen pet again by identity, because its index can change when the list is rebuilt.
   * If it is gone, or nothing was chosen, the choice is NONE.
   */
  refresh(): void {
    const chosen = this.#candidates[this.#chosen]?.pet;
    this.#candidates = candidatesFor(this.#opening.shenTongId);
    this.#chosen = this.#candidates.findIndex(({ pet }) => pet === chosen);
    this.#draw();
  }

  #draw(): void {
    this.list.show(this.#candidates, (cell, candidate, index) => {
      cell.setData(candidate, index === this.#chosen);
    });
  }

  #holds({ id }: YiShouVo): boolean {
    const entry = ShenTongCtrl.gInst().shenTongInfo?.[this.#opening.shenTongId];
    return entry?.generalIds.includes(id) ?? false;
  }

  /**
   * Tapping the chosen pet clears the choice. A pet with another ability is not marked by a tap;
   * the old choice stays while the question is open.
   */
  #tap(cell: ShenTongGrid): void {
    const index = this.list.indexOf(cell);
    const candidate = this.#candidates[index];
    if (candidate?.other && index !== this.#chosen) this.#askToChange(candidate);
    else this.#chosen = index === this.#chosen ? NONE : index;
    this.#draw();
  }

  #askToChange({ pet, other }: Candidate): void {
    CommonUtils.openComAlert({
      text: `该异兽已选择了[color=#0b6000]${other}[/color]神通，是否更换神通？`,
      onOK: Handler.create(null, () => this.#give(pet)),
    });
  }

  #confirm(): void {
    const pet = this.#candidates[this.#chosen]?.pet;
    if (!pet) ViewMgr.gInst().showTips('请选择异兽');
    else if (this.#holds(pet)) ViewMgr.gInst().showTips('已选择该异兽');
    else this.#give(pet);
  }

  #give({ id }: YiShouVo): void {
    const { shenTongId, type } = this.#opening;
    ShenTongCtrl.gInst().CS_31905(shenTongId, type, id);
    leave();
  }
}

function leave(): void {
  ViewMgr.close(UIConstEnum.shenTong_skill_select_yishou);
}

/** One pet of each kind, the best first. */
function candidatesFor(ability: number): Candidate[] {
  const kinds = new Map<number, YiShouVo>();
  for (const pet of YiShouCtrl.gInst().yiShouData.values()) {
    // The first pet met with a base_id stands for its kind; later ones are left out, whatever
    // their stars.
    if (!kinds.has(pet.base_id)) kinds.set(pet.base_id, pet);
  }
  const strength = ({ base_id }: YiShouVo) => Config.yishou_209[base_id]?.qiangdu ?? 0;
  // Stars decide first and qiangdu breaks ties: pets with stars and qiangdu of 5 and 1, 3 and 9, 3
  // and 2 come in that order. A missing row counts as 0.
  const pets = [...kinds.values()].sort((a, b) => b.star - a.star || strength(b) - strength(a));
  const entries = Object.values(ShenTongCtrl.gInst().shenTongInfo ?? {});
  return pets.map((pet) => {
    const others = entries.filter(({ cfg, generalIds }) => cfg.ID !== ability && generalIds.includes(pet.id));
    // If several other abilities list the pet, the last one is named; with none, other is
    // undefined and the cell shows no bind mark.
    return { pet, other: others.at(-1)?.cfg.name };
  });
}
