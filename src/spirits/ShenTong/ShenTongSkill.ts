/*
 * Shows a skill as its picture and a level label; the caller passes the level, so the same widget
 * can show an old, a current or a coming one.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as ShenTong from './ShenTong.pkg';

/** The skill of an ability. */
export class ShenTongSkill extends component<typeof ShenTong.ShenTongSkill, UIButton>(
  'ShenTong',
  'ShenTongSkill',
  UIButton,
) {
  setData(picture: string, level: number): void {
    CommonManager.setShenTong(this.skillIcon, picture);
    this.levelLb.text = `lv.${level}`;
  }
}
