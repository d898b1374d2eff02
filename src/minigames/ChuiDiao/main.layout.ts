/*
 * Declares the fishing screen, two small buttons that belong to it and the panel for a risen
 * level, as plain data handed to `layout`. The main view has two controllers: `stateCtrl` swaps
 * the parts for waiting with those for casting, and `verdict` picks the words of the verdict
 * label. Parts name their page in `show` or `when`, so code turns a page rather than hiding parts
 * one by one. The bottles in the main view are instances of the `Bottle` layout further down,
 * found by the path 'ChuiDiao/Bottle', and the box beside the main button is `AutomaticBox`.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { closeHint, functionDock, stars } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/**
 * Each call gives a new part, so both bottles share one layout and differ only in place. The path
 * has to match the exported name `Bottle`.
 */
const bottle = (x: number, y: number) => use<UIButton>('ChuiDiao/Bottle', { at: [x, y] });
/**
 * Spread into the parts that belong to a cast, so that they come and go together. `as const` keeps
 * 'casting' a literal type instead of a plain string.
 */
const casting = { show: { stateCtrl: 'casting' } } as const;
/**
 * Shared by the button that casts and the one that pulls up, so that one replaces the other on the
 * same spot. It is centred: 200 + 320 / 2 = 360, half of the width of 720.
 */
const press = { at: [200, 1048], size: [320, 88] } as const;

/**
 * The page 'idle' shows `diaoyuBtn`; 'casting' shows `tiganBtn` with the track, the zone and the
 * float. `checkBt` names no page and stays in both. `verdictLb` starts with alpha 0, so choosing a
 * verdict alone does not make it visible: its alpha has to be raised too. Its text is the one for
 * 'hit' unless the page is 'miss'.
 */
export const ChuiDiaoMainView = layout({
  size: [720, 1280],
  controllers: { stateCtrl: ['idle', 'casting'], verdict: ['hit', 'miss'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      waterEff: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
      catchEff: use<SpineEffComp>('Common/SpineEffComp', { at: [206, 536], untouchable: true }),
      angler: use<UIRoleSpine>('Common/UIRoleSpine', { at: [0, 0], untouchable: true }),
      pingziImg0: bottle(148, 796),
      pingziImg1: bottle(500, 810),
      verdictLb: text({
        ...look.onPicture,
        font: 'title',
        fontSize: 72,
        lineHeight: 84,
        letterSpacing: 6,
        text: '正中',
        at: [210, 820],
        size: [300, 84],
        align: 'center',
        pivot: [0.5, 0.5],
        alpha: 0,
        untouchable: true,
        when: { verdict: { miss: { text: '偏了' } } },
      }),
    }),
    card: image('row', { at: [16, 128], size: [264, 88] }),
    levelLb: text({ ...look.section, at: [36, 138] }),
    expBar: use<UIBar>('Common/BarCom0', { at: [34, 174], size: [228, 32] }),
    yuganBtn: use<IconBtn1>('Common/IconBtn1', { at: [18, 232], title: '鱼竿', icon: 'function-rod' }),
    starList: stars([12, 336], 100, 22),
    plate: image('plate', { at: [540, 148], size: [156, 44] }),
    baitImg: loader({ at: [544, 150], size: [40, 40] }),
    baitLb: text({ ...look.onPicture, at: [586, 155], size: [70, 30], align: 'center' }),
    addBtn: use<UIButton>('Common/PlusBtn', { at: [652, 142] }),
    changeBt: use<IconBtn1>('Common/IconBtn1', { at: [624, 224], title: '换水域', icon: 'function-water' }),
    zhanLingBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [624, 344],
      title: '战令',
      icon: 'function-records',
    }),
    ...foot({
      track: image('track', { at: [75, 936], size: [570, 72], ...casting }),
      xuliImg: image('pieces/cast-zone', { at: [262, 940], size: [97, 64], ...casting }),
      jdImg: image('fishes/float', {
        at: [91, 884],
        size: [52, 125],
        pivot: [0.5, 0],
        anchor: true,
        ...casting,
      }),
      diaoyuBtn: use<MainBtn>('Common/MainBtn', { ...press, title: '抛竿', show: { stateCtrl: 'idle' } }),
      tiganBtn: use<MainBtn>('Common/MainBtn', { ...press, title: '提竿', ...casting }),
      checkBt: use<UIButton>('ChuiDiao/AutomaticBox', { at: [536, 1064] }),
    }),
    ...functionDock({
      goalsBtn: ['成就', 'dock-goals'],
      bookBtn: ['图鉴', 'dock-book'],
      watersBtn: ['水域', 'dock-waters'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '垂钓' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
  },
});

/** Bobs up and down. */
export const Bottle = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  children: { bottle: image('pieces/drift-bottle', { fill: 0 }) },
  transitions: {
    bob: {
      auto: true,
      moves: {
        bottle: [
          { to: { y: 8 }, seconds: 1.4, ease: 'sineOut' },
          { from: { y: 8 }, seconds: 1.4, ease: 'sineOut' },
        ],
      },
    },
  },
});

/**
 * The page 'yes' of `selected` changes only the sprite of the box; the words stay. The title
 * starts at 54, past the box of 48, and its 114 fill the width exactly: 54 + 114 = 168. A longer
 * text needs a wider button.
 */
export const AutomaticBox = layout({
  kind: 'button',
  toggle: 'check',
  size: [168, 56],
  reach: [168, 72],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    box: image('check', { at: [0, 4], size: [48, 48], when: { selected: { yes: { sprite: 'check-on' } } } }),
    title: text({ ...look.onPicture, text: '自动提竿', at: [54, 13], size: [114, 30] }),
  },
});

/** The fishing level has risen. */
export const ChuiDiaoLevelUpSucc = layout({
  size: [720, 900],
  opaque: false,
  children: {
    paper: image('pop', { at: [32, 524], size: [656, 280] }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    levelLb: text({
      ...look.itemName,
      fontSize: 44,
      lineHeight: 56,
      at: [72, 604],
      size: [576, 56],
      align: 'center',
    }),
    waterLb: text({ ...look.body, at: [72, 688], size: [576, 34], align: 'center' }),
    hint: { ...closeHint, bottom: 0 },
  },
});
