/*
 * Draws the skill of a law form with its level, stars and awakening step, where the mode picks the
 * page and decides whether stars are shown.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

/** In the order of the widget's pages. */
export enum SkillMode {
  /**
   * The values go straight into c1.selectedIndex, so they start at 1 and page 0 is not chosen by
   * any mode.
   */
  Talent = 1,
  Awakening,
  Plain,
}

/** A law form's talent at a star, or its awakening. */
export class FaxiangSkillItem extends component<typeof Faxiang.FaxiangSkillItem, UIButton>(
  'Faxiang',
  'FaxiangSkillItem',
  UIButton,
) {
  setData(mode: SkillMode, formId: number, star = 0, jie = 0): void {
    this.c1.selectedIndex = mode;
    CommonManager.setSkillIconUrl(this.skillIcon, Config.fx_618[formId]?.tb ?? '');
    const isTalent = mode === SkillMode.Talent;
    this.levelLb.text = `${FaxiangCtrl.gInst().getSkillLv(formId, star)}级`;
    drawStars(this.starList, isTalent ? star : 0);
    // A talent at star 0 gets the grey star; the other modes hide it and draw 0 stars.
    this.grayStar.visible = isTalent && !star;
    this.jieLb.text = `${jie}阶`;
  }
}
