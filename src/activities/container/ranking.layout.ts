/*
 * Builds the page of an event's ranking: a list of places above the player's own row, with two
 * buttons to switch from ranks to rewards.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { layout, list, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { tabs } from '@/ui/widgets/parts';
import type { EventRankRow as Place } from './EventRankRow';

export const rankingPage = { size: [720, 1040], controllers: { tab: ['ranks', 'rewards'] } } as const;

/** Who leads in an event, and what the places bring. */
export const rankingParts = (title: string, listTop = 200) => ({
  baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title }),
  ...tabs(104, 'tab', { rankBtn: '排行榜', rewardBtn: '排行奖励' }),
  list: list<Place>('Common/EventRankRow', { ...rows, at: [48, listTop], size: [624, 876 - listTop] }),
  ownItem: use<Place>('Common/EventRankRow', { at: [48, 888] }),
});

/**
 * For a page that adds nothing. Others can spread the page and its parts; the list ends at 876
 * wherever it starts, 12 above the own row.
 */
export const ranking = (title: string) => layout({ ...rankingPage, children: rankingParts(title) });
