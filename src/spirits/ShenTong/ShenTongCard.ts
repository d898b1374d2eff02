import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';
import type { ShenTongEntry } from './ShenTongEntry';

/** An ability; grey until all of its units are activated. */
export class ShenTongCard extends component<typeof ShenTong.ShenTongCard, UIButton>(
  'ShenTong',
  'ShenTongCard',
  UIButton,
) {
  setData({ cfg, star }: ShenTongEntry, isRed: boolean): void {
    this.c1.selectedIndex = cfg.limit;
    CommonManager.setHeroCardUrl(this.frameImg, cfg.colour);
    CommonManager.setShenTong(this.cardImg, cfg.card);
    this.cardImg.greyed = !ShenTongCtrl.gInst().isActive(cfg.ID);
    this.nameLb.text = cfg.name;
    this.nameLb.color = ColorUtil.color1[cfg.colour] ?? ColorUtil.TEXT;
    drawStars(this.starList, star);
    this.redImg.visible = isRed;
  }
}
