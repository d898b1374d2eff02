/*
 * Declares the piece, the board and the whole screen of the jigsaw. Mask and frame of a piece
 * start empty and are drawn at run time, as they depend on which sides are free.
 */
import { container, drawing, foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { Board as JigsawBoard } from './Board';

/**
 * `pivot` and `anchor` make the centre the point by which a piece is placed, which the board's
 * sums rely on. The shadow reaches 8 below the piece and stays hidden until a drag.
 */
export const Piece = layout({
  size: [200, 200],
  pivot: [0.5, 0.5],
  anchor: true,
  children: {
    shadow: drawing({
      left: 4,
      right: 4,
      top: 16,
      bottom: -8,
      shape: 'rectangle',
      color: '#16302a',
      alpha: 0.4,
      hidden: true,
    }),
    MaskedSprite: loader({ fill: 0, fit: 'stretch' }),
    PieceMask: drawing({}),
    light: drawing({ fill: 2, shape: 'rectangle', alpha: 0 }),
    PieceFrame: drawing({}),
  },
});

/**
 * The tray sticks out 28 on each side of the board, the bed not at all.
 */
export const Board = layout({
  size: [600, 600],
  children: {
    tray: image('pop', { fill: -28 }),
    bed: image('well', { fill: 0 }),
    pieceContainer: container({ fill: 0 }),
  },
});

const shadow = (left: number) => image('battle/shadow', { at: [left, 1204], size: [130, 28] });

/**
 * `bg` shows only on the page 'complete', so the tap for the next level is possible only then.
 */
export const MiniGameBeeView = layout({
  size: [720, 1280],
  controllers: { state: ['playing', 'complete'] },
  children: {
    library: loader({ fill: 0, fit: 'cover', url: 'places/library' }),
    ...foot({
      guide: image('people/guide-thinking', {
        at: [-8, 776],
        size: [378, 504],
        when: { state: { complete: { sprite: 'people/guide-glad' } } },
      }),
      leftShadow: shadow(396),
      rightShadow: shadow(554),
      mushroom: image('imps/mushroom', { at: [392, 1060] }),
      frog: image('imps/lotus-frog', { at: [552, 1058] }),
    }),
    board: use<JigsawBoard>('MiniGameBee/Board', { centerX: 0, centerY: -300 }),
    ...middle({
      bg: loader({ at: [0, 40], size: [720, 1240], fit: 'none', show: { state: 'complete' } }),
      nextLb: text({
        ...look.onLight,
        text: '点击画面，进入下一关',
        at: [0, 800],
        size: [720, 34],
        align: 'center',
        show: { state: 'complete' },
      }),
    }),
    ...foot({
      enterBtn: use<ComBtn1>('Common/ComBtn1', { title: '离开', at: [432, 880], size: [200, 80] }),
    }),
  },
});
