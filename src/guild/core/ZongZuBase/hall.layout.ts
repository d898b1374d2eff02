/*
 * Describes how the guild's main screen is built: the frame with its tabs, the yard with buildings
 * and leader, and the card at the foot of the hall. The layouts are plain data, and names of
 * children and pages are what the component classes address, so renaming one here means changing
 * the code that uses it. Layouts refer to each other by package path, as the hall does to the yard
 * and the yard to its buttons.
 */
import { foot, image, layout, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ZongZuIconBtn as Building } from './ZongZuIconBtn';
import type { ZongZuRole as Member } from './ZongZuRole';
import type { ZongZuYard as Yard } from './ZongZuYard';

/** A bar that code can write on. */
export type TitledBar = UIBar & { readonly title: UIText };

/**
 * Pages count from 0 in the order given, so hall is page 2; a new tab in between would shift the
 * numbers after it.
 */
export const ZongZuMain = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['totems', 'activity', 'hall'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族' }),
  },
});

/** Stands at the foot of its building. */
export const ZongZuIconBtn = layout({
  kind: 'button',
  size: [136, 200],
  pivot: [0.5, 0.5],
  children: {
    sign: image('tab', { left: 8, right: 8, bottom: 0, size: [120, 64] }),
    title: text({ ...look.sign, left: 8, right: 8, bottom: 4, size: [120, 56] }),
    redImg: image('dot', { right: -6, bottom: 40, hidden: true }),
  },
});

/**
 * The figure stands at x 116, half of the width. The name leaves 44 free on the right for the
 * arrow, which makes it 232 - 16 - 44 = 172 wide.
 */
export const ZongZuRole = layout({
  kind: 'button',
  size: [232, 408],
  pivot: [0.5, 0.5],
  children: {
    roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [116, 344], scale: 1.45, untouchable: true }),
    plate: image('plate', { left: 0, right: 0, bottom: 0, size: [232, 44] }),
    nameLb: text({
      ...look.cream,
      bold: true,

      left: 16,
      right: 44,
      bottom: 5,
      size: [172, 34],
      align: 'center',
    }),
    go: image('go', { right: 12, bottom: 4 }),
    redImg: image('dot', { right: -6, bottom: 20, hidden: true }),
  },
});

/**
 * Takes the point where the building meets its sign, not its corner: 68 is half of the button's
 * width, and 136 is its height of 200 less the 64 of the sign. The trial building at 76, 472 thus
 * has its upper left corner at 8, 336. A change to the size of ZongZuIconBtn has to be carried
 * over here.
 */
const building = (title: string, x: number, y: number) =>
  use<Building>('ZongZuBase/ZongZuIconBtn', { at: [x - 68, y - 136], title });

/**
 * Shared by both banners, whose places must fit the poles in the background picture.
 */
const flag = { size: [38, 38] } as const;

/** Buildings and people keep their places in the picture, however much of it a phone shows. */
export const ZongZuYard = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      flag0: loader({ ...flag, at: [177, 441] }),
      flag1: loader({ ...flag, at: [505, 441] }),
      smoke: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 426], untouchable: true }),
      halo: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 708], scale: 0.72, untouchable: true }),
      trialBt: building('试炼', 76, 472),
      lieyaoBt: building('猎妖', 114, 688),
      hongbaoBt: building('红包', 610, 688),
      jisiBt: building('祭祀', 126, 956),
      lingdiBt: building('领地', 598, 956),
      leader: use<Member>('ZongZuBase/ZongZuRole', { at: [244, 572] }),
    }),
  },
});

/**
 * The rename button sits in a list with the name, so it comes after the name whatever its length.
 * The bar ends at 252 + 428 = 680, in line with the count, which keeps 40 from the right edge of
 * 720.
 */
export const ChildZongZu = layout({
  size: [720, 1280],
  children: {
    yard: use<Yard>('ZongZuBase/ZongZuYard', { fill: 0 }),
    ...foot({
      card: image('tips', { at: [8, 1028], size: [704, 144] }),
      emblem: loader({ at: [32, 1042], size: [112, 112] }),
      names: listOf(
        { at: [164, 1038], size: [320, 64], rows: 'across', gap: 12, selection: 'none' },
        {
          nameLb: text({ ...look.itemName, lineHeight: 64 }),
          renameBt: use<UIButton>('ZongZuBase/RenameBtn'),
        },
      ),
      countLb: text({ ...look.body, right: 40, top: 1054 }),
      levelLb: text({ ...look.section, at: [164, 1108] }),
      expBar: use<TitledBar>('Common/BarCom0', { at: [252, 1108], size: [428, 32] }),
    }),
    listBt: use<IconBtn1>('Common/IconBtn1', { at: [12, 28], title: '宗族列表', icon: 'guild-list' }),
  },
});

/**
 * The reach of 80 is larger than the 64 of the button, while the disc fills just the button
 * itself.
 */
export const RenameBtn = layout({
  kind: 'button',
  size: [64, 64],
  pivot: [0.5, 0.5],
  reach: [80, 80],
  children: {
    disc: image('disc-dark', { fill: 0 }),
    mark: image('guild-rename', { centerX: 0, centerY: 0, size: [32, 32] }),
  },
});
