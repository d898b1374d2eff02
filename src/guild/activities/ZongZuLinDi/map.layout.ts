/*
 * Describes the map screen, its frame, a row of the standings, a territory and the arrow over the
 * player's post. The map view fills the rows of rankList and the six cities, and which parts of
 * them appear depends on their controllers. Cities are given by the foot of the building, so
 * places can be read off the map's picture without regard to the size of the part.
 */
import { foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { ComZongZuLinDiItem1 as City } from './ComZongZuLinDiItem1';

/** By the foot of its building, which stands so far inside it. */
const city = ([x, y]: Pair) => use<City>('ZongZuLinDi/ComZongZuLinDiItem1', { at: [x - 150, y - 212] });

/**
 * The frame is pinned to all four edges and so follows the size of the screen. tabCtrl is declared
 * without pages here.
 */
export const ZongZuLinDiBaseView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族领地' }),
  },
});

/**
 * Taken from the layout of the row itself, so the renderer in the map view is checked against it,
 * and a renamed part shows up as a type error. The use before the declaration is harmless, as it
 * concerns types alone.
 */
type Score = UIComponent & Fields<typeof GuildScore, UIComponent>;

/**
 * The view fills the cities by number, so com_city0 to com_city5 must run from the upper edge to
 * the lower one, two in a row. The foot [188, 484] becomes the corner [38, 272]. The 150 and 212
 * taken off are the pivot of img_city inside its part: 22 + 128 across and 36 + 176 down.
 */
export const ZongZuLinDiMainView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    help_btn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
    board: image('tips', { at: [8, 124], size: [480, 192] }),
    rankList: list<Score>('ZongZuLinDi/GuildScore', {
      at: [32, 144],
      size: [432, 152],
      rows: 'down',
      selection: 'none',
    }),
    mvpBoard: image('tips', { at: [496, 124], size: [216, 192] }),
    mvpFlag: use<UILabel>('Common/Flag', { at: [560, 106], size: [88, 36], title: 'MVP' }),
    mvpHead: use<HeadCom>('Common/HeadCom', { at: [556, 148] }),
    txt_mvpName: text({ ...look.section, fontSize: 20, at: [504, 262], size: [200, 30], align: 'center' }),
    ...middle({
      com_city0: city([188, 484]),
      com_city1: city([532, 484]),
      com_city2: city([188, 752]),
      com_city3: city([532, 752]),
      com_city4: city([188, 996]),
      com_city5: city([532, 996]),
    }),
    ...foot({
      txt_jifen: use<UILabel>('Common/TextPlate', { at: [16, 1112], size: [240, 44] }),
      txt_tiaozhan: use<UILabel>('Common/TextPlate', { at: [456, 1112], size: [220, 44] }),
      btn_add: use<UIButton>('Common/PlusBtn', { at: [652, 1106] }),
    }),
  },
});

/**
 * Four rows of 38 make exactly the 152 of rankList, so a higher row would no longer fit. Name, bar
 * and points lie side by side: the bar runs from 128 to 328 and the points begin at 334. On the
 * page none the bar goes, while the name stays to read 轮空.
 */
export const GuildScore = layout({
  size: [432, 38],
  controllers: { c1: ['guild', 'none'] },
  children: {
    txt_ghName: text({ ...look.section, fontSize: 22, at: [0, 4], size: [124, 30] }),
    bar: use<UIBar>('Common/PlainBar', { at: [128, 7], size: [200, 24], show: { c1: 'guild' } }),
    txt_ghjifen: text({ ...look.section, fontSize: 22, right: 0, top: 4, size: [98, 30], align: 'right' }),
  },
});

/**
 * Spread into the parts that tell of a holder, so that they come and go together. The plate 无人驻守
 * is tied to the page free instead, and the building shows on both.
 */
const held = { show: { c1: 'held' } } as const;
/**
 * The line height equals the height of the text boxes, so the guild at 224 and the name at 250
 * follow without a gap. The power shares the second line and sets its own alignment after the
 * spread, which would otherwise win.
 */
const line = { ...look.onBar, align: 'left', lineHeight: 26 } as const;

/** A territory, with its holder below the building. */
export const ComZongZuLinDiItem1 = layout({
  kind: 'button',
  size: [300, 308],
  pivot: [0.5, 0.5],
  controllers: { c1: ['free', 'held'], c2: ['high', 'middle', 'own'] },
  children: {
    img_city: loader({ at: [22, 36], size: [256, 240], pivot: [0.5, 176 / 240] }),
    img_jiantou: use('ZongZuLinDi/PostArrow', {
      at: [126, 36],
      when: { c2: { middle: { at: [126, 56] }, own: { at: [126, 70] } } },
    }),
    plate: image('plate', { at: [16, 218], size: [284, 84], ...held }),
    head: use<HeadCom>('Common/HeadCom', { at: [0, 212], ...held }),
    txt_gh: text({ ...line, at: [98, 224], size: [176, 26], ...held }),
    txt_name: text({ ...line, at: [98, 250], size: [124, 26], ...held }),
    powerLb: text({ ...line, at: [220, 250], size: [72, 26], align: 'right', ...held }),
    bar_jindu: use<UIBar>('Common/PlainBar', { at: [96, 278], size: [168, 16], ...held }),
    txt_guaiName: use<UILabel>('Common/TextPlate', {
      at: [78, 232],
      size: [144, 44],
      title: '无人驻守',
      show: { c1: 'free' },
    }),
  },
});

/** Bobs above the territory where the player is. */
export const PostArrow = layout({
  size: [48, 56],
  children: { arrow: image('pieces/post', { at: [0, 0] }) },
  transitions: {
    t0: {
      auto: true,
      moves: {
        arrow: [
          { seconds: 0.8, to: { y: -10 }, ease: 'sineOut' },
          { seconds: 0.8, from: { y: -10 }, ease: 'sineIn' },
        ],
      },
    },
  },
});
