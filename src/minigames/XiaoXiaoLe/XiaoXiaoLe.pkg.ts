/*
 * Describes how the tile, the game screen and the result window are laid out. The component
 * classes are typed by these layouts and reach the children by their keys, so renaming a key here
 * means renaming it there too.
 */
import { container, foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

/**
 * The size equals the pitch between cells in board.ts, so neighbouring tiles touch without a gap.
 * The icon and the flash pivot on their middle because vanish shrinks the one and turns the other
 * in place.
 */
export const Block = layout({
  size: [67, 67],
  pivot: [0.5, 0.5],
  children: {
    loader_icon: loader({ fill: 0, pivot: [0.5, 0.5] }),
    select: image('cell-on', { fill: -7, hidden: true }),
    flash: image('ui/star-flash', { fill: -12, pivot: [0.5, 0.5], hidden: true }),
  },
});

/**
 * Two of these stand side by side: 280 + 196 = 476, where the second begins. The figures spread it
 * as well but set their own at afterwards, which must come later to win.
 */
const column = (left: number) => ({ at: [left, 1026], size: [196, 32], align: 'center' }) as const;
const figure = { ...look.section, fontSize: 52, lineHeight: 60 } as const;

/**
 * The tiles reach from 80 - 55 = 25 to 628 + 67 = 695 across, and from 150 to 954 down, which
 * leaves 12 on each side within the board image.
 */
export const XiaoXiaoLeView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    plaque: image('title', { centerX: 0, top: 32, size: [280, 76] }),
    lab_guanqia: text({ ...look.title, centerX: 0, top: 32, size: [260, 76] }),
    btn_jump: use<UIButton>('Common/CloseBtn', { right: 8, top: 24 }),
    ...middle({
      board: image('track', { at: [13, 138], size: [694, 828] }),
      // So that the ten columns stand in the middle.
      lockContainer: container({ at: [-55, 0] }),
    }),
    ...foot({
      companion: use<SpineCom>('Common/SpineCom', { at: [140, 1260], scale: 0.82, untouchable: true }),
      slate: image('pop', { at: [248, 1000], size: [456, 248] }),
      scoreLb: text({ ...look.body, text: '得分', ...column(280) }),
      passLb: text({ ...look.body, text: '过关分数', ...column(476) }),
      lab_score: text({ ...figure, ...column(280), at: [280, 1062], size: [196, 60] }),
      lab_pass: text({ ...figure, ...column(476), at: [476, 1062], size: [196, 60] }),
      btn_shuaxin: use<ComBtn1>('Common/ComBtn1', { title: '刷新', at: [316, 1144], size: [320, 72] }),
    }),
  },
});

/**
 * On page 'next' the two buttons fill 104 to 616 around the middle. On 'last' btn_next is hidden,
 * and btn_return moves to (720 - 240) / 2 = 240 to stand alone in the middle.
 */
export const XiaoXiaoLeResult = layout({
  size: [720, 900],
  opaque: false,
  controllers: { page: ['next', 'last'] },
  children: {
    paper: image('pop', { at: [32, 524], size: [656, 312] }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    lab_value: text({
      ...look.section,
      at: [72, 596],
      size: [576, 96],
      align: 'center',
      verticalAlign: 'middle',
    }),
    btn_return: use<ComBtn1>('Common/ComBtn1', {
      title: '返回',
      at: [104, 716],
      size: [240, 76],
      when: { page: { last: { at: [240, 716] } } },
    }),
    btn_next: use<ComBtn0>('Common/ComBtn0', {
      title: '下一关',
      at: [376, 716],
      size: [240, 76],
      show: { page: 'next' },
    }),
  },
});
