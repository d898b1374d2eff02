import { image, layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { AttrChangeCom as Change } from '@/ui/widgets/growth/AttrChangeCom';
import { closeHint, powerGain } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { FaxiangSkillItem as Skill } from './FaxiangSkillItem';

/** A form is activated, has a new star, or awakens further. */
export const FaxiangSuccView = layout({
  size: [720, 1144],
  opaque: false,
  controllers: { c1: ['active', 'grown'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    leftGrid: use<Skill>('Faxiang/FaxiangSkillItem', {
      at: [184, 572],
      untouchable: true,
      show: { c1: 'grown' },
    }),
    go: image('go', { at: [342, 612], size: [36, 48], show: { c1: 'grown' } }),
    rightGrid: use<Skill>('Faxiang/FaxiangSkillItem', {
      at: [432, 572],
      untouchable: true,
      when: { c1: { active: { at: [308, 572] } } },
    }),
    ...powerGain(736),
    list: list<Change>('Fabao/AttrChangeCom', {
      at: [120, 808],
      size: [480, 200],
      rows: 'down',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    well: image('well', { at: [88, 1024], size: [544, 64] }),
    contentLb: text({
      ...look.body,
      markup: true,
      at: [112, 1032],
      size: [496, 48],
      align: 'center',
      verticalAlign: 'middle',
    }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: { ...closeHint, bottom: -48 },
  },
});
