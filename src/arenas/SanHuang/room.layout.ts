/*
 * Describes the seat page, its room tabs and the two parts that make up a place on the water, all
 * as plain data. Controllers carry the state: children name the pages on which they show or
 * change, so one switch moves a whole set of them. The page decides between seated and idle, while
 * every seat decides for itself whether it is held, of which kind it is and whether it is the
 * player's own. Shared fragments are spread into the children, and keys written after a spread win
 * over it.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { PageController } from '@/layer/pages/PageController';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MoneyPlate } from '@/ui/widgets/costs/MoneyPlate';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { functionDock, powerLine } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { SanHuangConst } from './SanHuangConst';
import type { SanHuangRole as Seat } from './SanHuangRole';

/**
 * The controller c1 is the one that SanHuangTab declares. Its pages are named after the rooms, and
 * the sign uses the page name itself as its text, so a new name in SanHuangConst.nameArr brings
 * both its page and its text.
 */
type Tab = UIButton & { readonly c1: PageController };

/**
 * The point inside a seat on which its stand is centred. WIDTH is also the width of SanHuangRole,
 * so half of it is 92, and the stand's pivot lies there: -33 + 250 / 2 = 92. Down the seat it lies
 * at 144 + 0.34 * 105, about 180, which is MIDDLE. Whoever moves the stand must change these
 * numbers too, or the seats drift off their places on the water.
 */
const [WIDTH, MIDDLE] = [184, 180];

/** A seat on the water: its stand has its middle there. */
const at = (x: number, y: number) => ({ at: [x - WIDTH / 2, y - MIDDLE] }) as const;
/**
 * Takes the middle of the stand, not the corner of the seat: seat(360, 470) puts the corner at
 * [268, 290].
 */
const seat = (x: number, y: number) => use<Seat>('SanHuang/SanHuangRole', at(x, y));
/** The lower seats move closer together when the player's own, the one among mortals, comes between them. */
const lowSeat = (x: number, closer: number) =>
  use<Seat>('SanHuang/SanHuangRole', {
    ...at(x, 788),
    pivot: [0.5, 0.6],
    when: { mortal: { held: { ...at(closer, 788), scale: 0.86 } } },
  });

/**
 * For everything that makes sense only while the player sits; the idle counterparts name the other
 * page of c1 themselves.
 */
const seated = { show: { c1: 'seated' } } as const;
/**
 * Size of the two counters below the tabs, kept in one place so that they stay alike.
 */
const plate = { size: [172, 44] } as const;
/**
 * Carries the seated condition along with the look, so the four gain texts vanish together with
 * their icons.
 */
const pay = { ...look.small, color: CREAM, markup: true, ...seated } as const;
/**
 * All three action buttons share this size, and two of them share a position as well.
 */
const action = { size: [304, 76] } as const;

/**
 * Two controllers work independently. c1 swaps the lower panel: outBtn and fanjianBtn lie on the
 * same spot, and idleLb takes the room of the gains, so exactly one set may show. mortal brings in
 * role8 and pushes the lower row apart in the middle: role5 goes from 270 to 218 and role6 from
 * 450 to 502, which leaves 142 on either side of 360. The pivot at 0.6 of the height is close to
 * the stand's middle, so shrinking to 0.86 hardly shifts the stand. The tab list is 696 wide,
 * which is room for eight tabs of 87.
 */
export const SanHuangView = layout({
  size: [720, 1280],
  controllers: { c1: ['seated', 'idle'], mortal: ['free', 'held'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      role1: seat(360, 470),
      role2: seat(130, 520),
      role3: seat(590, 520),
      role4: lowSeat(92, 76),
      role5: lowSeat(270, 218),
      role6: lowSeat(450, 502),
      role7: lowSeat(628, 644),
      role8: use<Seat>('SanHuang/SanHuangRole', {
        ...at(360, 788),
        pivot: [0.5, 0.6],
        scale: 0.86,
        show: { mortal: 'held' },
      }),
    }),
    jade: use<MoneyPlate>('Common/MoneyPlate', { at: [16, 124] }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 124, size: [208, 44] }),
    wisdom: use<MoneyPlate>('Common/MoneyPlate', { at: [524, 124] }),
    channel: image('track', { at: [8, 180], size: [704, 80] }),
    tab: list<Tab>('SanHuang/SanHuangTab', { at: [12, 180], size: [696, 80], rows: 'across' }),
    numLb: use<UILabel>('Common/TextPlate', { ...plate, at: [16, 276] }),
    lueDuoLb: use<UILabel>('Common/TextPlate', { ...plate, at: [508, 276] }),
    addBtn: use<UIButton>('Common/PlusBtn', { at: [656, 270] }),
    ...foot({
      paper: image('tips', { at: [8, 904], size: [704, 240] }),
      ground: image('track', { at: [30, 924], size: [660, 120] }),
      guajiaLb: text({
        ...look.cream,
        markup: true,
        fontSize: 22,
        at: [30, 930],
        size: [660, 28],
        align: 'center',
      }),
      cell1: image('cell5', { at: [48, 960], size: [72, 72], ...seated }),
      item1: loader({ at: [60, 972], size: [48, 48], ...seated }),
      leijigongde1Lb: text({ ...pay, bold: true, at: [130, 966], size: [240, 30] }),
      leijigongdeLb: text({ ...pay, at: [130, 998], size: [240, 30] }),
      cell2: image('cell3', { at: [376, 960], size: [72, 72], ...seated }),
      item2: loader({ at: [388, 972], size: [48, 48], ...seated }),
      leijiTuteng1Lb: text({ ...pay, bold: true, at: [458, 966], size: [226, 30] }),
      leijiTutengLb: text({ ...pay, at: [458, 998], size: [226, 30] }),
      idleLb: text({
        ...look.cream,
        text: '择一席静坐问道，可积功德，亦可得道',
        at: [30, 978],
        size: [660, 34],
        align: 'center',
        show: { c1: 'idle' },
      }),
      outBtn: use<ComBtn1>('Common/ComBtn1', { ...action, at: [40, 1054], title: '结束问道', ...seated }),
      fanjianBtn: use<ComBtn1>('Common/ComBtn1', {
        ...action,
        at: [40, 1054],
        title: '凡间问道',
        show: { c1: 'idle' },
      }),
      quickSearchBtn: use<ComBtn0>('Common/ComBtn0', { ...action, at: [376, 1054], title: '快速寻找' }),
    }),
    ...functionDock({
      gongdeBtn: ['功德', 'dock-ranking'],
      reportBtn: ['战报', 'dock-records'],
      fivediBtn: ['战令', 'dock-pass'],
      shopBtn: ['商店', 'dock-shop'],
      buzhenBtn: ['布阵', 'dock-formation'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '三皇座' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    daojuGro: group({ hidden: true }),
    itemIcon: loader({ at: [336, 600], size: [48, 48], untouchable: true, group: 'daojuGro' }),
  },
});

/** The signs of the rooms are pages. */
export const SanHuangTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [87, 80],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], c1: SanHuangConst.nameArr },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    sign: text({
      ...look.sign,
      color: CREAM,
      fill: 0,
      verticalAlign: 'middle',
      when: {
        selected: { yes: { color: INK } },
        c1: Object.fromEntries(SanHuangConst.nameArr.map((text) => [text, { text }])),
      },
    }),
  },
});

