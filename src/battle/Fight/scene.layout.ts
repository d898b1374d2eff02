/*
 * Puts the whole battle page together: the field at the bottom, then the sums of damage and
 * healing, the top and foot bars, the scrolls with names, the opening banners and the loading
 * ring. What appears only at times starts hidden and has to be shown by the code that uses it. The
 * transitions move single parts: `t0` turns the ring once in a second, `t1` and `t2` slide the two
 * side scrolls, and `t3` lets the skill's name spring up in 0.3 seconds and then holds it for 0.7.
 */
import { group, image, layout, text, use } from '@/layer/layout';
import { DESIGN } from '@/layer/stage/UIRoot';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { FightField as Field } from './FightField';
import type { FightFoot as Foot } from './FightFoot';
import type { FightStartDianFengduijueEff as DuelBanner } from './FightStartDianFengduijueEff';
import type { FightStartEff as Banner } from './FightStartEff';
import type { FightTop as Top } from './FightTop';

/** A scroll with the name of a skill; its place is the middle of its foot. */
export const FightSkillName = layout({
  kind: 'label',
  size: [304, 88],
  pivot: [0.5, 1],
  anchor: true,
  children: {
    scroll: image('battle/skill', { fill: 0 }),
    title: text({ ...look.sign, fontSize: 48, letterSpacing: 4, left: 40, right: 40, top: 8, bottom: 8 }),
  },
});

/**
 * Shared by both sums, which differ in their font. They lie in the same place, as do their bars,
 * so showing both groups at once would print one over the other.
 */
const sum = { fontSize: 56, lineHeight: 72, letterSpacing: -16, size: [230, 72], pivot: [0, 0.5] } as const;
/**
 * Starts 100 to the left of the number, at 212 against 312, which is the room the caption has.
 */
const label = { ...look.cream, bold: true, left: 212, bottom: 262 } as const;

/** The field, and what stands over it. */
export const FightSkin = layout({
  size: [DESIGN.width, DESIGN.height],
  opaque: true,
  children: {
    field: use<Field>('Fight/FightField', { centerX: 0, centerY: 0 }),
    dmgGroup: group({ hidden: true }),
    dmgBar: image('ink', { left: 150, bottom: 244, size: [420, 72], group: 'dmgGroup' }),
    dmgName: text({ ...label, text: '总伤害', group: 'dmgGroup' }),
    dmgLb: text({ ...sum, font: 'Fight/DmgFont', left: 312, bottom: 244, group: 'dmgGroup' }),
    cureGroup: group({ hidden: true }),
    cureBar: image('ink', { left: 150, bottom: 244, size: [420, 72], group: 'cureGroup' }),
    cureName: text({ ...label, text: '总治疗', group: 'cureGroup' }),
    cureLb: text({ ...sum, font: 'Fight/CureFont', left: 312, bottom: 244, group: 'cureGroup' }),
    top: use<Top>('Fight/FightTop'),
    /** Above the dock, by which one may leave for another home. */
    foot: use<Foot>('Fight/FightFoot', { left: 0, bottom: 156 }),
    skillName: use<UILabel>('Fight/FightSkillName', { hidden: true }),
    fabaoImg0: use<UILabel>('Fight/FightSkillName', { at: [152, 320], hidden: true }),
    fabaoImg1: use<UILabel>('Fight/FightSkillName', { at: [568, 320], hidden: true }),
    m_startEffect: use<Banner>('Fight/FightStartEff', { centerX: 0, centerY: -88, hidden: true }),
    m_dfdjstartEffect: use<DuelBanner>('Fight/FightStartDianFengduijueEff', {
      centerX: 0,
      centerY: -88,
      hidden: true,
    }),
    loadImage: image('ring', { centerX: 0, centerY: 0, pivot: [0.5, 0.5], hidden: true }),
  },
  transitions: {
    t0: { moves: { loadImage: { seconds: 1, to: { rotation: 360 } } } },
    t1: { moves: { fabaoImg0: slide(-320) } },
    t2: { moves: { fabaoImg1: slide(320) } },
    t3: {
      moves: {
        skillName: [
          { seconds: 0.3, from: { scale: 0.8 }, ease: 'backOut' },
          { wait: 0.7, seconds: 0 },
        ],
      },
    },
  },
});

/**
 * Brings a scroll in, holds it and takes it out the way it came, in 0.25 + 0.9 + 0.2 = 1.35
 * seconds. The sign of `x` sets the side: the left scroll gets -320, the right one 320.
 */
function slide(x: number) {
  return [
    { seconds: 0.25, from: { x }, ease: 'cubicOut' },
    { wait: 0.9, seconds: 0.2, to: { x }, ease: 'cubicIn' },
  ] as const;
}
