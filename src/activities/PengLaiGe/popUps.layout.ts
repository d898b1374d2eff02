/*
 * Lays out the event's pop-ups: gifts, ranking, the result of a fight and the pass, with the two
 * kinds of row that the ranking uses. Much is borrowed: row frames come from the Ladder lists, the
 * gains from the battle result, and dialogs and the pass from shared parts, so changes there show
 * up here too. Lists name their cells by package and layout name, so renaming a layout means
 * changing those strings.
 */
import { onOwn, place, placeRow, prizes, rows } from '@/arenas/Ladder/ladderLists';
import { gained } from '@/battle/JieSuan/gained.layout';
import { layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import { tabs } from '@/ui/widgets/parts';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { ComPengLaiGeItem1 as Place } from './ComPengLaiGeItem1';
import type { ComPengLaiGeItem2 as Prize } from './ComPengLaiGeItem2';

/** The master builder stands behind the gifts for those who help. */
export const PengLaiGeLiBaoView = layout({
  size: [720, 1250],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], untouchable: true }),
    meizhoubg: loader({ at: [150, 12], size: [420, 560], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 364, bottom: 0, title: '助力礼包' }),
    list_reward: list<PackRow>('Common/PackRow', { ...rows, at: [54, 460], size: [612, 744] }),
  },
});

/**
 * Spread into a child, this shows it on the c1 page ranks alone. The rewards below are the
 * counterpart, which lets two lists share one place.
 */
const ranks = { show: { c1: 'ranks' } } as const;
const rewards = { show: { c1: 'rewards' } } as const;
/**
 * The position and size come after the spread rows, so they win over values given there. The list
 * ends at 200 + 676 = 876, which leaves 12 above the player's own row at 888.
 */
const inDialog = { ...rows, at: [48, 200], size: [624, 676] } as const;

/**
 * The tabs switch c1, and each page has its list and a fixed row for the player, which stays in
 * view while the list scrolls.
 */
export const PengLaiGeRankView = layout({
  size: [720, 1040],
  controllers: { c1: ['ranks', 'rewards'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '建造排行' }),
    ...tabs(104, 'c1', { btn_rank: '排行榜', btn_yulan: '排行奖励' }),
    list_rank: list<Place>('PengLaiGe/ComPengLaiGeItem1', { ...inDialog, ...ranks }),
    com_self: use<Place>('PengLaiGe/ComPengLaiGeItem1', { ...ranks, at: [48, 888] }),
    list_rewardrank: list<Prize>('PengLaiGe/ComPengLaiGeItem2', { ...inDialog, ...rewards }),
    com_rewardself: use<Prize>('PengLaiGe/ComPengLaiGeItem2', { ...rewards, at: [48, 888] }),
  },
});

/**
 * Children of the shared place come first, so a child added here under the same name would replace
 * one of them. The head ends at 120 + 88 = 208, and the name starts 16 further on.
 */
export const ComPengLaiGeItem1 = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    txt_name: text({ ...look.section, ...onOwn, at: [224, 40] }),
    txt_number: text({ ...look.section, ...onOwn, right: 24, top: 40, align: 'right' }),
  },
});

/**
 * Has the same frame as the row above, so both fit the same list area and the same spot at the
 * bottom.
 */
export const ComPengLaiGeItem2 = layout({ ...placeRow, children: prizes });

/** An immortal's phantom is beaten. */
export const PengLaiGeJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.sign, text: '不打不相识', fontSize: 60, lineHeight: 76, centerX: 0, top: 616 }),
    txt_zhanlin: text({ ...look.body, text: '每次寻仙都计入寻仙战令', centerX: 0, top: 712 }),
    ...gained(808),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '继续寻仙' }),
  }),
});

/** The pass of those who seek immortals. */
export const PengLaiGeZhanLingView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    countLb: text({ ...look.body, text: '累计寻仙', at: [512, 308] }),
    numLb: text({ ...look.section, at: [616, 309] }),
  },
});
