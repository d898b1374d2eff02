/*
 * Gives the head of a tooltip the look of a quality: its colour page, its background and, for high
 * qualities, three ornaments.
 */
import type { PageController } from '@/layer/pages/PageController';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** Above this a tooltip is adorned. */
const PLAIN_UNTIL = 4;

interface Ornaments {
  readonly colorCtrl: PageController;
  readonly bg: UILoader;
  readonly img1: UILoader;
  readonly img2: UILoader;
  readonly img3: UILoader;
}

export function showQuality(head: Ornaments, quality: number): void {
  // The quality is the page index itself, so 5 selects q5 and 0 selects none.
  head.colorCtrl.selectedIndex = quality;
  CommonManager.setTipsIcon(head.bg, quality);
  const adorned = quality > PLAIN_UNTIL;
  const ornaments = [
    [head.img1, 'zs'],
    [head.img2, 'ys'],
    [head.img3, 'yx'],
  ] as const;
  for (const [image, name] of ornaments) {
    image.visible = adorned;
    // Quality 5 asks for zs5, ys5 and yx5; plain heads load no pictures for hidden ornaments.
    if (adorned) CommonManager.setTipsIcon(image, `${name}${quality}`);
  }
}