/**
 * Hides the figure, the name card and the holder's button on a free place, where joinBtn shows
 * instead.
 */
const held = { show: { c2: 'held' } } as const;
/**
 * Names both controllers, because the badge with the bonus belongs to a seat that is held and is
 * the player's own.
 */
const own = { show: { owner: 'self', c2: 'held' } } as const;
/** Higher seats are larger, and so are their holders. */
const larger = (scale: number) => ({
  scale,
  when: { c1: { best: { scale: scale * 1.26 }, good: { scale: scale * 1.15 } } },
});

/**
 * The three controllers are separate: c1 is the kind of seat, c2 whether it is held, owner whose
 * it is. Only best and good change the scale: the stand's 0.68 becomes about 0.86 and 0.78, while
 * plain and mortal keep 0.68. held brings only show, and larger only scale and when, so a child
 * can spread both without one wiping out the other. guajiBtn reaches from 14 to 104 and so covers
 * the disc and the plate below it as one touch area. FreeSeat is 120 wide and starts at 32, which
 * centres it on 92, like the stand.
 */
export const SanHuangRole = layout({
  size: [WIDTH, 290],
  opaque: false,
  controllers: { c1: ['best', 'good', 'plain', 'mortal'], c2: ['held', 'free'], owner: ['other', 'self'] },
  children: {
    stand: image('stand', { at: [-33, 144], size: [250, 105], pivot: [0.5, 0.34], ...larger(0.68) }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [92, 180],
      untouchable: true,
      ...held,
      ...larger(0.91),
    }),
    spineEff: use<SpineEffComp>('Common/SpineEffComp', { at: [92, 120], untouchable: true }),
    card: image('name', { at: [10, 194], size: [164, 92], ...held }),
    nameLb: text({ ...look.label, at: [16, 202], size: [152, 26], align: 'center', ...held }),
    power: powerLine({ at: [10, 226], size: [164, 30], ...held }),
    timeLb: text({ ...look.small, at: [16, 254], size: [152, 26], align: 'center', ...held }),
    holderBtn: use<kongBtn>('Common/kongBtn', { at: [22, 20], size: [140, 264], ...held }),
    wenImg: image('disc-plain', { at: [130, 14], size: [52, 52], ...own }),
    wenLb: text({ ...look.sign, text: '问', fontSize: 30, at: [130, 12], size: [52, 52], ...own }),
    guajiPlate: image('plate', { at: [112, 68], size: [84, 36], ...own }),
    jiachengLb: text({
      ...look.label,
      color: ColorUtil.GREEN1,
      at: [116, 72],
      size: [76, 28],
      align: 'center',
      ...own,
    }),
    guajiBtn: use<kongBtn>('Common/kongBtn', { at: [112, 14], size: [84, 90], ...own }),
    joinBtn: use<UIButton>('SanHuang/FreeSeat', { at: [32, 84], show: { c2: 'free' } }),
  },
});

/** Invites whoever wants to sit. */
export const FreeSeat = layout({
  kind: 'button',
  size: [120, 168],
  pivot: [0.5, 0.5],
  children: {
    plus: image('plus', { at: [32, 4], size: [56, 56] }),
    plate: image('plate', { at: [12, 122], size: [96, 44] }),
    title: text({ ...look.cream, text: '问道', bold: true, at: [12, 126], size: [96, 34], align: 'center' }),
  },
});
