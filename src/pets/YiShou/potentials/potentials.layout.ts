/*
 * Lays out the potentials page as two nested lists: tiers run down the page, and the options of a
 * tier run across it. The children's names are the fields that the component classes use, so a new
 * name has to be given in both places. Five tiers of 132 with four gaps of 8 come to 692, just the
 * height of the outer list.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import { stars } from '@/ui/widgets/parts';
import type { PotentialTier as Tier } from './PotentialTier';
import type { YsPotentialSkillItem as Potential } from './YsPotentialSkillItem';

/** What a pet may choose with its late stars, and what the chosen one does. */
export const YiShouPotentialSkin = layout({
  size: [656, 960],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '潜能' }),
    paper: image('row', { at: [32, 100], size: [592, 124] }),
    disc: image('disc-dark', { at: [48, 114], size: [96, 96] }),
    skillIcon: loader({ at: [66, 132], size: [60, 60] }),
    nameLb: text({ ...look.itemName, at: [164, 112], size: [440, 40] }),
    desLb: text({ ...look.body, at: [164, 154], size: [440, 64] }),
    list: list<Tier>('YiShou/PotentialTier', {
      at: [32, 236],
      size: [592, 692],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/** One of four can be chosen. */
export const PotentialTier = layout({
  size: [592, 132],
  children: {
    shade: image('well', { fill: 0, alpha: 0.35 }),
    starList: stars([10, 34], 146, 31),
    nameLb: text({ ...look.label, at: [8, 72], size: [150, 30], align: 'center' }),
    list: list<Potential>('YiShou/YsPotentialSkillItem', {
      at: [168, 18],
      size: [416, 96],
      rows: 'across',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
  },
});

/**
 * The three states are the strings that the class assigns to selectedPage. selImg stands outside
 * them because it marks the option being read, which may be locked as well, and the tier switches
 * it. Four cells of 96 with three gaps of 8 take 408 of the 416 in a tier.
 */
export const YsPotentialSkillItem = layout({
  kind: 'button',
  size: [96, 96],
  pivot: [0.5, 0.5],
  controllers: { state: ['locked', 'open', 'chosen'] },
  children: {
    skillComp: use<SkillComp>('Common/SkillComp', {
      at: [4, 4],
      untouchable: true,
      when: { state: { locked: { greyed: true, alpha: 0.7 } } },
    }),
    maskGroup: image('beings/lock', { at: [32, 28], size: [34, 40], show: { state: 'locked' } }),
    selImg: image('cell-on', { fill: -4, hidden: true }),
    boxBt: image('check', {
      right: 0,
      top: 0,
      size: [36, 36],
      show: { state: ['open', 'chosen'] },
      when: { state: { chosen: { sprite: 'check-on' } } },
    }),
  },
});
