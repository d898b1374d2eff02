/*
 * Builds a ranking view from the common page and parts, adding two headings at one height; only
 * the left one is given words.
 */
import { rankingPage, rankingParts } from '@/activities/container/ranking.layout';
import { layout, text } from '@/layer/layout';
import { look } from '@/ui/look';

const head = { ...look.label, top: 196 } as const;

export const HunDunZmRankView = layout({
  ...rankingPage,
  children: {
    ...rankingParts('', 232),
    titleLb: text({ ...head, text: '排名', left: 84 }),
    titleLb2: text({ ...head, right: 72, align: 'right' }),
  },
});
