/*
 * Describes the frame view, the library page and the cell of its list as data. The component
 * classes name these layouts and use the children as fields, so renaming a child here breaks the
 * code that reads it. YuanShenView supplies just the frame and the controller whose two pages its
 * class numbers 0 and 1, while gate and sage are exported because the refining page stands in the
 * same scenery. In the library page the spirit list fits its width exactly: five cells of 112,
 * four gaps of 20 and two margins of 8 make 656.
 */
import { drawing, foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look, VEIL } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { YuanShenCom } from '../slots/YuanShenCom';
import type { YuanShenGrid1 as Spirit } from './YuanShenGrid1';

/** The pages bring the scenery, and lie below the frame. */
export const YuanShenView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['refining', 'library'] },
  children: { baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }) },
});

/** Scenery whose gate stands left of its middle. */
export const gate = loader({ fill: 0, right: -65, fit: 'cover' });

/** Who refines the spirits. */
export const sage = use<SpineCom>('Common/SpineCom', { at: [366, 536], untouchable: true });

/** Placed by code: the lower half of their circle passes before the sage. */
const ball = (name: string) =>
  image(`spirits/${name}`, { size: [124, 124], pivot: [0.5, 0.5], anchor: true, untouchable: true });

/**
 * The size is given after the spread of look.small and therefore wins over any size in that style.
 * The titles are fixed texts, unlike the values beside them.
 */
const gainTitle = (title: string, at: Pair) => text({ ...look.small, fontSize: 22, text: title, at });
/**
 * Takes the same corner as its title and moves 60 to the right, so that a pair is placed by one
 * point. At x 40 the value runs from 100 to 208 and is aligned to the right edge, which keeps
 * numbers of different length in line down the column.
 */
const gain = ([x, y]: Pair) =>
  text({ ...look.label, fontSize: 22, at: [x + 60, y], size: [108, 28], align: 'right' });
/**
 * Columns lie 200 apart. A title with its value takes 168 of that, which leaves 32 free; the last
 * value ends at 608, before the lens button at 628.
 */
const [LEFT, CENTRE, RIGHT] = [40, 240, 440];
/**
 * Rows lie 36 apart for values 28 high. The second ends at 748, which keeps it above the tab
 * channel at 764, so a third row would not fit here.
 */
const [FIRST, SECOND] = [684, 720];

/** All spirits by quality, and what their library gives. */
export const ChildYuanShen = layout({
  size: [720, 1280],
  children: {
    bg: gate,
    ...middle({
      ball0: ball('crow'),
      ball1: ball('koi'),
      ball2: ball('hare'),
      ball3: ball('lotus'),
      ball4: ball('fox'),
      ball5: ball('crane'),
      ball6: ball('drum'),
      ball7: ball('cicada'),
      spineComp: sage,
      gmBt: use<IconBtn1>('Common/IconBtn1', { at: [16, 452], title: '共鸣', icon: 'function-bonds' }),
      cjgBt: use<IconBtn1>('Common/IconBtn1', { at: [616, 452], title: '藏经阁', icon: 'function-pagoda' }),
    }),
    helpBt: use('Common/HelpBtn', { at: [16, 28] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 572], size: [704, 592] }),
      levelLb: text({
        ...look.section,
        fontSize: 26,
        at: [40, 616],
        size: [92, 40],
        verticalAlign: 'middle',
      }),
      expBar: use<UIBar>('Common/BarCom0', { at: [136, 620], size: [360, 32] }),
      levelBt: use<ComBtn0>('Common/ComBtn0', { at: [520, 600], size: [160, 72] }),
      gainTitle0: gainTitle('生命', [LEFT, FIRST]),
      attrLb0: gain([LEFT, FIRST]),
      gainTitle1: gainTitle('攻击', [CENTRE, FIRST]),
      attrLb1: gain([CENTRE, FIRST]),
      gainTitle2: gainTitle('物防', [RIGHT, FIRST]),
      attrLb2: gain([RIGHT, FIRST]),
      gainTitle3: gainTitle('法防', [LEFT, SECOND]),
      attrLb3: gain([LEFT, SECOND]),
      gainTitle4: gainTitle('防御', [CENTRE, SECOND]),
      attrLb4: gain([CENTRE, SECOND]),
      gainTitle5: gainTitle('增伤', [RIGHT, SECOND]),
      attrLb5: gain([RIGHT, SECOND]),
      lookBt: use<UIButton>('Common/LensBtn', { at: [628, 692] }),
      channel: image('track', { at: [32, 764], size: [656, 72] }),
      tabList: list<SysTab>('Common/SysTab', { at: [40, 764], size: [640, 72], rows: 'across' }),
      list: list<Spirit>('YuanShen/YuanShenGrid1', {
        at: [32, 840],
        size: [656, 304],
        rows: 'grid',
        perLine: 5,
        gap: [20, 8],
        padding: [8, 8],
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/** A spirit of the library; those that the player lacks are in the dark. */
export const YuanShenGrid1 = layout({
  kind: 'button',
  size: [112, 140],
  pivot: [0.5, 0.5],
  children: {
    comp: use<YuanShenCom>('Common/YuanShenCom', { at: [0, 0], untouchable: true }),
    maskImg: drawing({ at: [14, 13], size: [84, 84], shape: 'ellipse', color: VEIL, alpha: 0.3 }),
    starImg: image('gain', { right: 8, top: 34, size: [28, 28] }),
    activeImg: use('Common/Flag', { at: [20, 76], size: [72, 32], title: '激活' }),
    nameLb: text({ ...look.label, left: -10, right: -10, bottom: 0, size: [132, 28], align: 'center' }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});
