/*
 * Describes the looks of the tab buttons from shared parts: a slip that shows only while the tab
 * is selected, a title, and a dot that starts hidden. All are radio buttons with a `selected`
 * controller, whose page `yes` shows the slip and turns a title's color from CREAM to INK.
 */
import { image, layout, loader, text } from '@/layer/layout';
import { CREAM, INK, look } from '@/ui/look';

const selected = { controllers: { selected: ['no', 'yes'] } } as const;

/** The slip of paper under the chosen tab. */
const slip = image('tab', { fill: 4, show: { selected: 'yes' } });
const dot = image('dot', { right: 0, top: -4, hidden: true });

const title = text({
  ...look.tab,
  color: CREAM,
  align: 'center',
  verticalAlign: 'middle',
  left: 8,
  right: 8,
  top: 0,
  bottom: 0,
  when: { selected: { yes: { color: INK } } },
});

const tab = { kind: 'button', toggle: 'radio', size: [160, 80], pivot: [0.5, 0.5], ...selected } as const;
const titled = { ...tab, children: { slip, title, redImg: dot } } as const;

/** Tabs on a jade channel, of several widths. */
export const SysTab = layout(titled);
export const TabBtn0 = layout(titled);
/**
 * A size after the spread replaces the one from `tab`; the title, held 8 from either side, becomes
 * 216 - 16 = 200 wide.
 */
export const TabBtn1 = layout({ ...titled, size: [216, 80] });
export const TabBtn3 = layout({ ...titled, size: [128, 80] });

/**
 * The dot is named `redimg` here but `redImg` in the other tabs, so code must use the name that
 * fits the layout.
 */
const narrow = { ...tab, size: [128, 72], children: { slip, title, redimg: dot } } as const;

export const TabBtn4 = layout(narrow);
export const TabBtn5 = layout({ ...narrow, size: [160, 72] });
export const TabBtn6 = layout({ ...narrow, size: [216, 72] });

/** An activity's picture as a tab. */
export const RechargeBtn = layout({
  ...tab,
  size: [112, 112],
  children: {
    slip: image('tab', { fill: 2, show: { selected: 'yes' } }),
    disc: image('disc', { fill: 12 }),
    loader_icon: loader({ fill: 28 }),
    redImg: image('dot', { right: 2, top: 2, hidden: true }),
  },
});

/** A camp's emblem as a tab. */
export const CampTab = layout({
  ...tab,
  size: [112, 72],
  children: {
    slip,
    campImg: loader({ centerX: 0, centerY: 0, size: [60, 60] }),
    redImg: image('dot', { right: 20, top: -2, hidden: true }),
  },
});
