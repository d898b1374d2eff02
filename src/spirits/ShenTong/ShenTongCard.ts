/*
 * Shows an ability as a card, either in full with name, stars and dot, or as a bare picture. The
 * full form draws the picture through the bare one and then tints it.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';
import type { ShenTongEntry } from './ShenTongEntry';

/** Of abilities that are still to be won. */
const DIMMED = '#a3b0ac';

/** An ability; dim until all of its units are activated. */
export class ShenTongCard extends component<typeof ShenTong.ShenTongCard, UIButton>(
  'ShenTong',
  'ShenTongCard',
  UIButton,
) {
  setData({ cfg, star }: ShenTongEntry, isRed: boolean): void {
    this.c1.selectedIndex = cfg.limit;
    this.showPrize(cfg);
    // Asks the controller by id, so the entry has to be stored there before the card is filled.
    this.cardImg.color = ShenTongCtrl.gInst().isActive(cfg.ID) ? 'white' : DIMMED;
    this.nameLb.text = cfg.name;
    this.nameLb.color = ColorUtil.ofQuality(cfg.colour);
    drawStars(this.starList, star);
    this.redImg.visible = isRed;
  }

  /** The picture alone. */
  showPrize({ colour, card }: ShenTongEntry['cfg']): void {
    // Leaves the name, stars, tint and dot as they are.
    CommonManager.setHeroCardUrl(this.frameImg, colour);
    CommonManager.setShenTong(this.cardImg, card);
  }
}
