/*
 * Lays out the reward window with its two tabs, one for the nodes of the stages and one for the
 * daily reward. The controller c1 switches between them, and the parts of either tab share the
 * same area, so each needs its condition or a group that has one. The rows of both lists show
 * their rewards through the same helper for small cells.
 */
import { group, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { tabs } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXiXingZhiLuyulan as Day } from './ComXiXingZhiLuyulan';
import type { ComXiXingZhiLuyulan1 as Nodes } from './ComXiXingZhiLuyulan1';

/**
 * The side of a cell before scaling. Three cells take 360 with their gaps, about 245 at the scale
 * of 0.68.
 */
const CELL = 112;
/** Small cells that tell whether they are claimed. */
const cells = (at: readonly [number, number], count: number, scale = 0.68) =>
  list<GridComStatue>('Common/GridComStatue', {
    at,
    size: [count * (CELL + 8), CELL],
    scale,
    rows: 'across',
    gap: 8,
    selection: 'none',
    opaque: false,
  });

/**
 * Spread last into both lists, so a key given here wins over one written before it.
 */
const rows = { rows: 'down', gap: 8, virtual: true, selection: 'none' } as const;
const nodes = { show: { c1: 'nodes' } } as const;
/**
 * The group today carries this condition for the parts that name it, so they do not repeat it.
 */
const days = { show: { c1: 'days' } } as const;
/**
 * In a row of 656 the button begins at 500. The number beside it moves to 418 and ends at 484
 * while the node is ready; otherwise it takes the button's place.
 */
const claim = { right: 20, centerY: 0, size: [136, 72], title: '领 取' } as const;

/**
 * The heights fit whole rows: six nodes of 112 with gaps of 8 make 712, five days of 100 make 532.
 * The next reward and the text for a cleared difficulty stand in one place, and c1 does not choose
 * between them.
 */
export const XiXingZhiLuRewardPreview = layout({
  size: [720, 1160],
  opaque: false,
  controllers: { c1: ['nodes', 'days'] },
  children: {
    sun: use('Common/Sun', { at: [203, 0], scale: 0.75, untouchable: true }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 262], scale: 0.9, untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 220, bottom: 0, title: '奖励预览' }),
    ...tabs(312, 'c1', { btn_shoutong: '节点奖励', btn_meire: '每日奖励' }),
    list_shoutong: list<Nodes>('XiXingZhilu/ComXiXingZhiLuyulan1', {
      ...nodes,
      at: [32, 404],
      size: [656, 712],
      ...rows,
    }),
    today: group(days),
    well: image('well', { at: [32, 404], size: [656, 168], group: 'today' }),
    todayLb: text({ ...look.section, text: '今日奖励', at: [52, 414], group: 'today' }),
    list_meirereward0: { ...cells([52, 454], 2, 0.9), group: 'today' },
    nextLb: text({ ...look.section, text: '下一关', at: [308, 414], group: 'today' }),
    list_meirereward1: { ...cells([308, 458], 2, 0.8), group: 'today' },
    txt_tongguan: text({ ...look.body, text: '本难度已通关', at: [308, 486], group: 'today' }),
    img_touch: use<ComBtn0>('Common/ComBtn0', {
      at: [528, 462],
      size: [136, 72],
      title: '领 取',
      group: 'today',
    }),
    list_meirereward: list<Day>('XiXingZhilu/ComXiXingZhiLuyulan', {
      ...days,
      at: [32, 584],
      size: [656, 532],
      ...rows,
    }),
  },
});

/** The nodes of a stage. */
export const ComXiXingZhiLuyulan1 = layout({
  size: [656, 112],
  controllers: { state: ['ready', 'ahead', 'taken'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_guankaId: text({ ...look.itemName, at: [20, 37], size: [110, 38] }),
    list_itemReward: cells([136, 18], 3),
    txt_lingquNum: text({
      ...look.small,
      at: [496, 42],
      size: [140, 28],
      align: 'right',
      when: { state: { ready: { at: [418, 28], size: [66, 56] } } },
    }),
    img_touch: use<ComBtn0>('Common/ComBtn0', { ...claim, show: { state: 'ready' } }),
  },
});

/** What a stage brings every day. */
export const ComXiXingZhiLuyulan = layout({
  size: [656, 100],
  children: {
    paper: image('row', { fill: 0 }),
    txt_guankaId: text({ ...look.itemName, at: [20, 31], size: [120, 38] }),
    img_me: use<UILabel>('Common/Flag', { at: [148, 32], size: [72, 36], title: '当前' }),
    list_itemReward: cells([464, 12], 2),
  },
});
