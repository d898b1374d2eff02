/*
 * Shows a skill, or the mansions as a whole, as a ring that can be tapped. The main view and the
 * skill popup fill it through setData, where what is left out falls back to a hidden or empty
 * state.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as LunarMasion from './LunarMasion.pkg';

interface Shown {
  readonly headImg: string;
  readonly frameImg?: string;
  /** What the next level needs. */
  readonly starPower?: number;
  /** It stands for the mansions. */
  readonly Img?: boolean;
  readonly lv?: number;
  /** It isn't activated yet. */
  readonly activeImg?: boolean;
}

/** A constellation's skill in its ring. */
export class LunarMasionSkillItem extends component<typeof LunarMasion.LunarMasionSkillItem, UIButton>(
  'LunarMasion',
  'LunarMasionSkillItem',
  UIButton,
) {
  setData({ headImg, frameImg, starPower = 0, Img = false, lv = 0, activeImg = false }: Shown): void {
    CommonManager.setLunarMasion(this.headImg, headImg);
    // Without a frame the loader keeps what it has, which is the layout's 'ring' at first.
    if (frameImg) CommonManager.setLunarMasion(this.frameImg, frameImg);
    this.xingliGro.visible = starPower > 0;
    this.needXingliLb1.text = starPower > 0 ? starPower : '';
    this.lunarImg.visible = Img;
    // Level 0 leaves the label empty.
    this.skillLvLb1.text = lv ? `lv.${lv}` : '';
    this.noActiveImg1.visible = this.headImg.greyed = activeImg;
  }
}
