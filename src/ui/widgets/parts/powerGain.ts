/*
 * Builds the power line at a given height: a faint plate with the power mark, the old number, an
 * arrow and the new number on it. Each offset counts from `LEFT` and `top`, so the parts move
 * together.
 */
import { image, type Part, text } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import { look } from '@/ui/look';

const LEFT = 152;
const number = { ...look.itemName, size: [150, 40] } as const;

/** The power before and after, across a pop-up of success: `...powerGain(700)`. */
export function powerGain(top: number): { leftLb: Part<UIText>; rightlb: Part<UIText> } {
  const parts = {
    powerPlate: image('well', { at: [LEFT, top], size: [416, 56], alpha: 0.35 }),
    powerMark: image('power', { at: [LEFT + 20, top + 12], size: [32, 32] }),
    leftLb: text({ ...number, at: [LEFT + 60, top + 8], align: 'right' }),
    powerGo: image('go', { at: [LEFT + 220, top + 12], size: [24, 32] }),
    rightlb: text({ ...number, at: [LEFT + 256, top + 8] }),
  };
  // Returned through a variable, since a literal with the three pictures would fail the excess
  // property check against the two labels that the return type names.
  return parts;
}
