/*
 * Lays out the ability page, the dialog for choosing a pet, and the buttons that their lists and
 * places repeat. The child names are what the view classes use to reach the parts, so renaming one
 * here breaks the code there. Controllers carry the state: c1 of the page moves role1 to the
 * centre for one holder or for all, at 210 = (720 - 300) / 2, and shows role2 for two. The pair
 * then spans 52 to 352 and 368 to 668, which leaves 52 on either side. Dots start hidden until
 * code turns them on.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { stars } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ShenTongCard as Card } from './ShenTongCard';
import type { ShenTongGrid as Pet } from './ShenTongGrid';
import type { ShenTongPao as Unit } from './ShenTongPao';
import type { ShenTongRole as Holder } from './ShenTongRole';
import type { ShenTongSkill as Skill } from './ShenTongSkill';

/** Who holds the chosen ability stands above its units and the cards of all. */
export const ShenTongView = layout({
  size: [720, 1280],
  controllers: { c1: ['all', 'one', 'two'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      // Two holders look at each other.
      role1: use<Holder>('ShenTong/ShenTongRole', {
        at: [52, 232],
        scale: [-1, 1],
        when: { c1: { all: { at: [210, 232] }, one: { at: [210, 232] } } },
      }),
      role2: use<Holder>('ShenTong/ShenTongRole', { at: [368, 232], show: { c1: 'two' } }),
      // What there is to win, as long as nobody can hold it.
      prizeGro: group(),
      prizeHalo: image('halo', { at: [210, 92], size: [300, 300], group: 'prizeGro' }),
      prize: use<Card>('ShenTong/ShenTongCard', { at: [286, 138], untouchable: true, group: 'prizeGro' }),
    }),
    helpBtn: use('Common/HelpBtn', { at: [16, 28] }),
    drawBtn: use<IconBtn1>('Common/IconBtn1', { at: [16, 136], title: '研习', icon: 'function-guide' }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 560], size: [704, 604] }),
      skillBtn: use<Skill>('ShenTong/ShenTongSkill', { at: [40, 584] }),
      nameLb: text({ ...look.sign, at: [172, 576], size: [500, 56], align: 'left' }),
      contentLb: text({ ...look.body, markup: true, at: [172, 630], size: [508, 72] }),
      well: image('well', { at: [40, 712], size: [640, 160] }),
      unitList: list<Unit>('ShenTong/ShenTongPao', {
        at: [40, 724],
        size: [640, 148],
        rows: 'across',
        align: 'middle',
        gap: 16,
        selection: 'none',
        opaque: false,
      }),
      cardList: list<Card>('ShenTong/ShenTongCard', {
        at: [32, 878],
        size: [656, 268],
        rows: 'across',
        gap: 12,
        padding: 8,
        virtual: true,
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '神通' }),
  },
});

/** A place for a pet that holds the ability. */
export const ShenTongRole = layout({
  kind: 'button',
  size: [300, 320],
  pivot: [0.5, 0.5],
  controllers: { c1: ['empty', 'taken', 'none'] },
  children: {
    stand: image('stand', { at: [0, 192], size: [300, 126] }),
    addImg: image('plus', { at: [98, 120], size: [104, 104], show: { c1: 'empty' } }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [150, 244],
      untouchable: true,
      show: { c1: 'taken' },
    }),
  },
});

/** A unit of an ability, with its stars. */
export const ShenTongPao = layout({
  kind: 'button',
  size: [140, 148],
  pivot: [0.5, 0.5],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [14, 0], untouchable: true }),
    starList: stars([14, 82], 112, 26),
    nameLb: text({ ...look.onLight, fontSize: 20, at: [0, 114], size: [140, 28], align: 'center' }),
    redImg: image('dot', { at: [112, -8], hidden: true }),
  },
});

/**
 * The card of an ability, used in the row of cards and, untouchable, as the prize above. The
 * picture sits 7 inside the frame on every side (7 + 134 + 7 = 148, 7 + 194 + 7 = 208), and the
 * mark of the chosen card reaches 6 beyond it, hence 160 by 220. The height of 252 fills cardList
 * exactly, 268 less a padding of 8 above and below, so a taller card needs a taller list. That
 * list is virtual and reuses its cards: whoever fills one must set stars, flag and dot each time,
 * or those of the previous ability remain.
 */
export const ShenTongCard = layout({
  kind: 'button',
  toggle: 'radio',
  size: [148, 252],
  pivot: [0.5, 0.5],
  controllers: { c1: ['always', 'limited'], selected: ['no', 'yes'] },
  children: {
    frameImg: loader({ at: [0, 0], size: [148, 208], fit: 'stretch' }),
    cardImg: loader({ at: [7, 7], size: [134, 194], fit: 'cover' }),
    chosen: image('cell-on', { at: [-6, -6], size: [160, 220], show: { selected: 'yes' } }),
    flag: use<UILabel>('Common/Flag', {
      at: [-4, 4],
      size: [84, 40],
      title: '限定',
      show: { c1: 'limited' },
    }),
    starList: stars([0, 168], 148, 28),
    nameLb: text({ ...look.section, at: [-4, 212], size: [156, 32], align: 'center' }),
    redImg: image('dot', { at: [126, -8], hidden: true }),
  },
});

/** A skill in its ring, with its level. */
export const ShenTongSkill = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    skillIcon: loader({ fill: 10 }),
    ring: image('ring', { fill: 0 }),
    levelLb: text({ ...look.onPicture, right: -4, bottom: 0 }),
  },
});

/** The pets that can hold an ability. */
export const ShenTongSelectYishouView = layout({
  size: [672, 880],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择异兽' }),
    list: list<Pet>('ShenTong/ShenTongGrid', {
      at: [32, 104],
      size: [608, 616],
      rows: 'grid',
      perLine: 5,
      gap: [8, 12],
      padding: 8,
      virtual: true,
      selection: 'none',
    }),
    cancelBtn: use<ComBtn1>('Common/ComBtn1', { left: 84, bottom: 44, size: [232, 80], title: '取消' }),
    okBtn: use<ComBtn0>('Common/ComBtn0', { right: 84, bottom: 44, size: [232, 80], title: '确定' }),
  },
});

/**
 * A pet in the dialog for choosing holders. Five of them fill a line exactly: 5 * 112 + 4 * 8 =
 * 592, which is the list's 608 less a padding of 8 on both sides, so a wider cell no longer fits
 * five. The link and the tick are both centred, at (112 - 40) / 2 = 36 and (112 - 44) / 2 = 34,
 * and would cover each other if shown together. All three overlays start hidden, and since the
 * list is virtual, a reused cell must have each of them set again.
 */
export const ShenTongGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
    maskImg: image('cell-empty', { fill: 0, alpha: 0.6, hidden: true }),
    bindImg: image('linked-pets', { at: [36, 36], size: [40, 40], hidden: true }),
    tickImg: image('check-on', { at: [34, 34], size: [44, 44], hidden: true }),
  },
});
