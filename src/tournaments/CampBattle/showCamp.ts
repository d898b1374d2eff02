import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** The name of a camp, written in large characters. */
export function showCamp(image: UILoader, camp: number): void {
  CommonManager.setYijieIcon(image, camp ? `camp${camp}` : '');
}
