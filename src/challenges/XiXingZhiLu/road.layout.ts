/*
 * Lays out the screen of the journey together with the smaller layouts it is built from: stage,
 * rolling road, walker and ladder row. The main view sets four stages over the scenery, a ladder
 * list whose height of 180 holds three rows of 60, and the road with the challenge button in the
 * foot group. The type arguments of use and list are gone at run time and only the resource string
 * picks the component, so the two have to be changed together. Controllers then choose which parts
 * of a stage are visible.
 */
import { drawing, foot, image, layout, list, loader, type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ComXiXingZhiLuAttr as Leader } from './ComXiXingZhiLuAttr';
import type { ComXiXingZhiLuGuanka as Stage } from './ComXiXingZhiLuGuanka';
import type { ComXiXingzhiluScorll as Road } from './ComXiXingzhiluScorll';
import type { RoadWalker as Walker } from './RoadWalker';

/** Behind the camera of a tall phone the scenery goes on; below it the road covers its end. */
const SCENERY = { at: [0, -64], size: [720, 1560], sinks: 64 / 280 } as const;

/**
 * The point given is where the stage's anchor goes, not its corner: with a size of 140 by 152 and
 * a pivot of 0.5 and 0.875, the stage at 112, 872 has its corner at 42, 739. It takes the same
 * sinks as the scenery, so that stones and painted ground keep together.
 */
const stage = (at: Pair) => use<Stage>('XiXingZhilu/ComXiXingZhiLuGuanka', { at, sinks: SCENERY.sinks });
/**
 * The icon is given without its prefix: 'guide' becomes 'function-guide'.
 */
const round = (at: Pair, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at, title, icon: `function-${icon}` });

/** The next stages on the way to the gate of the west; below them one's own pets walk. */
export const XiXingZhiLuView = layout({
  size: [720, 1280],
  children: {
    sky: drawing({ fill: 0, shape: 'rectangle', color: '#5d9ea2' }),
    img_bg: loader(SCENERY),
    com_guanka0: stage([112, 872]),
    com_guanka1: stage([272, 826]),
    com_guanka2: stage([434, 808]),
    com_guanka3: stage([592, 744]),
    help_btn: round([12, 116], '规则', 'guide'),
    btn_openRank: round([12, 240], '排行', 'ranking'),
    list_rank: list<Leader>('XiXingZhilu/ComXiXingZhiLuAttr', {
      at: [12, 352],
      size: [180, 180],
      rows: 'down',
      selection: 'none',
      opaque: false,
    }),
    btn_jlyl: round([620, 240], '奖励预览', 'rewards'),
    ...foot({
      com_scroll: use<Road>('XiXingZhilu/ComXiXingzhiluScorll', { at: [0, 900] }),
      btn_challenge: use<MainBtn>('Common/MainBtn', { at: [216, 1072], size: [288, 88], title: '挑战' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 88, bottom: 0, title: '西行之路' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * Shared by the layout and both of its pictures. The second picture starts at x 720, just past the
 * clipped edge, so after a shift of one width it stands exactly where the first one was; a new
 * width has to change that 720 too.
 */
const ROAD = [720, 300] as const;

/** A piece of road that rolls by without end. */
export const ComXiXingzhiluScorll = layout({
  size: ROAD,
  clip: true,
  children: {
    img_scroll0: loader({ at: [0, 0], size: ROAD }),
    img_scroll1: loader({ at: [720, 0], size: ROAD }),
    list_hero: list<Walker>('XiXingZhilu/RoadWalker', {
      at: [12, 0],
      size: [696, 166],
      rows: 'across',
      align: 'middle',
      selection: 'none',
      opaque: false,
    }),
  },
});

/**
 * Six of these fill the 696 of the hero list exactly, as 6 times 116 is 696. The figure stands at
 * x 58, half the width.
 */
export const RoadWalker = layout({
  size: [116, 166],
  children: {
    shadow: image('battle/shadow', { centerX: 0, bottom: -8 }),
    figure: use<UIRoleSpine>('Common/UIRoleSpine', { at: [58, 160], scale: 0.5 }),
  },
});

/**
 * Both name texts take this place, since c1 shows only one of them at a time.
 */
const name = { ...look.onPicture, at: [0, 120], size: [140, 28], align: 'center' } as const;
/**
 * Ground, hole and head share this box. Its top of 8 centres it in the ring, which is 112 wide and
 * high: (112 - 96) / 2 = 8.
 */
const face = { centerX: 0, top: 8, size: [96, 96] } as const;

/** A stage on the road; its place is the middle of its stone. */
export const ComXiXingZhiLuGuanka = layout({
  size: [140, 152],
  pivot: [0.5, 0.875],
  anchor: true,
  opaque: false,
  controllers: { c1: ['open', 'passed'], place: ['other', 'next'] },
  children: {
    light: image('halo', { centerX: 0, top: -44, size: [200, 200], show: { place: 'next' } }),
    stone: image('places/west-stop', {
      centerX: 0,
      top: 102,
      when: { c1: { passed: { sprite: 'places/west-stop-on' } } },
    }),
    ground: drawing({ ...face, shape: 'ellipse', color: '#e6f4ea', show: { c1: 'open' } }),
    hole: drawing({ ...face, shape: 'ellipse', show: { c1: 'open' } }),
    img_head: loader({ ...face, show: { c1: 'open' } }),
    ring: image('ring', { centerX: 0, top: 0, size: [112, 112], show: { c1: 'open' } }),
    tick: image('battle/tick', { centerX: 0, top: 80, show: { c1: 'passed' } }),
    txt_guanka0: text({ ...name, show: { c1: 'open' } }),
    txt_guanka1: text({ ...name, show: { c1: 'passed' } }),
  },
});

/** One of the first three on the ladder. */
export const ComXiXingZhiLuAttr = layout({
  size: [180, 60],
  opaque: false,
  children: {
    txt_name: text({ ...look.onPicture, fontSize: 20, lineHeight: 26, at: [4, 0] }),
    txt_desc: text({ ...look.onPicture, fontSize: 20, lineHeight: 26, at: [4, 26] }),
  },
});
