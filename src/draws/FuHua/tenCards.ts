import type { Pair, Part } from '@/layer/layout';
import type { UIObject } from '@/layer/tree/UIObject';

export const CARD = [164, 244] as const;
/** Three, four and three of them. */
const LINES = [3, 4, 3] as const;
const [ACROSS, DOWN] = [174, 258];

/** The cards of a draw, at their places on a screen below `top`. */
export function tenCards<T extends UIObject>(top: number, card: (at: Pair) => Part<T>) {
  const cardAt = (line: 0 | 1 | 2, place: number) => {
    const first = 360 - (LINES[line] * ACROSS - (ACROSS - CARD[0])) / 2;
    return card([first + place * ACROSS, top + line * DOWN]);
  };
  return {
    img_card0: cardAt(0, 0),
    img_card1: cardAt(0, 1),
    img_card2: cardAt(0, 2),
    img_card3: cardAt(1, 0),
    img_card4: cardAt(1, 1),
    img_card5: cardAt(1, 2),
    img_card6: cardAt(1, 3),
    img_card7: cardAt(2, 0),
    img_card8: cardAt(2, 1),
    img_card9: cardAt(2, 2),
  };
}
