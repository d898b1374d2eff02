/*
 * Lays out the two banners that open a battle: a plain one with a word, and one for a duel with
 * heads, names and the number of the bout. Each has one transition, t0, in which the parts come in
 * and the whole fades out at the end. The plaque and its moves are shared, so a change to them
 * shows in both.
 */
import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

const plaque = image('battle/win', { at: [0, 0] });

/** The plaque drops, and the word is stamped on it. */
const drops = { seconds: 0.22, from: { y: -120, alpha: 0 }, ease: 'backOut' } as const;
/**
 * Starts at 0.16 s, shortly before the plaque has landed at 0.22 s, and is done at 0.32 s.
 */
const stamp = { wait: 0.16, seconds: 0.16, from: { scale: 1.6, alpha: 0 }, ease: 'cubicIn' } as const;

/**
 * The word stands from 0.32 s; at 0.7 s the whole begins to fade and is gone at 0.88 s.
 */
export const FightStartEff = layout({
  size: [720, 264],
  pivot: [0.5, 0.5],
  children: {
    plaque,
    word: image('battle/w-start', { at: [211, 68], pivot: [0.5, 0.5] }),
  },
  transitions: {
    t0: { moves: { plaque: drops, word: stamp, self: { wait: 0.7, seconds: 0.18, to: { alpha: 0 } } } },
  },
});

/**
 * Shared by both names of the duel banner, which stays longer than the plain one: it fades from
 * 1.2 s to 1.4 s, as there is more to read.
 */
const name = { ...look.onPicture, fontSize: 28, lineHeight: 36, align: 'center' } as const;

/** Both come from their side; between them stands which bout it is. */
export const FightStartDianFengduijueEff = layout({
  size: [720, 264],
  pivot: [0.5, 0.5],
  children: {
    plaque,
    txt_num: text({ ...look.title, fontSize: 64, lineHeight: 88, at: [260, 104], size: [200, 88] }),
    com_myhead: use<HeadCom>('Common/HeadCom', { at: [40, 84], size: [96, 96] }),
    txt_myname: text({ ...name, at: [0, 190], size: [176, 36] }),
    com_enemyhead: use<HeadCom>('Common/HeadCom', { at: [584, 84], size: [96, 96] }),
    txt_enemyname: text({ ...name, at: [544, 190], size: [176, 36] }),
  },
  transitions: {
    t0: {
      moves: {
        plaque: drops,
        txt_num: stamp,
        com_myhead: { seconds: 0.3, from: { x: -200 }, ease: 'backOut' },
        txt_myname: { seconds: 0.3, from: { x: -200 }, ease: 'backOut' },
        com_enemyhead: { seconds: 0.3, from: { x: 200 }, ease: 'backOut' },
        txt_enemyname: { seconds: 0.3, from: { x: 200 }, ease: 'backOut' },
        self: { wait: 1.2, seconds: 0.2, to: { alpha: 0 } },
      },
    },
  },
});
