/*
 * Turns pets into two sides of the same shape and writes them into paired labels. alone and asItIs
 * build the sides; showChange puts the first under now and the second under next.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { UIList } from '@/layer/list/UIList';
import type { UIText } from '@/layer/text/UIText';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type { StarComp } from '@/ui/widgets/heads/StarComp';
import type { YiShouVo } from '../YiShou/YiShouVo';

const { hp_max, att, phy_def, spell_def } = AttrNameConst;

/** One side of what a link changes. */
export interface Side {
  readonly level: number;
  readonly star: number;
  /**
   * Life, attack, physical and spell defence, told apart by place alone.
   */
  readonly attributes: readonly number[];
}

/**
 * Spells out attrLb0 to attrLb3 for now and attrLb00 to attrLb03 for next.
 */
type Labels = Record<'levelLb0' | 'levelLb1', UIText> &
  Record<'starList0' | 'starList1', UIList<StarComp>> &
  Record<`attrLb${'' | 0}${0 | 1 | 2 | 3}`, UIText>;

/** A chaos pet by itself. */
export function alone({ cfg }: YiShouVo, star: number): Side {
  // The types are dropped here, so cfg.attr has to list its values in the order asItIs uses.
  return { level: 1, star, attributes: (cfg?.attr ?? []).map(([, value]) => value) };
}

export function asItIs({ lev, star, attrMap }: YiShouVo): Side {
  return {
    level: lev,
    star,
    attributes: [hp_max, att, phy_def, spell_def].map((type) => attrMap[type] ?? 0),
  };
}

export function showChange(view: Labels, now: Side, next: Side): void {
  view.levelLb0.text = now.level;
  view.levelLb1.text = next.level;
  drawStars(view.starList0, now.star);
  drawStars(view.starList1, next.star);
  for (const place of [0, 1, 2, 3] as const) {
    view[`attrLb${place}`].text = now.attributes[place] ?? 0;
    view[`attrLb0${place}`].text = next.attributes[place] ?? 0;
  }
}
