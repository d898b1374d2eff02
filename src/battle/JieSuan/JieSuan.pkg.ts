/*
 * Lays out the result of a battle: a frame shared by victory and defeat, and the pieces of the
 * page for a defeat, which lies over it at the same size. The controller `c1` decides which
 * pictures the frame shows. Five discs of 112 with gaps of 12 fill the 608 of the list of ways
 * exactly, so a sixth would not fit. The banner's picture is far larger than the banner and is cut
 * to the card by its mask; its button is untouchable, so a tap goes to the banner as a whole.
 */
import { image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { OfferBanner as Banner } from './OfferBanner';
import type { WayDisc as Way } from './WayDisc';

/**
 * Pieces that spread this exist for a victory only. Those without it, such as the paper and the
 * buttons, stay for both results, and the banner and its word merely change their sprite through
 * `when`. A new piece for one result needs one of these two, or it shows in both.
 */
const won = { show: { c1: 'won' } } as const;
/**
 * The moon of a defeat takes the same spot as the halo of a victory, so the two must not be shown
 * together.
 */
const lost = { show: { c1: 'lost' } } as const;

/**
 * Both effects stand at the same point, in the middle of the width of 720, and `show` lets one of
 * them appear at a time. They are untouchable because they lie over the backgrounds and must not
 * catch taps.
 */
const effect = (show: typeof won | typeof lost) =>
  use<SpineEffComp>('Common/SpineEffComp', { ...show, at: [360, 256], untouchable: true });

/** Its pages write on the paper below the banner. */
export const MainLineChalRewardView = layout({
  size: [720, 1280],
  controllers: { c1: ['won', 'lost'], viewCtrl: [] },
  children: {
    img_winBg: loader({ ...won, fill: 0, fit: 'cover' }),
    img_lostBg: loader({ ...lost, fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { ...won, at: [80, -24], size: [560, 560], pivot: [0.5, 0.5] }),
      moon: image('battle/moon', { ...lost, at: [80, -24] }),
      com_wintexiao: effect(won),
      com_losttexiao: effect(lost),
      bough: image('battle/bough', { ...lost, right: 0, top: 96 }),
      img_lihui: use<UIRoleSpine>('Common/UIRoleSpine', { at: [372, 424], untouchable: true }),
      txt_lihuiName: text({
        ...look.onPicture,
        font: 'title',
        fontSize: 60,
        lineHeight: 62,
        at: [620, 236],
        size: [64, 248],
        align: 'center',
      }),
      paper: image('pop', { at: [24, 544], size: [672, 556] }),
      banner: image('battle/win', { at: [0, 304], when: { c1: { lost: { sprite: 'battle/lose' } } } }),
      word: image('battle/w-win', {
        centerX: 0,
        top: 372,
        when: { c1: { lost: { sprite: 'battle/w-lose' } } },
      }),
      btn_next: use<MainBtn>('Common/MainBtn', { at: [200, 1120], size: [320, 80] }),
    }),
    btn_huifang: use<IconBtn1>('Common/IconBtn1', { at: [16, 28], title: '回放', icon: 'function-again' }),
    btn_tongji: use<IconBtn1>('Common/IconBtn1', {
      at: [16, 148],
      title: '统计',
      icon: 'function-statistics',
    }),
    btn_close: use('Common/CloseBtn', { right: 8, top: 24 }),
  },
  transitions: {
    turn: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});

/** Between two players. */
export const Versus = layout({
  size: [88, 88],
  pivot: [0.5, 0.5],
  children: {
    disc: image('battle/versus', { fill: 0 }),
    swords: image('duel-swords', { centerX: 0, centerY: 0, size: [44, 44] }),
  },
});

/** A way to become stronger. */
export const WayDisc = layout({
  kind: 'button',
  size: [112, 148],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { at: [0, 0], size: [112, 112] }),
    wayIcon: loader({ at: [22, 20], size: [68, 68] }),
    title: text({ ...look.section, left: 0, right: 0, bottom: 2, align: 'center' }),
  },
});

/** A detail of a place, in the shape of a card. */
export const OfferBanner = layout({
  size: [604, 216],
  opaque: true,
  mask: 'card',
  children: {
    picture: loader({ at: [-60, -250], size: [720, 1560] }),
    nameLb: text({ ...look.onPicture, font: 'title', fontSize: 52, lineHeight: 64, at: [26, 14] }),
    way: use('Common/ComBtn0', { at: [30, 112], size: [168, 72], title: '前往', untouchable: true }),
    card: image('row', { fill: 0 }),
  },
});

/** What a player sees after most defeats. */
export const MainLineChalFailView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    ...middle({
      list_wayBtn: list<Way>('JieSuan/WayDisc', {
        at: [56, 596],
        size: [608, 148],
        rows: 'across',
        gap: 12,
        selection: 'none',
        opaque: false,
      }),
      card: image('row', { at: [56, 808], size: [608, 220] }),
      linkBg: use<Banner>('JieSuan/OfferBanner', { at: [58, 810] }),
      guest: use<UIRoleSpine>('Common/UIRoleSpine', { at: [518, 1014], scale: 0.74, untouchable: true }),
    }),
  },
});
