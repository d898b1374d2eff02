/*
 * Draws one rune slot from an item id and a slot number, as FaxiangUpView hands them over.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

/** A slot of a law form, with its rune. */
export class FaxiangUpItem extends component<typeof Faxiang.FaxiangUpItem, UIButton>(
  'Faxiang',
  'FaxiangUpItem',
  UIButton,
) {
  /**
   * An empty slot comes as rune id 0, which finds no item, so the hollow and the plus sign take
   * the place of the picture.
   */
  setData(runeId: number, pos: number): void {
    const rune = Config.daoju_201[runeId];
    this.cellImg.visible = this.pzIcon.visible = !!rune;
    this.hollow.visible = this.addImg.visible = !rune;
    drawStars(this.starList, Config.fxdw_618[runeId]?.star ?? 0);
    if (rune) {
      this.cellImg.url = CommonManager.getCommonUrl(`grid${rune.quality}`) ?? '';
      CommonManager.setItemIconUrl(this.pzIcon, rune.icon);
    }
    // The dot goes by the slot number and not by the rune, so an empty slot can have one too.
    this.redImg.visible = FaxiangCtrl.gInst().checkXqPosRed(pos);
  }
}
