/*
 * Lays out the main window of the towers and the card that stands for one of them. The background
 * covers the whole window, while the row of buttons and the five cards form one group in `foot`. A
 * card is itself a button, and its c1 shows either the plate with the opening time or the
 * challenge button in the same spot at the right. Its rewards are a full-size strip scaled to 60 /
 * 112.
 */
import { foot, image, layout, list, listOf, loader, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ComSiXiangTaItem4 as TowerCard } from './ComSiXiangTaItem4';

/**
 * No position is given, since the row that holds these buttons arranges them.
 */
const way = (title: string, icon: string) => use<IconBtn1>('Common/IconBtn1', { title, icon });
/**
 * A card is 154 high, so a step of 162 leaves 8 between two. Place 0 starts at 344, 16 below the
 * row of buttons, and place 4 at 992, ending at 1146 of 1280.
 */
const card = (place: number) =>
  use<TowerCard>('SiXiangTa/ComSiXiangTaItem4', { at: [16, 344 + 162 * place] });

/** The five towers under the night sky; a taller phone shows more of that. */
export const SiXiangTaMainView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    topItem: use<UITopItem>('Common/UITopItem'),
    btn_help: use<IconBtn1>('Common/IconBtn1', { at: [12, 116], title: '规则', icon: 'function-guide' }),
    ...foot({
      ways: listOf(
        {
          at: [16, 224],
          size: [688, 104],
          rows: 'across',
          align: 'middle',
          gap: 56,
          selection: 'none',
          opaque: false,
        },
        {
          btn_guanxing: way('观星', 'symbols-gaze'),
          btn_guanxingzhanlin: way('观星战令', 'function-records'),
          btn_zhuli: way('助拳', 'symbols-help'),
          btn_xingxiu: way('星宿', 'symbols-stars'),
        },
      ),
      com_item0: card(0),
      com_item1: card(1),
      com_item2: card(2),
      com_item3: card(3),
      com_item4: card(4),
    }),
  },
});

/** A tower, its lord before it. */
export const ComSiXiangTaItem4 = layout({
  kind: 'button',
  size: [688, 154],
  pivot: [0.5, 0.5],
  controllers: { c1: ['closed', 'open'] },
  children: {
    paper: image('row', { fill: 0 }),
    img_ta: loader({ at: [10, 10], size: [668, 134] }),
    img_taName: loader({ at: [236, 14], size: [158, 62] }),
    list_reward: list<GridCom>('Common/GridCom', {
      at: [240, 76],
      size: [360, 112],
      scale: 60 / 112,
      rows: 'across',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
    txt_time: use<UILabel>('Common/TextPlate', {
      right: 24,
      centerY: 0,
      size: [176, 44],
      show: { c1: 'closed' },
    }),
    btn_challeng: use<ComBtn0>('Common/ComBtn0', {
      right: 28,
      centerY: 0,
      size: [152, 72],
      title: '挑 战',
      show: { c1: 'open' },
    }),
    redImg: image('dot', { right: 4, top: -4, hidden: true }),
  },
});
