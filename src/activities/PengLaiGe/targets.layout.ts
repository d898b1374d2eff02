/*
 * Lays out the two pages of targets, the player's own and the one named PengLaiGeQuanfuTargetView,
 * with the reward of a round. Both pages build on the same event place and fill their lists with
 * the same kind of row, so a change to that row shows on both.
 */
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, middle, text, use } from '@/layer/layout';
import { goalRow } from '@/shop/LeijiChongZhi/goals.layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { eventPlace } from '../container/eventPlace.layout';
import type { ComPengLaiGeItem4 as Target } from './ComPengLaiGeItem4';
import type { RoundReward as Round } from './RoundReward';

/** The beast makes room for the reward of the round. */
export const PengLaiGeGeRenTargetView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...middle({
      stage: use('Common/Stage', { at: [-14, 172] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [196, 520], scale: [-0.7, 0.7], untouchable: true }),
    }),
    ...foot({
      com_zonglunci: use<Round>('PengLaiGe/RoundReward', { at: [388, 304] }),
      txt_curlunci: text({ ...look.section, fontSize: 26, at: [32, 568], size: [656, 36], align: 'center' }),
      list_reward: list<Target>('PengLaiGe/ComPengLaiGeItem4', { ...rows, at: [32, 612], size: [656, 508] }),
    }),
  },
});

/**
 * The claim button and the text that replaces it share a place, and c1 decides which one shows.
 * The button is centred: 92 on either side of its 136 makes 320.
 */
export const RoundReward = layout({
  size: [320, 224],
  controllers: { c1: ['open', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.label, markup: true, at: [12, 16], size: [296, 28], align: 'center' }),
    list_reward: goods([40, 56], 3),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', {
      at: [92, 144],
      size: [136, 64],
      title: '领取',
      show: { c1: 'open' },
    }),
    claimedLb: text({ ...look.section, text: '已领取', centerX: 0, top: 160, show: { c1: 'claimed' } }),
  },
});

/**
 * Without beast and round reward the list starts higher, at 568 instead of 612, but ends at 1120
 * on both pages.
 */
export const PengLaiGeQuanfuTargetView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({
      list_reward: list<Target>('PengLaiGe/ComPengLaiGeItem4', { ...rows, at: [32, 568], size: [656, 552] }),
    }),
  },
});

/**
 * The row is borrowed from the shop and exported under the name that both lists ask for.
 */
export { goalRow as ComPengLaiGeItem4 };
