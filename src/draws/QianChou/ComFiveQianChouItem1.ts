import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as FiveQianChou from './FiveQianChou.pkg';
import { topPet } from './topPets';

export interface ShownResult {
  readonly ids: readonly number[];
  /** The screen that shows all its pets. */
  readonly screen: number;
  /** The claimed result of its day, or another one of a day with a claimed result. */
  readonly isClaimed?: boolean;
  readonly isOver?: boolean;
  /** The button was tapped. */
  choose?(): void;
}

/** A result of ten pets, shown by the best of them. */
export class ComFiveQianChouItem1 extends component<typeof FiveQianChou.ComFiveQianChouItem1>(
  'FiveQianChou',
  'ComFiveQianChouItem1',
) {
  #result: ShownResult | undefined;
  #pet: YiShouVo | undefined;

  override onConstruct(): void {
    this.com_card.form.selectedPage = 'small';
    this.com_card.isShowlevelorRace(false);
    this.com_card.onClick(() => {
      if (this.#result) ViewMgr.open(this.#result.screen, this.#result.ids);
    });
    this.lookBt.onClick(() => ViewMgr.open(UIConstEnum.yishou_tujian_info1, { vo: this.#pet, camp: 0 }));
    this.btn_lingqu.onClick(() => this.#result?.choose?.());
  }

  /** Without a result the place is free. */
  setData(result?: ShownResult): void {
    this.#result = result;
    this.#pet = topPet(result?.ids ?? []);
    if (!result || !this.#pet) {
      this.c1.selectedPage = 'free';
      this.c2.selectedPage = 'free';
      return;
    }
    this.com_card.setData(this.#pet);
    this.c1.selectedPage = result.isClaimed ? 'claimed' : 'saved';
    this.c2.selectedPage = result.isOver || !result.choose ? 'over' : 'open';
    this.btn_lingqu.checkNotice = this.c2.selectedPage === 'open';
  }
}
