/*
 * Lays out the two windows that celebrate a success: one shows a unit with its changed attributes,
 * the other a skill before and after with a text and a row of things. Both put their content on
 * the same paper and close with the same reward piece and hint.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { AttrChangeCom as Change } from '@/ui/widgets/growth/AttrChangeCom';
import { closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { ShenTongSkill as Skill } from './ShenTongSkill';
import type { ShenTongStarItem as Thing } from './ShenTongStarItem';

/**
 * Tied to all four edges instead of having a size, so it stretches with its window: 476 high in
 * the one of 1000, 540 in the one of 1064. Content has to start below 516.
 */
const paper = image('pop', { left: 32, right: 32, top: 516, bottom: 8 });
/**
 * Spread last in both windows, after the content.
 */
const celebration = { comp: use<RewardComp>('Reward/RewardComp'), hint: closeHint };

/** A unit is activated, or has a new star. */
export const ShenTongSuccStarView = layout({
  size: [720, 1000],
  opaque: false,
  children: {
    paper,
    unit: use<Thing>('ShenTong/ShenTongStarItem', { at: [298, 580] }),
    list: list<Change>('Fabao/AttrChangeCom', {
      at: [120, 756],
      size: [480, 200],
      rows: 'down',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    ...celebration,
  },
});

/** The skill of an ability has risen. */
export const ShenTongSuccSkillView = layout({
  size: [720, 1064],
  opaque: false,
  children: {
    paper,
    skill1: use<Skill>('ShenTong/ShenTongSkill', { at: [184, 588], untouchable: true }),
    go: image('go', { at: [342, 620], size: [36, 48] }),
    skill2: use<Skill>('ShenTong/ShenTongSkill', { at: [424, 588], untouchable: true }),
    well: image('well', { at: [88, 724], size: [544, 100] }),
    contentLb: text({
      ...look.body,
      markup: true,
      at: [112, 730],
      size: [496, 88],
      align: 'center',
      verticalAlign: 'middle',
    }),
    list: list<Thing>('ShenTong/ShenTongStarItem', {
      at: [72, 844],
      size: [576, 156],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    ...celebration,
  },
});
