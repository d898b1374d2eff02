import { onOwn, place, placeRow, rows } from '@/arenas/Ladder/ladderLists';
import { layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRow } from '@/shop/LeijiChongZhi/goals.layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import { goods, tabs } from '@/ui/widgets/parts';
import type { NorthFishFeedRankItem as Place } from './NorthFishFeedRankItem';
import type { NorthFishFeedRewardItem as Step } from './NorthFishFeedRewardItem';

/** Who brings the gifts stands behind the paper. */
export const NorthFishFeedGiftView = layout({
  size: [720, 1250],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], untouchable: true }),
    giver: loader({ at: [150, 12], size: [420, 560], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 284, bottom: 0, title: '饲鲲礼包' }),
    list: list<PackRow>('Common/PackRow', { ...rows, at: [54, 380], size: [612, 824] }),
  },
});

/** The creature of the present stage rises from the rewards of its growth. */
export const NorthFishFeedRewardView = layout({
  size: [720, 1120],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], scale: 0.86, untouchable: true }),
    creature: loader({ at: [150, 30], size: [420, 300], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 264, bottom: 0, title: '进阶奖励' }),
    list: list<Step>('NorthFish/NorthFishFeedRewardItem', { ...rows, at: [32, 360], size: [656, 720] }),
  },
});

export { goalRow as NorthFishFeedRewardItem };

const ranking = (title: string) =>
  layout({
    size: [720, 1040],
    controllers: { tab: ['ranks', 'rewards'] },
    children: {
      baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title }),
      ...tabs(104, 'tab', { rankBtn: '排行榜', rewardBtn: '排行奖励' }),
      list: list<Place>('NorthFish/NorthFishFeedRankItem', { ...rows, at: [48, 200], size: [624, 676] }),
      ownItem: use<Place>('NorthFish/NorthFishFeedRankItem', { at: [48, 888] }),
    },
  });

export const NorthFishFeedRankView = ranking('成长排行');
export const NorthFishChallgeRankView = ranking('试炼排行');

const onRanks = { show: { c1: 'rank' } } as const;

export const NorthFishFeedRankItem = layout({
  ...placeRow,
  controllers: { ...placeRow.controllers, c1: ['rank', 'reward'] },
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { ...onRanks, at: [120, 12], size: [88, 88] }),
    nameLb: text({ ...look.section, ...onOwn, ...onRanks, at: [224, 40] }),
    scoreLb: text({ ...look.section, ...onOwn, ...onRanks, right: 24, top: 40, align: 'right' }),
    rewardList: { ...goods([136, 18], 4), show: { c1: 'reward' } },
  },
});
