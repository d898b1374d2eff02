/*
 * Draws one row of a skill's list of levels. What it says comes from readSkillRow, and how it
 * looks from comparing its level with the one the player has.
 */
import { component } from '@/layer/layout/component';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { replace6HexTo6Hex } from '../common/texts';
import type * as Fabao from '../Fabao.pkg';
import { drawStars } from '../heads/drawStars';
import type { SkillRowKind } from './SkillRowKind';
import { readSkillRow, type SkillEntry } from './skillRow';

/**
 * Doubles as the pages of c2, in this order.
 */
enum Reached {
  Yes,
  Now,
  Ahead,
}

/** One level of a skill. */
export class FabaoSkillDetailItem extends component<typeof Fabao.FabaoSkillDetailItem>(
  'Fabao',
  'FabaoSkillDetailItem',
) {
  setData(entry: SkillEntry, level: number, currentLevel: number, kind: SkillRowKind): void {
    const { text, stars = 0, step, isGrey = false } = readSkillRow(kind, entry);
    // With level 5 reached, level 3 gives -1 + 1 = Yes, level 5 gives Now and level 6 gives Ahead.
    const reached = Math.sign(level - currentLevel) + Reached.Now;
    // Odd levels take page 0 and even ones page 1.
    this.c1.selectedIndex = 1 - (level % 2);
    this.c2.selectedIndex = reached;
    this.c3.selectedIndex = kind;
    this.superLable.title = reached === Reached.Ahead ? replace6HexTo6Hex(text) : text;
    this.lv.text = `lv.${level}`;
    this.grayImg.visible = isGrey;
    drawStars(this.list, stars);
    if (step !== undefined) showStep(this.jieCom, step);
  }
}

/** Shows the step of an awakening on its badge. */
export function showStep(badge: UIComponent, step: number): void {
  // The cast is not checked: a badge without these two children fails on the next lines.
  const { jieLb, c1 } = badge as UIComponent & { jieLb: UIText; c1: PageController };
  jieLb.text = step;
  c1.selectedIndex = step + 1;
}
