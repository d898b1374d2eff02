import { text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import { gained } from './gained.layout';

const best = (title: string, x: number) =>
  use<UILabel>('Common/Flag', { title, at: [x, 716], size: [152, 40] });

/** After a battle for damage: how much it was, whether it was the best so far, and what it has brought. */
export const damageResult = {
  hurtLb: text({ ...look.section, text: '本次伤害', centerX: 0, top: 592 }),
  dmgLb: text({
    ...look.itemName,
    fontSize: 60,
    lineHeight: 72,
    at: [56, 630],
    size: [608, 72],
    align: 'center',
  }),
  dayImg: best('今日最佳', 200),
  hisImg: best('历史最佳', 368),
  ...gained(808),
} as const;
