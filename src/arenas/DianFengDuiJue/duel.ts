/*
 * Gives the layout of the announcement: the enemy above, the player below, and the versus sign and
 * a text plate between and under them.
 */
import { middle, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { DuelSide as Side } from './DuelSide';

const side = (top: number) => use<Side>('DianFengDuiJue/DuelSide', { at: [8, top] });
/**
 * Starts a screen's width of 720 to one side. Both sides arrive after 0.4 seconds, and the sign
 * lands at 0.3 + 0.2 = 0.5.
 */
const comeIn = (x: number) => ({ seconds: 0.4, from: { x, alpha: 0 }, ease: 'cubicOut' }) as const;

/** How a duel announces both sides. */
export const duel = {
  size: [720, 1280],
  opaque: false,
  children: middle({
    com_enemy: side(112),
    com_my: side(704),
    versus: use('JieSuan/Versus', { at: [316, 592], scale: 1.7 }),
    txt_time: use<UILabel>('Common/TextPlate', { at: [220, 1192], size: [280, 44] }),
  }),
  transitions: {
    t0: {
      moves: {
        com_enemy: comeIn(720),
        com_my: comeIn(-720),
        versus: { wait: 0.3, seconds: 0.2, from: { scale: 3, alpha: 0 }, ease: 'cubicIn' },
      },
    },
  },
} as const;
