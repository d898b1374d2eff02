/*
 * Lays out the settlement of a run: the waves reached on a bar with three nodes, then two headed
 * lists of goods, then the buttons. Helpers fix the columns, so the sections differ only in their
 * tops. The text for a run without rewards lies over the middle of the second list and shows only
 * on the page 'none' of c1.
 */
import { image, layout, list, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { WaveNode as Node } from './WaveNode';

/**
 * The y of 0 is a placeholder that both headings override. From x 160 a width of 400 is centred in
 * 720.
 */
const heading = { ...look.section, at: [160, 0], size: [400, 32], align: 'center' } as const;
/**
 * A margin of 56 on both sides leaves 608 of the 720.
 */
const goods = (top: number) =>
  list<GridCom>('Common/GridCom', {
    at: [56, top],
    size: [608, 112],
    rows: 'across',
    align: 'middle',
    gap: 10,
    selection: 'none',
    opaque: false,
  });
/**
 * A pair of lines for the two sides of a heading, each 56 from its edge.
 */
const rules = (top: number) =>
  [image('rule-l', { at: [56, top] }), image('rule-r', { right: 56, top })] as const;
/**
 * The tops lie 8 below those of the headings, 736 and 904; move them together.
 */
const [nodesLeft, nodesRight] = rules(744);
const [runLeft, runRight] = rules(912);

/** The first of the waves' bar that the node of the last wave lets free. */
const BAR = { at: [316, 670], size: [336, 32] } as const;
/**
 * Puts the middle of a node 314 times the share from the bar's left end: for 0.5 the corner is at
 * 445 and, with half of 56 added, the middle at 473, which is 316 + 157. The shares 0.5, 0.75 and
 * 1 are waves 6, 9 and 12 of 12.
 */
const node = (share: number) => use<Node>('XiXingZhilu/WaveNode', { at: [288 + 314 * share, 658] });

/** How far a run went, and what it brought: stands on the paper of the result. */
export const XiXingZhiLuJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { c1: ['rewards', 'none'] },
  children: middle({
    txt_desc: text({ ...look.sign, fontSize: 44, at: [56, 582], size: [608, 56] }),
    img_dangqianboshu: text({ ...look.sign, fontSize: 34, text: '当前波数', at: [56, 658], align: 'left' }),
    txt_jindu: use<UILabel>('Common/TextPlate', { at: [206, 664], size: [92, 44] }),
    bar_jindu: use<UIBar>('Common/PlainBar', BAR),
    node0: node(0.5),
    node1: node(0.75),
    node2: node(1),
    nodesLeft,
    nodesRight,
    txt_passdesc: text({ ...heading, at: [160, 736] }),
    rewardList0: goods(776),
    runLeft,
    runRight,
    txt_desc1: text({ ...heading, text: '本次获得奖励', at: [160, 904] }),
    rewardList1: goods(944),
    noneLb: text({
      ...look.body,
      text: '本次没有新的奖励',
      at: [56, 982],
      size: [608, 34],
      align: 'center',
      show: { c1: 'none' },
    }),
    btn_return: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '返回' }),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '确定' }),
  }),
});

/** A node on the waves' bar. */
export const WaveNode = layout({
  kind: 'label',
  size: [56, 56],
  controllers: { state: ['ahead', 'passed'] },
  children: {
    disc: image('disc', { fill: 0 }),
    title: text({
      ...look.section,
      fontSize: 22,
      fill: 0,
      align: 'center',
      verticalAlign: 'middle',
      show: { state: 'ahead' },
    }),
    tick: image('battle/tick', { centerX: 0, centerY: 0, size: [36, 36], show: { state: 'passed' } }),
  },
});
