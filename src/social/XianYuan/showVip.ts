/*
 * Writes a level such as VIP3 on a label, hidden under isIosHide.
 */
import type { UILabel } from '@/layer/widgets/UILabel';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

export function showVip(flag: UILabel, level: number): void {
  flag.title = `VIP${level}`;
  flag.visible = !CommonUtils.isIosHide();
}
