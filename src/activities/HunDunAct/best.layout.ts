/*
 * Places a head and two centred lines below it, all measured from one corner; the second line
 * starts 26 lower, exactly one line height.
 */
import { type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

const line = { ...look.onPicture, fontSize: 20, lineHeight: 26, size: [144, 26], align: 'center' } as const;

/** Who leads; `showBest` fills it. */
export const best = ([left, top]: Pair) => ({
  bestHead: use<HeadCom>('Common/HeadCom', { at: [left + 22, top] }),
  bestLb: text({ ...line, at: [left - 2, top + 100] }),
  scoreLb: text({ ...line, at: [left - 2, top + 126] }),
});
