/*
 * Draws a pet on its large card, from its configuration, its star row and its own state. `setData`
 * does the whole drawing in a fixed order, as later steps replace or read what earlier ones set.
 * `updateSkin` can also be called alone, to change the picture of a card that is already drawn.
 */
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Common from '../Common.pkg';
import { drawStars } from '../heads/drawStars';
import { gradeAt, pictureAt, showLinkedHead } from './petMarks';

/** From this quality on a card glows, in its own colour. */
const FIRST_GLOWING = 5;
/**
 * Added to the quality to get the number of the effect: 191 for quality 5, 193 for 7.
 */
const GLOW = 186;

/** The large card of a pet. */
export class YiShouCard extends component<typeof Common.YiShouCard>('Common', 'YiShouCard') {
  vo: YiShouVo | null = null;

  setData(vo: YiShouVo, skinId = 0, showLinked = false): void {
    this.vo = vo;
    const { cfg } = vo;
    // Without a configuration the card keeps its earlier drawing, though `vo` is already the new
    // pet.
    if (!cfg) return;
    // A pet without a star row counts as quality 0: its name takes the plain text colour and
    // nothing glows.
    const quality = vo.starCfg?.color ?? 0;
    CommonManager.setHeroCardUrl(this.cardBg, quality);
    this.names.nameLb.color = quality ? ColorUtil.ofQuality(quality) : ColorUtil.TEXT;
    this.viewImg.url = pictureAt(`view${cfg.zhenying}`);
    this.groundImg.url = pictureAt(`ground${cfg.zhenying}`);
    CommonManager.setHeroCardUrl(this.cardImg, cfg.card);
    // Has to follow the pet's own picture, which it replaces.
    this.updateSkin(skinId);
    this.#showMarks(vo, cfg);
    showLinkedHead(this.head, showLinked ? vo.lianjieId : 0);
    // Read back from the head, so it must come after `showLinkedHead`.
    this.linkImg.visible = this.head.visible;
    drawStars(this.starList, vo.star);
    this.#glow(quality);
  }

  /**
   * Skin 0, or one without a picture in the table, leaves the card as it is; going back to the
   * pet's own picture takes `setData`.
   */
  updateSkin(skinId: number): void {
    const card = Config.yspf_209[skinId]?.card;
    if (skinId && card !== undefined) CommonManager.setHeroCardUrl(this.cardImg, card);
  }

  isShowlevelorRace(isShown: boolean): void {
    this.levelGrooup.visible = isShown;
  }

  #showMarks(vo: YiShouVo, { zhenying, zhiye, qiangdu, name }: Row<'yishou_209'>): void {
    this.campImg.url = pictureAt(`camp${zhenying}`);
    const { jobImg, nameLb, jieComp } = this.names;
    jobImg.url = pictureAt(`zhiye${zhiye}`);
    this.qdImg.url = gradeAt(qiangdu);
    nameLb.text = name;
    this.levelLb.text = `${vo.lev}级`;
    this.battleImg.visible = vo.pos > 0;
    this.hxImg.visible = vo.isHx();
    jieComp.visible = vo.isHunDun();
    if (vo.isHunDun()) jieComp.setData(vo.hy_lv);
  }

  #glow(quality: number): void {
    this.spineComp.visible = quality >= FIRST_GLOWING;
    if (quality >= FIRST_GLOWING) this.spineComp.setUIEff(GLOW + quality);
    else this.spineComp.clearSpineEff();
  }
}
