/*
 * Lays out the ranking dialog of the treasure event and the rows of its two lists. One controller,
 * pageCtrl, switches between the places of the players and the rewards for places. The strip at
 * the foot stays on both pages with the player's own rank, but swaps head, name and value for the
 * goods on the page of rewards.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods, tabs } from '@/ui/widgets/parts';
import type { JuBaoHaoLiRankItem as Place } from './JuBaoHaoLiRankItem';
import type { JuBaoHaoLiRewardItem as Reward } from './JuBaoHaoLiRewardItem';

/**
 * Both lists lie on the same spot, which works because pageCtrl shows one at a time. Six rows of
 * 104 with five gaps of 4 take 644 of the 652.
 */
const rows = {
  at: [32, 196],
  size: [656, 652],
  rows: 'down',
  gap: 4,
  virtual: true,
  selection: 'none',
} as const;
/**
 * Spread into a child, this ties it to one page; a child with neither condition shows on both.
 */
const onRanks = { show: { pageCtrl: 'ranks' } } as const;
const onRewards = { show: { pageCtrl: 'rewards' } } as const;

export const JuBaoHaoLiRankView = layout({
  size: [720, 1000],
  controllers: { pageCtrl: ['ranks', 'rewards'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { at: [8, 0], size: [704, 1000], title: '聚宝排行' }),
    ...tabs(100, 'pageCtrl', { rankTab: '排行榜', rewardTab: '排行奖励' }),
    rankList: list<Place>('KaiFuQingDian/JuBaoHaoLiRankItem', { ...rows, ...onRanks }),
    rewardList: list<Reward>('KaiFuQingDian/JuBaoHaoLiRewardItem', { ...rows, ...onRewards }),
    ...foot({
      own: image('track', { at: [32, 856], size: [656, 108] }),
      myRankLb: text({ ...look.cream, bold: true, at: [36, 893], size: [104, 34], align: 'center' }),
      head: use<HeadCom>('Common/HeadCom', { ...onRanks, at: [156, 868], size: [84, 84] }),
      jinhuaImg: loader({ ...onRanks, at: [252, 890], size: [40, 40] }),
      nameLb: text({ ...look.cream, ...onRanks, bold: true, at: [300, 893] }),
      valueLb: text({
        ...look.cream,
        ...onRanks,
        bold: true,
        at: [512, 893],
        size: [148, 34],
        align: 'right',
      }),
      myRewardList: { ...goods([156, 874], 5), ...onRewards },
    }),
  },
});

/**
 * Medal and number share their centre at 56, 52, the middle of the row's height, and rankCtr shows
 * one of the two. A layout that spreads these parts therefore needs the rankCtr controller as
 * well.
 */
const place = {
  paper: image('row', { fill: 0 }),
  indxeImg: loader({ at: [20, 16], size: [72, 72], show: { rankCtr: 'medal' } }),
  indexLb: text({
    ...look.itemName,
    fontSize: 26,
    at: [4, 33],
    size: [104, 38],
    align: 'center',
    show: { rankCtr: 'number' },
  }),
} as const;

const controllers = { rankCtr: ['medal', 'number'] } as const;

export const JuBaoHaoLiRankItem = layout({
  size: [656, 104],
  controllers,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [124, 10], size: [84, 84] }),
    jinhuaImg: loader({ at: [220, 32], size: [40, 40] }),
    nameLb: text({ ...look.section, at: [268, 36] }),
    valueLb: text({ ...look.section, right: 28, top: 36, align: 'right' }),
  },
});

export const JuBaoHaoLiRewardItem = layout({
  size: [656, 104],
  controllers,
  children: { ...place, rewardList: goods([124, 14], 5) },
});
