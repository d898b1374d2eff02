/*
 * Lays out a match in two shapes. `MatchSides` is a stage of 720 by 540 whose heads, plates and
 * names mirror each other around the versus picture. Its `bsCtrl` controller has four pages, and
 * `stageImg` changes its sprite with them, keeping its own picture for `preparing`. `meeting` is a
 * bare record of parts and not a layout, so that another layout can spread it among its children.
 */
import type { enemybuzhenPrepares as EnemyTeam } from '@/battle/BuZhen/enemybuzhenPrepares';
import type { playerbuzhenPrepares as OwnTeam } from '@/battle/BuZhen/playerbuzhenPrepares';
import { image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

/** Higher than the screen, so that both sides stand on its ground. */
export const battlefield = { left: 0, right: 0, top: -280, bottom: 0, fit: 'cover' } as const;

/**
 * Shrinks both line-ups alike so that they fit side by side: the enemy's starts at 454 and has 266
 * left up to the edge at 720, which at 0.7 holds 380 of its own units.
 */
const SEATS = 0.7;
/**
 * The pivot in the top left corner keeps that corner at `at` whatever the scale, and `untouchable`
 * leaves the line-ups to be looked at only.
 */
const team = { pivot: [0, 0], scale: SEATS, untouchable: true } as const;

/** Both sides of a match before they fight: who they are, and their line-ups. */
export const MatchSides = layout({
  size: [720, 540],
  opaque: false,
  controllers: { bsCtrl: ['preparing', 'seating', 'betting', 'fighting'] },
  children: {
    playerList: use<OwnTeam>('BuZhen/playerbuzhenPrepares', { ...team, at: [14, 182] }),
    enemyList: use<EnemyTeam>('BuZhen/enemybuzhenPrepares', { ...team, at: [454, 182] }),
    plate0: image('name', { at: [64, 16], size: [244, 80] }),
    plate1: image('name', { at: [412, 16], size: [244, 80] }),
    nameLb0: text({ ...look.section, at: [132, 24], size: [168, 32] }),
    nameLb1: text({ ...look.section, at: [420, 24], size: [168, 32], align: 'right' }),
    powerLb0: text({ ...look.body, fontSize: 22, at: [132, 56], size: [168, 32] }),
    powerLb1: text({ ...look.body, fontSize: 22, at: [420, 56], size: [168, 32], align: 'right' }),
    head0: use<HeadCom>('Common/HeadCom', { at: [8, 0], size: [112, 112] }),
    head1: use<HeadCom>('Common/HeadCom', { at: [600, 0], size: [112, 112] }),
    round: image('battle/round', { at: [256, 72] }),
    jdName: text({ ...look.section, color: CREAM, at: [272, 106], size: [176, 32], align: 'center' }),
    versus: image('battle/versus', { at: [316, 0], size: [88, 88] }),
    stageImg: image('invest-preparing', {
      at: [338, 22],
      size: [44, 44],
      when: {
        bsCtrl: {
          seating: { sprite: 'invest-seating' },
          betting: { sprite: 'invest-betting' },
          fighting: { sprite: 'duel-swords' },
        },
      },
    }),
    jcTime: text({
      ...look.onPicture,
      fontSize: 26,
      lineHeight: 34,
      at: [280, 164],
      size: [160, 68],
      align: 'center',
    }),
    timeLb: use<UILabel>('Common/TextPlate', { at: [226, 474], size: [268, 40], hidden: true }),
  },
});

/**
 * Spread before a label's own fields, so the names replace the height of 28 with 32 while the
 * powers keep it. A name thus reaches from 28 to 60, and the power below it from 64 to 92.
 */
const side = { size: [132, 28] } as const;

/** Who has met whom, with the match's round and its replay. */
export const meeting = {
  card: image('row', { fill: 0 }),
  jdName: text({ ...look.section, fontSize: 22, at: [222, 12], size: [180, 32], align: 'center' }),
  head0: use<HeadCom>('Common/HeadCom', { at: [16, 14] }),
  nameLb0: text({ ...look.section, ...side, at: [124, 28], size: [132, 32] }),
  powerLb0: text({ ...look.small, ...side, at: [124, 64] }),
  nameLb1: text({ ...look.section, ...side, at: [368, 28], size: [132, 32], align: 'right' }),
  powerLb1: text({ ...look.small, ...side, at: [368, 64], align: 'right' }),
  head1: use<HeadCom>('Common/HeadCom', { at: [512, 14] }),
  lookBt: use('Common/PlayBtn', { at: [288, 52] }),
};
