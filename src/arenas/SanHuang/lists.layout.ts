/*
 * Lays out the battle reports, the table of merit levels and the pass, together with the rows that
 * the first two repeat. A list names its row by a string such as 'SanHuang/SanHuangReportItem',
 * which has to match the export of that name. Rows place their children from their own corner, so
 * their columns fit the headings of the screen only after the list's offset is added.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import { dialog, onOwn, rows } from '../Ladder/ladderLists';
import type { SanHuangGongdeItem as Level } from './SanHuangGongdeItem';
import type { SanHuangReportItem as Report } from './SanHuangReportItem';

/**
 * The tip starts hidden, so code has to show it when there are no reports. The list is exactly as
 * wide as a row, 640.
 */
export const SanHuangReportView = layout({
  size: [720, 1156],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 16, right: 16, top: 0, bottom: 0, title: '问道战报' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 460, title: '暂无战报', hidden: true }),
    list: list<Report>('SanHuang/SanHuangReportItem', { ...rows, at: [40, 96], size: [640, 1016] }),
  },
});

/**
 * Names run from 132 to 282 and from 358 to 508. The gap between them takes the replay button,
 * which spans 290 to 350.
 */
const side = { size: [150, 32] } as const;
/**
 * Starts 40 after the left edge of its mark, which is 36 wide. The number at 64 ends at 148, just
 * before the next mark at 152.
 */
const moved = { ...look.section, size: [84, 36] } as const;
const [MERIT, ITEM] = ['items/medal', 'items/scroll'];
const mark = (sprite: string, x: number) => image(sprite, { at: [x, 138], size: [36, 36] });

/** What the battle has moved stands below both players. */
export const SanHuangReportItem = layout({
  size: [640, 192],
  controllers: { c1: ['attack', 'defence'] },
  children: {
    card: image('row', { fill: 0 }),
    lefthead: use<HeadCom>('Common/HeadCom', { at: [24, 24] }),
    rightHead: use<HeadCom>('Common/HeadCom', { at: [520, 24] }),
    leftIcon: loader({ at: [6, 4], size: [72, 40] }),
    rightIcon: loader({ at: [562, 4], size: [72, 40] }),
    leftNameLb: text({ ...look.section, ...side, at: [132, 30] }),
    leftZhanLb: text({ ...look.small, ...side, at: [132, 66] }),
    rightNameLb: text({ ...look.section, ...side, at: [358, 30], align: 'right' }),
    rightZhanLb: text({ ...look.small, ...side, at: [358, 66], align: 'right' }),
    stateLb: text({
      ...look.sign,
      text: '进攻',
      fontSize: 30,
      centerX: 0,
      top: 84,
      when: { c1: { defence: { text: '防守' } } },
    }),
    videoBtn: use<UIButton>('SanHuang/ReplayBtn', { centerX: 0, top: 20 }),
    leftMerit: mark(MERIT, 24),
    leftDe1: text({ ...moved, at: [64, 138] }),
    leftItem: mark(ITEM, 152),
    leftDe2: text({ ...moved, at: [192, 138] }),
    rightMerit: mark(MERIT, 376),
    rightDe1: text({ ...moved, at: [416, 138] }),
    rightItem: mark(ITEM, 504),
    rightDe2: text({ ...moved, at: [544, 138] }),
  },
});

/**
 * Placed 20 from the top of a report row, it ends at 80, right above the state text at 84.
 */
export const ReplayBtn = layout({
  kind: 'button',
  size: [60, 60],
  pivot: [0.5, 0.5],
  reach: [88, 88],
  children: {
    disc: image('disc-dark', { fill: 0 }),
    play: image('function-replay', { fill: 14 }),
  },
});

const heading = { ...look.label, size: [160, 28], align: 'center' } as const;
/**
 * The columns are those of the headings less the list's offset of 48: 16, 232 and 448 here stand
 * under 64, 280 and 496.
 */
const value = { ...look.section, ...onOwn, size: [160, 32], align: 'center' } as const;

export const SanHuangGongdeView = layout({
  size: [720, 1020],
  children: {
    baseBg: dialog('功德'),
    shouyiLb: text({ ...look.itemName, fontSize: 26, at: [48, 92], size: [624, 38], align: 'center' }),
    levelLb: text({ ...heading, text: '等级', at: [64, 140] }),
    needLb: text({ ...heading, text: '所需功德', at: [280, 140] }),
    bonusLb: text({ ...heading, text: '收益加成', at: [496, 140] }),
    list: list<Level>('SanHuang/SanHuangGongdeItem', { ...rows, at: [48, 176], size: [624, 808] }),
  },
});

/**
 * The page yes gives the row another paper, to set the player's own level apart.
 */
export const SanHuangGongdeItem = layout({
  size: [624, 72],
  controllers: { own: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0, when: { own: { yes: { sprite: 'track' } } } }),
    indexLb: text({ ...value, at: [16, 20] }),
    numLb: text({ ...value, at: [232, 20] }),
    shouyiLb: text({ ...value, at: [448, 20] }),
  },
});

/**
 * The panel comes first, so that both texts lie on top of it. The caption is fixed, while numLb
 * gets the merit counted for the pass from the view.
 */
export const SanHuangZlView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    zhanling: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    countLb: text({ ...look.body, text: '累计功德', at: [512, 308] }),
    numLb: text({ ...look.section, at: [616, 309] }),
  },
});
