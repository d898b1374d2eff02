import { gained } from '@/battle/JieSuan/gained.layout';
import { layout, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';

const best = (title: string, x: number) =>
  use<UILabel>('Common/Flag', { title, at: [x, 716], size: [152, 40] });

/** After a battle of the trial: the damage, whether it was the best so far, and what it has brought. */
export const NorthFishJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    hurtLb: text({ ...look.section, text: '本次伤害', centerX: 0, top: 592 }),
    txt_hurt: text({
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
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
