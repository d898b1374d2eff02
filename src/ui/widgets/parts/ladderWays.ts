import { image, type Part } from '@/layer/layout';
import type { UIImage } from '@/layer/pictures/UIImage';

const arrow = { size: [30, 42], pivot: [0.5, 0.5] } as const;

/** Between the steps of a ladder, cards of 304 by 192: where the way goes on, by the pages right, bottom and left. */
export function ladderWays(controller: string): {
  [Name in 'rightImg' | 'bottomImg' | 'leftImg']: Part<UIImage>;
} {
  return {
    rightImg: image('go', { ...arrow, at: [313, 75], show: { [controller]: 'right' } }),
    bottomImg: image('go', { ...arrow, at: [137, 189], rotation: 90, show: { [controller]: 'bottom' } }),
    leftImg: image('go', { ...arrow, at: [-39, 75], rotation: 180, show: { [controller]: 'left' } }),
  };
}
