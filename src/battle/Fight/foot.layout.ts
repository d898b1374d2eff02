/*
 * Lays out the strip with the speed button at its left and the skip button at its right, both 24
 * from their edge: 544 + 152 = 696 of 720.
 */
import { image, layout, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

export const FightSpeed = layout({
  kind: 'button',
  size: [152, 72],
  pivot: [0.5, 0.5],
  children: {
    face: image('second', { fill: 0 }),
    arrow0: image('go', { at: [30, 18] }),
    arrow1: image('go', { at: [46, 18] }),
    title: text({ ...look.button, color: CREAM, at: [76, 0], size: [56, 66] }),
  },
});

/**
 * The effect comes first so that it lies behind the speed button, at whose middle it is placed: 24
 * + 152 / 2 = 100.
 */
export const FightFoot = layout({
  size: [720, 72],
  children: {
    com_texiao: use<SpineEffComp>('Common/SpineEffComp', {
      at: [100, 34],
      scale: [0.8, 0.94],
      untouchable: true,
    }),
    speedBt: use<UIButton>('Fight/FightSpeed', { at: [24, 0] }),
    skipBt: use<UIButton>('Common/ComBtn1', { title: '跳过', at: [544, 0], size: [152, 72] }),
  },
});
