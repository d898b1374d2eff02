/*
 * Lays out the VIP page, ChildVip, and the smaller parts it is built from. Its lists name
 * 'Vip/VipTab' and 'Vip/VipLb' for their rows, and the classes of these write to children by the
 * names given here, so a child can't be renamed on one side alone. The order in c1 counts as well,
 * since VipLb.ts picks its page by index. The privilege list is 1280 - 754 - 326 = 200 high, room
 * for at most five rows of 40, while level 10 has six privileges.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look, VEIL } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { VipLb as Privilege } from './VipLb';
import type { VipTab as Level } from './VipTab';

/** One level. */
export const VipTab = layout({
  kind: 'button',
  size: [112, 144],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0 }),
    levelLb: text({ ...look.label, left: 0, right: 0, top: 10, align: 'center' }),
    iconImg: loader({ centerX: 0, top: 40, size: [60, 60] }),
    nameLb: text({
      ...look.small,
      fontSize: 18,
      left: 6,
      right: 6,
      bottom: 10,
      size: [100, 28],
      align: 'center',
    }),
    maskImg: image('row', { fill: 0, tint: VEIL, alpha: 0.35 }),
    lockImg: image('beings/lock', { right: 4, top: 4, size: [30, 36] }),
    ring: image('cell-on', { fill: -8, show: { selected: 'yes' } }),
    curImg: image('star', { at: [-10, -10], size: [40, 40] }),
    redImg: image('dot', { right: -8, top: -8 }),
  },
});

/** One privilege. */
export const VipLb = layout({
  size: [640, 40],
  controllers: { c1: ['new', 'plain'] },
  children: {
    mark: image('star', { at: [8, 4], size: [32, 32], when: { c1: { plain: { alpha: 0.3 } } } }),
    contentLb: text({ ...look.body, at: [52, 3], size: [580, 34] }),
  },
});

/** Says that a gift has been taken. */
export const ClaimedMark = layout({
  size: [160, 48],
  children: {
    tick: image('battle/tick', { at: [18, 6], size: [36, 36] }),
    word: text({ ...look.section, text: '已领取', at: [64, 8] }),
  },
});

/** Hairlines on both sides of a heading. */
export const Hairlines = layout({
  size: [640, 12],
  children: { left: image('rule-l', { left: 0 }), right: image('rule-r', { right: 0 }) },
});

/**
 * Gives freeBt and buyBt the same place, so they cover each other if both are visible. On the page
 * of 720 by 1280 it spans 456 to 680 across and 1028 to 1100 down, which leaves 40 beside
 * rewardList, whose right edge is at 40 + 376 = 416. The mark drawImg is centred on the same spot
 * by its own numbers: 40 + (224 - 160) / 2 = 72 from the right and 180 + (72 - 48) / 2 = 192 from
 * the bottom. Moving or resizing this means working those out again.
 */
const claim = { right: 40, bottom: 180, size: [224, 72] } as const;

/** The levels, and what the selected one brings. */
export const ChildVip = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [496, 488], scale: 0.5, untouchable: true }),
    card: image('tips', { at: [24, 256], size: [352, 208] }),
    rank: text({ ...look.itemName, text: '至尊', at: [56, 288] }),
    lvLb: text({ ...look.itemName, fontSize: 40, at: [128, 286] }),
    expBar: use<UIBar & { title: UIText }>('Common/BarCom0', { at: [56, 348], size: [288, 32] }),
    czGroup: group(),
    czImg: image('gain', { at: [56, 404], size: [28, 28], group: 'czGroup' }),
    needLb: text({ ...look.body, text: '升级还需经验', at: [92, 400], group: 'czGroup' }),
    numLb: text({ ...look.section, at: [244, 401], group: 'czGroup' }),
    boxBt: use<ThingBtn>('Common/ThingBtn', {
      right: 24,
      top: 344,
      title: '每日宝箱',
      icon: 'vip-box',
    }),
    timeLb: text({ ...look.onPicture, fontSize: 20, right: 16, top: 456, size: [104, 28], align: 'center' }),
    list: list<Level>('Vip/VipTab', {
      at: [16, 496],
      size: [688, 168],
      rows: 'across',
      gap: 12,
      padding: [12, 12],
      virtual: true,
    }),
    paper: image('pop', { left: 8, right: 8, top: 676, bottom: 136 }),
    privilegeLines: use('Vip/Hairlines', { at: [40, 722] }),
    namelb: text({ ...look.section, centerX: 0, top: 712 }),
    tqList: list<Privilege>('Vip/VipLb', {
      left: 40,
      right: 40,
      top: 754,
      bottom: 326,
      rows: 'down',
      virtual: true,
      selection: 'none',
    }),
    giftLines: use('Vip/Hairlines', { left: 40, bottom: 298 }),
    giftWord: text({ ...look.section, text: '等级礼包', centerX: 0, bottom: 288 }),
    rewardList: list<GridCom>('Common/GridCom', {
      left: 40,
      bottom: 164,
      size: [376, 112],
      rows: 'across',
      gap: 16,
      selection: 'none',
    }),
    freeBt: use<ComBtn0>('Common/ComBtn0', { ...claim, title: '免费领取' }),
    buyBt: use<ComCostBtn1>('Common/ComCostBtn1', claim),
    drawImg: use('Vip/ClaimedMark', { right: 72, bottom: 192 }),
  },
});
