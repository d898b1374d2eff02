import type { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** The aura of a side, which the button explains; 0 for none. */
export function showAura(button: UIButton, auraId: number): void {
  button.data = auraId;
  button.icon = CommonManager.getCommonUrl(`zhenshi_${auraId}`) ?? '';
  button.greyed = !auraId;
}
