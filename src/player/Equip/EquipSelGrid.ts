import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Equip from './Equip.pkg';
import { EquipCtrl } from './EquipCtrl';

/** The picture of an empty slot is that of an item. */
const FIRST_PLACEHOLDER = 91_000_000;
const STRENGTHENED = 202;

/** A slot with what is worn in it. */
export class EquipSelGrid extends component<typeof Equip.EquipSelGrid>('Equip', 'EquipSelGrid', UIButton) {
  slot = 0;

  draw(): void {
    const { slot } = this;
    const store = EquipCtrl.gInst();
    const worn = store.wornIn(slot);
    this.c1.selectedIndex = worn ? 1 : 0;
    this.txt_level.text = `+${worn?.strengLv ?? 0}`;
    this.grid.setData(store.pieceIn(slot));
    if (!worn) CommonManager.setItemIconUrl(this.iconImg, FIRST_PLACEHOLDER + slot);
  }

  showEffect(plays: boolean): void {
    if (plays) this.com_texiao.setUIEff(STRENGTHENED, false);
    else this.com_texiao.clearSpineEff();
  }
}
