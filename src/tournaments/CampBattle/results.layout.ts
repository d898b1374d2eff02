/*
 * Describes the screens around the rulers of the four camps: the lasting result screen, the dialog
 * that presents all four at once, and the list of rewards. Both views with four places build them
 * through a small function that takes only the position, while the look of a place is laid down
 * once in its own layout. That of the result screen has a controller with two pages, one for a
 * camp that is held and one for a vacant camp.
 */
import { dialog, rows } from '@/arenas/Ladder/ladderLists';
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look, VEIL } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { CampBattleAwardItem as Tier } from './CampBattleAwardItem';
import type { CampBattleOverlordItem as Overlord } from './CampBattleOverlordItem';
import type { CampBattleResultItem as Ruler } from './CampBattleResultItem';

/**
 * Creates one of four equal places. They are 304 wide, so the columns at 28 and 388 leave 28 free
 * on both edges of the 720 wide screen.
 */
const ruler = (x: number, y: number) => use<Ruler>('CampBattle/CampBattleResultItem', { at: [x, y] });

/**
 * The rows of rulers start 432 apart while an item is 448 high, so the last 16 of an upper item
 * reach into the lower one; a change of either number moves that seam.
 */
export const CampBattleResultView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      item_1: ruler(28, 176),
      item_2: ruler(388, 176),
      item_3: ruler(28, 608),
      item_4: ruler(388, 608),
    }),
    btn_award: use<IconBtn1>('Common/IconBtn1', { at: [16, 192], title: '奖励', icon: 'camp-rewards' }),
    ...foot({
      lab_time: use<UILabel>('Common/TextPlate', { at: [110, 1080], size: [500, 48] }),
      btn_champion: use<MainBtn>('Common/MainBtn', { at: [180, 1156], size: [360, 96], title: '决赛战况' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '阵营霸主' }),
    help_btn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
  },
});

/**
 * Parts given this are shown only on the page 'held' of c1. Power picture and number get it
 * through group_info, and img_shadow is bound to the other page. With the title icon gone, the
 * name of a vacant camp moves from x 92 to 68, which centres its 168 on the item: 68 + 84 = 152,
 * half of 304.
 */
const held = { show: { c1: 'held' } } as const;

/** Who rules a camp. */
export const CampBattleResultItem = layout({
  size: [304, 448],
  opaque: false,
  controllers: { c1: ['held', 'vacant'] },
  children: {
    stand: image('stand', { at: [22, 266], size: [260, 109] }),
    img_shadow: image('camp-vacant', {
      centerX: 0,
      top: 84,
      tint: VEIL,
      alpha: 0.42,
      show: { c1: 'vacant' },
    }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [152, 306],
      scale: 1.2,
      untouchable: true,
      ...held,
    }),
    plate: image('row', { at: [40, 360], size: [224, 84] }),
    campImg: loader({ at: [62, 274], size: [180, 97] }),
    lab_name: text({
      ...look.section,
      at: [92, 369],
      size: [168, 32],
      align: 'center',
      when: { c1: { vacant: { at: [68, 386] } } },
    }),
    titleIcon: image('ranks/1', { at: [18, 360], size: [76, 76], ...held }),
    group_info: group(held),
    powerImg: image('power', { at: [104, 406], size: [28, 28], group: 'group_info' }),
    powerLb: text({ ...look.section, at: [138, 404], size: [120, 32], group: 'group_info' }),
  },
});

/**
 * The places stand side by side without a gap: x grows by 162, the width of an item, from 20 to
 * 506, and 506 + 162 = 668 leaves 20 at the right as well.
 */
const overlord = (x: number) => use<Overlord>('CampBattle/CampBattleOverlordItem', { at: [x, 512] });

/** All four together, when they are new. */
export const CampBattleOverlordView = layout({
  size: [688, 940],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [64, 0], scale: 4 / 3, untouchable: true }),
    beast: image('camp-beast', { centerX: 0, top: 40 }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 0, right: 0, top: 420, bottom: 0, title: '四大霸主' }),
    item1: overlord(20),
    item2: overlord(182),
    item3: overlord(344),
    item4: overlord(506),
    lab_time: use<UILabel>('Common/TextPlate', { centerX: 0, top: 852, size: [500, 48] }),
  },
});

/**
 * Both texts take the full width and are centred, so names of different length stay under the
 * head; the second starts at 268, where the first ends. The camp picture has nearly the same
 * proportions as the 180 by 97 one of the result screen.
 */
export const CampBattleOverlordItem = layout({
  size: [162, 340],
  children: {
    campImg: loader({ at: [6, 8], size: [150, 81] }),
    head: use<HeadCom>('Common/HeadCom', { at: [33, 108], scale: 1.15 }),
    lab_zone: text({ ...look.section, at: [0, 236], size: [162, 32], align: 'center' }),
    lab_name: text({ ...look.section, at: [0, 268], size: [162, 32], align: 'center' }),
  },
});

/**
 * The list is as wide as its row and ends at 1036, which leaves 36 below it in the dialog.
 */
export const CampBattleAwardView = layout({
  size: [720, 1072],
  children: {
    baseBg: dialog('阵营奖励'),
    list: list<Tier>('CampBattle/CampBattleAwardItem', { ...rows, at: [48, 104], size: [624, 932] }),
  },
});

/**
 * The label of the tier has to fit into 160: it ends at 172, and the goods begin at 176.
 */
export const CampBattleAwardItem = layout({
  size: [624, 124],
  children: {
    bg2: image('row', { fill: 0 }),
    indexLb: text({ ...look.sign, at: [12, 34], size: [160, 56] }),
    list: goods([176, 12], 4, 100),
  },
});
