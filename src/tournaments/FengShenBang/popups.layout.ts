/*
 * Lays out the tournament's pop-ups: a match about to begin, its outcome, and the best three at
 * the end. The first two spread the same `duel` parts and add their own below or on top, so moving
 * a part of `duel` moves it in both. The last one sets three cards in a row, 252 wide steps of 216
 * apart from 36 on, with the first place in the middle and 60 higher than the others.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import { goods, powerLine } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { FengShenTop3Card as Best } from './FengShenTop3Card';

/**
 * Here `x` is the left edge of a box 260 wide, unlike in `person`. The name at 47 has its middle
 * at 47 + 130 = 177, just where the figure of that side stands.
 */
const name = (x: number, top: number) =>
  text({ ...look.itemName, fontSize: 28, at: [x, top], size: [260, 40], align: 'center' });
/**
 * Here `x` is the middle of the stand: `stand0` begins at 52 and is 250 wide, which gives 177, and
 * `stand1` gives 402 + 125 = 527. The height of 560 falls within the stand's 526 to 631, so stand
 * and figure have to be moved together.
 */
const person = (x: number) =>
  use<UIRoleSpine>('Common/UIRoleSpine', { at: [x, 560], scale: 1.6, untouchable: true });

/** Both sides stand on the court, below the word that says what is on. */
const duel = {
  paper: image('pop', { left: 8, right: 8, top: 64, bottom: 0 }),
  bg: loader({ at: [32, 88], size: [640, 528], fit: 'cover' }),
  title: loader({ centerX: 0, top: 0, size: [365, 111] }),
  stand0: image('stand', { at: [52, 526], size: [250, 105] }),
  stand1: image('stand', { at: [402, 526], size: [250, 105] }),
  role0: person(177),
  role1: person(527),
  versus: image('battle/versus', { at: [308, 340], size: [88, 88] }),
  swords: image('duel-swords', { at: [330, 362], size: [44, 44] }),
  nameLb0: name(47, 644),
  nameLb1: name(397, 644),
};

/** A match of the player's is about to begin. */
export const FengShenBangLookSkin = layout({
  size: [704, 1000],
  children: {
    ...duel,
    power0: powerLine({ at: [47, 688], size: [260, 30] }),
    power1: powerLine({ at: [397, 688], size: [260, 30] }),
    left: image('rule-l', { at: [40, 750] }),
    prizeLb: text({ ...look.section, text: '参赛奖励', centerX: 0, top: 736 }),
    right: image('rule-r', { right: 40, top: 750 }),
    list: { ...goods([40, 780], 5), size: [920, 112], align: 'middle' },
    goBtn: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 880, size: [320, 88], title: '前 往' }),
  },
});

/** How it went. */
export const FengShenBangWinSkin = layout({
  size: [704, 760],
  children: {
    ...duel,
    jdName: text({ ...look.sign, color: CREAM, outline: ['#1b3a31', 5], centerX: 0, top: 116 }),
    winImg0: loader({ at: [107, 566], size: [140, 74] }),
    winImg1: loader({ at: [457, 566], size: [140, 74] }),
  },
});

/** The tournament is over. */
export const FengShenBangRank3Skin = layout({
  size: [704, 800],
  children: {
    paper: image('pop', { left: 8, right: 8, top: 64, bottom: 0 }),
    title: loader({ centerX: 0, top: 0, size: [365, 111] }),
    card2: use<Best>('FengShenBang/FengShenTop3Card', { at: [36, 196] }),
    card3: use<Best>('FengShenBang/FengShenTop3Card', { at: [468, 196] }),
    card1: use<Best>('FengShenBang/FengShenTop3Card', { at: [252, 136] }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, bottom: 48, size: [480, 48] }),
  },
});

/**
 * The portrait sits one level down, inside the frame that clips it, so code reaches it through
 * `spineComp`. The card leaves the frame 200 - 20 = 180 by 500 - 82 = 418, exactly the size of
 * `FengShenRoleSpine`; a change to one needs the other.
 */
type Framed = UIComponent & { readonly spineComp: SpineCom };

/** One of the three, before his own sky. */
export const FengShenTop3Card = layout({
  size: [200, 500],
  children: {
    card: image('row', { fill: 0 }),
    bg: loader({ left: 10, right: 10, top: 10, bottom: 72, fit: 'cover' }),
    spine: use<Framed>('FengShenBang/FengShenRoleSpine', { left: 10, right: 10, top: 10, bottom: 72 }),
    winImg: loader({ centerX: 0, bottom: 40, size: [88, 88] }),
    nameLb: text({ ...look.section, left: 8, right: 8, bottom: 12, size: [184, 32], align: 'center' }),
  },
});

/** Cuts off what of a portrait reaches beyond its card. */
export const FengShenRoleSpine = layout({
  size: [180, 418],
  clip: true,
  children: {
    spineComp: use<SpineCom>('Common/SpineCom', { centerX: 0, bottom: 24, scale: 2, untouchable: true }),
  },
});
