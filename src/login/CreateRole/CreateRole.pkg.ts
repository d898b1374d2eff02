/*
 * Lays out the role creation on a stage of 720 by 1280: title above, figure and stand in the
 * middle, heads, button and countdown below. The screen's class takes its typed fields from the
 * children here, so a renamed child is a renamed field there.
 */
import { image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/**
 * Heads stand 136 apart: index 0 at x 108, index 3 at 108 + 3 * 136 = 516.
 */
const head = (index: number) => use<HeadCom>('Common/HeadCom', { at: [108 + index * 136, 0], bottom: 264 });

/** Typed without its name: the field `base` of a screen is its controller's. */
const stand: object = { base: image('stand', { centerX: 0, top: 702 }) };

/**
 * `imgSel` has no x of its own, since the controller moves it onto the chosen head.
 */
export const CreateRoleView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    plaque: image('title', { centerX: 0, top: 32, size: [300, 76] }),
    title: text({ ...look.title, text: '选择形象', centerX: 0, top: 32, size: [300, 76] }),
    ...middle({
      ...stand,
      /** The table says where in the middle each figure stands. */
      roleComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [0, 0], scale: 1.8 }),
    }),
    imgSel: image('halo', { bottom: 264, size: [96, 96], pivot: [0.5, 0.5], scale: 1.7 }),
    head0: head(0),
    head1: head(1),
    head2: head(2),
    head3: head(3),
    btnEnter: use<UIButton>('Common/ComBtn0', {
      title: '进入游戏',
      centerX: 0,
      bottom: 128,
      size: [320, 80],
    }),
    labTime: text({ ...look.onPicture, centerX: 0, bottom: 80 }),
  },
});
