/*
 * Lays out the catch game from its smallest parts up to its two full views. Both views put the
 * same field over the same background, and the second adds a result page with its answers. In the
 * field, the order of the children is the order of drawing, from the falling pieces at the back to
 * the signs in front. Controllers choose what shows: one property names the page, and sprites,
 * colours or whole groups follow it. The component classes are imported as types alone, so the
 * layouts name them by package path, and a path has to change together with the component it
 * names.
 */
import { container, foot, group, image, layout, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CatchEffect as Effect } from './CatchEffect';
import type { CatchField as Field } from './CatchField';
import type { FaxiangModelwarRole2 as Piece } from './FaxiangModelwarRole2';
import type { FaxiangModelwarRole4 as Catcher } from './FaxiangModelwarRole4';
import { signs } from './signs';

/**
 * Zero on four sides ties the field to its view, so it follows the view's size instead of keeping
 * its own 720 by 1280.
 */
const edges = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * One description serves both views, so a change here reaches the round before the login as well
 * as the one after it.
 */
const field = use<Field>('Faxiang/CatchField', edges);
/**
 * It names no picture, so that has to be set on the loader by the code that opens the view.
 */
const bg = loader({ fill: 0, fit: 'cover' });

/** A round of the catch game. */
export const FaxiangGameWal2View = layout({
  size: [720, 1280],
  children: { bg, field, closeBtn: use<UIButton>('Common/CloseBtn', { right: 8, top: 24 }) },
});

/**
 * Puts a child under the group `result`, which shows on the page of that name. A new part of the
 * result page needs this too, or it would stand over the running round.
 */
const RESULT = { group: 'result' } as const;
/**
 * Two answers and the gap take 264 + 24 + 264 = 552 of the list's 600, so both fit in one row. One
 * alone stands in the middle.
 */
const answer = { size: [264, 80] } as const;

/** The same before the login, round after round. */
export const FaxiangGameWal3View = layout({
  size: [720, 1280],
  controllers: { c1: ['round', 'result'] },
  children: {
    bg,
    field,
    ...middle({
      result: group({ show: { c1: 'result' } }),
      paper: image('pop', { ...RESULT, at: [40, 444], size: [640, 400] }),
      plaque: image('title', { ...RESULT, at: [210, 404], size: [300, 76] }),
      titleLb: text({ ...look.title, ...RESULT, text: '斗法结束', at: [230, 404], size: [260, 76] }),
      roundLb: text({
        ...look.section,
        ...RESULT,
        text: '本局积分',
        at: [80, 524],
        size: [560, 32],
        align: 'center',
      }),
      scorelb: text({
        ...look.itemName,
        ...RESULT,
        fontSize: 88,
        lineHeight: 96,
        at: [80, 568],
        size: [560, 96],
        align: 'center',
      }),
      /** Who has played one round alone goes on. */
      answers: listOf(
        {
          ...RESULT,
          at: [60, 708],
          size: [600, 80],
          opaque: false,
          rows: 'across',
          align: 'middle',
          gap: 24,
          selection: 'none',
        },
        {
          enterBtn: use<ComBtn1>('Common/ComBtn1', { ...answer, title: '进入游戏' }),
          nextBtn: use<ComBtn0>('Common/ComBtn0', { ...answer, title: '再来一局' }),
        },
      ),
    }),
  },
});

/**
 * The piece shrinks about its centre: 100 at scale 0.56 is 56 wide and loses 22 on either side.
 * Taking 22 off puts the visible left edge at x, so for 62 the sample spans 62 to 118.
 */
const sample = (x: number) => use<Piece>('Faxiang/FaxiangModelwarRole2', { at: [x - 22, 130], scale: 0.56 });
/**
 * Starts 10 to the right of the sample, which ends at x + 56.
 */
const name = (x: number, words: string) =>
  text({ ...look.cream, bold: true, text: words, at: [x + 66, 163] });
