/*
 * Describes the build of the small widgets for portraits, stars, skills, titles and renown; their
 * classes fill the named children with data. A text with `show` appears on one page of a
 * controller: the level of a portrait on "level", that of a skill on "talent". Sizes depend on
 * each other: a skill's icon is inset by 18 in a cell of 88, which leaves 52, the size at which
 * its glyph is drawn.
 */
import { drawing, image, layout, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { SpineEffComp } from '../spine/SpineEffComp';

/** A player's portrait in its frame. */
export const HeadCom = layout({
  size: [96, 96],
  pivot: [0.5, 0.5],
  controllers: { stateCtrl: ['level', 'plain'] },
  children: {
    ground: drawing({ fill: 9, shape: 'ellipse', color: '#dfeee2' }),
    hole: drawing({ fill: 9, shape: 'ellipse' }),
    headImg: loader({ fill: 9, fit: 'cover' }),
    frameImg: loader({ fill: 0 }),
    levelLb: text({
      ...look.onPicture,
      fontSize: 20,
      left: 0,
      right: 0,
      bottom: -6,
      size: [96, 28],
      align: 'center',
      show: { stateCtrl: 'level' },
    }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/** One star of a row. */
export const StarComp = layout({
  size: [24, 24],
  pivot: [0.5, 0.5],
  children: {
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [12, 12], scale: 0.5, untouchable: true }),
    starIcon: loader({ fill: 0 }),
  },
});

/** A skill or a talent; a tap explains it. */
export const SkillComp = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  controllers: { skillCtrl: ['plain', 'attack', 'skill', 'talent', 'chaos'] },
  children: {
    disc: image('disc-dark', { fill: 0 }),
    skillIcon: loader({ fill: 18 }),
    levelLb: text({
      ...look.onPicture,
      fontSize: 20,
      left: 0,
      right: 0,
      bottom: -8,
      size: [88, 28],
      align: 'center',
      show: { skillCtrl: 'talent' },
    }),
  },
});

/**
 * `TitleComp.setData` loads its picture into `imgTitle` by that name, so the child cannot be
 * renamed here alone.
 */
export const TitleComp = layout({
  size: [240, 72],
  pivot: [0.5, 0.5],
  children: { imgTitle: loader({ fill: 0 }) },
});

/** How far the player has come on the path of evolution. */
export const RenownComp = layout({
  size: [120, 48],
  pivot: [0.5, 0.5],
  children: { imgRenown: loader({ fill: 0 }) },
});
