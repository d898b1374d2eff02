/*
 * Describes the rules dialog, the skill tips and the reconnect notice, whose classes set the texts
 * and, for the first two, the height. The text of the rules starts 104 from the top and ends 56
 * from the bottom; together these are the 160 that `RuleView` adds as margins, so they must change
 * together.
 */
import { image, layout, listOf, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { SkillComp } from '../heads/SkillComp';

/** The rules of a screen; long ones scroll. */
export const RuleView = layout({
  size: [640, 920],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '规则说明' }),
    page: listOf(
      { left: 48, right: 48, top: 104, bottom: 56, rows: 'down' },
      { ruleLb: text({ ...look.body, markup: true, left: 0, right: 0 }) },
    ),
  },
});

/**
 * The skill cell is 88 wide and ends at 128, so name and type start at 152 beside it and the
 * description at 152 below it.
 */
export const ViewSkillTips = layout({
  size: [560, 360],
  opaque: true,
  children: {
    paper: image('tips', { fill: 0 }),
    skillcomp: use<SkillComp>('Common/SkillComp', { at: [40, 40], untouchable: true }),
    nameLb: text({ ...look.itemName, at: [152, 48] }),
    typeLb: text({ ...look.small, at: [152, 92] }),
    desLb: text({ ...look.body, markup: true, left: 40, right: 40, top: 152 }),
  },
});

/** Turns while the connection is restored. */
export const ReconnectView = layout({
  kind: 'label',
  size: [360, 200],
  opaque: true,
  children: {
    ground: image('tips', { fill: 0 }),
    wheel: image('halo', { centerX: 0, top: 16, size: [128, 128], pivot: [0.5, 0.5] }),
    title: text({ ...look.section, left: 24, right: 24, top: 144, align: 'center' }),
  },
  transitions: {
    turn: { auto: true, moves: { wheel: { seconds: 2, from: { rotation: 0 }, to: { rotation: 360 } } } },
  },
});
