/*
 * Lays out the hub: one button shape, seven buttons made from it in a ring, and the view that sets
 * the ring over background, effect and figure. The table in zhuzhenBtnCon reaches the buttons by
 * the names given here, so both must change together.
 */
import { image, layout, loader, middle, type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { WayToGrow as Way } from './WayToGrow';
import type { zhuzhenBtnCon as Ways } from './zhuzhenBtnCon';

/** Something over its lotus, and its name below the petals. */
export const WayToGrow = layout({
  kind: 'button',
  size: [144, 208],
  pivot: [0.5, 0.5],
  children: {
    icon: loader({ at: [26, 48], size: [92, 92] }),
    slip: image('tab', { at: [22, 158], size: [100, 48] }),
    title: text({ ...look.sign, fontSize: 32, lineHeight: 46, at: [22, 158], size: [100, 48] }),
    redImg: image('dot', { at: [100, 40], hidden: true }),
  },
});

/**
 * Title, icon and place are all that differ between the buttons. The place is the upper left
 * corner: at 288 with a width of 144 the first is centred on 360, the middle of the ring.
 */
const way = (title: string, icon: string, at: Pair) => use<Way>('ZhuZhen/WayToGrow', { title, icon, at });

/** The ways to grow, around the figure that meditates. */
export const zhuzhenBtnCon = layout({
  size: [720, 1280],
  pivot: [0.5, 0.5],
  children: {
    equipBtn: way('装备', 'items/sword-2', [288, 304]),
    soulBtn: way('元神', 'spirits/lotus', [516, 422]),
    yaoLingBtn: way('妖灵', 'imps/drop', [573, 671]),
    fabaoBtn: way('法宝', 'artefacts/lamp', [420, 888]),
    faxiangBtn: way('法相', 'lawforms/fire', [156, 888]),
    lunarMasionBtn: way('星宿', 'items/starchart', [3, 671]),
    shentongBtn: way('神通', 'cards/stop-time', [60, 422]),
  },
});

/**
 * The background runs from -140 to 1420, so it reaches 140 beyond the frame above and below. The
 * top bar stays outside the group that middle makes.
 */
export const ZhuzhenView = layout({
  size: [720, 1280],
  children: {
    ...middle({
      bg: loader({ at: [0, -140], size: [720, 1560], endless: true, pivot: [0.5, 0.5] }),
      spineEff: use<SpineEffComp>('Common/SpineEffComp', { at: [86, 800], untouchable: true }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 860], untouchable: true }),
      item: use<Ways>('ZhuZhen/zhuzhenBtnCon', { at: [0, 0] }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
