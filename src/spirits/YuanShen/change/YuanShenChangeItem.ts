/*
 * Draws one spirit as a row and holds what a tap on it depends on. YuanShenChange fills the row
 * through setData, then reads vo, choose and isClick when the row is clicked, and clears isClick
 * itself.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import type * as YuanShen from '../YuanShen.pkg';
import type { YuanShenVo } from '../YuanShenVo';
import { wearersOf } from './wearersOf';

/** A spirit that could be worn. */
export class YuanShenChangeItem extends component<typeof YuanShen.YuanShenChangeItem, UIButton>(
  'YuanShen',
  'YuanShenChangeItem',
  UIButton,
) {
  /**
   * Unset until the first setData(); the list is virtual, so one row may stand for different
   * spirits in turn.
   */
  vo!: YuanShenVo;
  /** A term was tapped, which is no choice of the spirit. */
  isClick = false;

  override onConstruct(): void {
    explainTerms(this.desLb);
    this.desLb.on(UIEvent.LINK, () => {
      this.isClick = true;
    });
  }

  /** Whether it is the one in the chosen slot. */
  get choose(): boolean {
    // The tick is the only record of this, so hiding selImg for another reason would change what a
    // tap does.
    return this.selImg.visible;
  }

  setData(spirit: YuanShenVo, wornId: number, pet: YiShouVo): void {
    const { ysmc, yspz, desc } = spirit.cfg;
    this.vo = spirit;
    this.isClick = false;
    this.comp.setData(spirit.book_id);
    this.nameLb.text = ysmc;
    this.nameLb.color = ColorUtil.ofQuality(yspz);
    this.numLb.setVar('arg', wearersOf(spirit));
    this.desLb.text = desc;
    this.selImg.visible = wornId === spirit.book_id;
    // Also true for a spirit in another slot of this pet, which then has the flag but no tick.
    this.flagLb.visible = spirit.checkHeroEquip(pet.id);
    this.wearBtn.visible = !this.flagLb.visible;
  }
}
