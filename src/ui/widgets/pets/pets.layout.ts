import { group, image, layout, listOf, loader, text, use } from '@/layer/layout';
import { CREAM, look } from '@/ui/look';
import { starList } from '../heads/starList.layout';
import type { SpineEffComp } from '../spine/SpineEffComp';
import type { HunDunJieComp as StageBadge } from './HunDunJieComp';

/** The stage of a chaos pet. */
export const HunDunJieComp = layout({
  size: [40, 26],
  controllers: { c1: ['jade', 'silver', 'gold'] },
  children: {
    bg: image('badge-jade', {
      fill: 0,
      when: { c1: { silver: { sprite: 'badge-silver' }, gold: { sprite: 'badge' } } },
    }),
    jieLb: text({ ...look.label, fontSize: 18, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/** Stands on the cards of core pets. */
export const CoreMark = layout({
  size: [48, 48],
  children: {
    disc: image('disc-dark', { fill: 0 }),
    word: text({ ...look.sign, fontSize: 26, lineHeight: 46, color: CREAM, text: '核', fill: 0 }),
  },
});

/** The large card of a pet, which steps out of its frame. Four of the small form stand where three others do. */
export const YiShouCard = layout({
  size: [222, 326],
  pivot: [0.5, 0.5],
  controllers: { form: ['large', 'small'] },
  children: {
    spineComp: use<SpineEffComp>('Common/SpineEffComp', {
      fill: 0,
      pivot: [0.5, 0.5],
      untouchable: true,
      when: { form: { small: { scale: 0.75 } } },
    }),
    viewImg: loader({ left: 8, right: 8, top: 8, bottom: 92, fit: 'stretch' }),
    halo: image('halo', {
      centerX: 0,
      top: 24,
      size: [200, 200],
      when: { form: { small: { size: [150, 150] } } },
    }),
    cardBg: loader({ fill: 0, fit: 'stretch' }),
    groundImg: loader({ left: 16, right: 16, bottom: 86, size: [190, 60] }),
    cardImg: loader({ left: 0, right: 0, top: 45, bottom: 93 }),
    campImg: loader({
      at: [-2, -2],
      size: [52, 52],
      when: { form: { small: { at: [7, 7], size: [40, 40] } } },
    }),
    levelGrooup: group(),
    levelLb: text({ ...look.onPicture, at: [54, 9], group: 'levelGrooup' }),
    qdImg: loader({ right: 10, top: 8, size: [48, 38] }),
    battleImg: image('beings/out', { at: [5, 50] }),
    hxImg: use('Common/CoreMark', { at: [0, 102] }),
    linkImg: image('disc-plain', { at: [-2, 152], size: [52, 52] }),
    head: loader({ at: [7, 161], size: [34, 34] }),
    names: listOf(
      {
        left: 0,
        right: 0,
        bottom: 50,
        size: [222, 36],
        pivot: [0.5, 0.5],
        rows: 'line',
        align: 'middle',
        gap: 6,
        when: { form: { small: { scale: 0.86 } } },
      },
      {
        jobImg: loader({ size: [30, 36] }),
        nameLb: text({ ...look.itemName, fontSize: 28, lineHeight: 36 }),
        jieComp: use<StageBadge>('Common/HunDunJieComp', { size: [48, 30] }),
      },
    ),
    starList: {
      ...starList,
      left: 0,
      right: 0,
      bottom: 20,
      size: [222, 24],
      pivot: [0.5, 0.5],
      scale: 1.4,
      when: { form: { small: { scale: 1.2 } } },
    },
    redImg: image('dot', { right: -6, top: -10, hidden: true }),
  },
});

/**
 * The one cell for a pet. Down its left side stands what the pet is, on the right its grade, its level above and
 * its stars below; the upper right corner is free for the mark of whoever shows it: a tick, a lock, a red dot.
 */
export const YiShouCom = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { lvCtrl: ['plain', 'level'], foot: ['plain', 'counted'] },
  children: {
    gridBg: loader({ fill: 0 }),
    iconImg: loader({ at: [13, 14], size: [86, 86] }),
    realmImg: loader({ at: [-6, -6], size: [40, 40] }),
    hxImg: image('pet-core', { at: [0, 30], size: [32, 32], hidden: true }),
    jieComp: use<StageBadge>('Common/HunDunJieComp', { at: [-2, 34] }),
    head: loader({ at: [2, 60], size: [30, 30] }),
    lvLb: text({
      ...look.onPicture,
      fontSize: 20,
      at: [32, 11],
      size: [44, 26],
      align: 'center',
      show: { lvCtrl: 'level' },
    }),
    strengthImg: loader({
      right: 4,
      top: 44,
      size: [32, 28],
      when: { foot: { counted: { at: [76, 34] } } },
    }),
    starList: { ...starList, when: { foot: { counted: { at: [0, 62] } } } },
    numLb: text({
      ...look.onPicture,
      right: 12,
      bottom: 8,
      size: [88, 28],
      align: 'right',
      show: { foot: 'counted' },
    }),
    maskImg: image('cell-empty', { fill: 0, alpha: 0.6, hidden: true }),
  },
});