/**
 * Two of them share the width below the signs: 4 to 356 and 364 to 716. They start hidden, since
 * no effect lasts when a round begins.
 */
const effect = (x: number) => use<Effect>('Faxiang/CatchEffect', { at: [x, 228], hidden: true });

/** What falls lies behind the catcher, and both behind the signs. */
export const CatchField = layout({
  size: [720, 1280],
  opaque: true,
  controllers: { c1: ['playing', 'counting'] },
  children: {
    rain: container({ untouchable: true }),
    ...foot({
      role: use<Catcher>('Faxiang/FaxiangModelwarRole4', { at: [285, 980], untouchable: true }),
      ren: text({ ...look.onPicture, fontSize: 20, at: [24, 1232] }),
    }),
    numbers: container({ untouchable: true }),
    maskBg: image('track', { at: [32, 140], size: [656, 80] }),
    pao1: sample(62),
    pao2: sample(226),
    pao3: sample(390),
    pao4: sample(554),
    gainLb: name(62, '加分'),
    lossLb: name(226, '扣分'),
    doubleLb: name(390, '翻倍'),
    turnLb: name(554, '转化'),
    doubling: effect(4),
    turning: effect(364),
    ...signs,
  },
});

/**
 * As wide as the effect's band, so that centred words stand in its middle. The two lines, at 6 and
 * 38, follow each other without a gap, as one is 32 high.
 */
const line = {
  ...look.cream,
  fontSize: 22,
  lineHeight: 32,
  bold: true,
  size: [352, 32],
  align: 'center',
} as const;

/** An effect that lasts for a while. */
export const CatchEffect = layout({
  size: [352, 76],
  opaque: false,
  children: {
    band: image('ink', { fill: 0 }),
    desLb: text({ ...line, markup: true, at: [0, 6] }),
    timeLb: text({ ...line, at: [0, 38] }),
  },
});

/** Good and bad pieces differ in colour and in what they hold. */
export const FaxiangModelwarRole2 = layout({
  size: [100, 100],
  pivot: [0.5, 0.5],
  opaque: false,
  controllers: { c1: ['gain', 'loss', 'double', 'turn'] },
  children: {
    bg: image('pieces/gain', {
      at: [-6, -6],
      size: [112, 112],
      when: {
        c1: {
          loss: { sprite: 'pieces/loss' },
          double: { sprite: 'pieces/double' },
          turn: { sprite: 'pieces/turn' },
        },
      },
    }),
    lingQicon: image('items/soulflame', {
      at: [19, 18],
      size: [62, 62],
      when: {
        c1: {
          loss: { sprite: 'items/thunder' },
          double: { sprite: 'items/pill-gold' },
          turn: { sprite: 'items/petal' },
        },
      },
    }),
  },
  transitions: { appear: { moves: { self: { from: { scale: 0.3, alpha: 0 }, seconds: 0.15 } } } },
});

/** Its box is what catches; the beast in it is larger, and its light lies below it. */
export const FaxiangModelwarRole4 = layout({
  size: [150, 170],
  pivot: [0.5, 1],
  children: {
    effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [75, 160] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [75, 164], scale: 0.94 }),
  },
});

/**
 * Wider than its component, so that long numbers have room: at -45 the middle is -45 + 120 = 75,
 * which is also the middle of the 150 wide component. Gain and loss use the same place, and the
 * controller shows one of them.
 */
const number = { ...look.onPicture, fontSize: 48, lineHeight: 52, size: [240, 52], align: 'center' } as const;

/** Floats up from the catcher. */
export const FaxiangGameDamage = layout({
  size: [150, 52],
  controllers: { c1: ['gain', 'loss'] },
  children: {
    addLb: text({ ...number, color: ColorUtil.GREED1, at: [-45, 0], show: { c1: 'gain' } }),
    subLb: text({ ...number, color: '#ff8d7a', at: [-45, 0], show: { c1: 'loss' } }),
  },
});
