/*
 * Lays out the dialog that explains the masters, the notice of a new master level and the sign
 * that heads a column of attributes. Both views have a c1 controller whose pages, strengthen and
 * quality, are selected by the number of a Master, so their order must match it. In the dialog two
 * signs of 264 with a gap of 32 are 560 wide, just like the comparison rows beneath, so each sign
 * heads its own half.
 */
import { image, layout, list, row, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import { closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { EquipAttrItem2 as Comparison } from './EquipAttrItem2';
import type { EquipAttrItem5 as Gain } from './EquipAttrItem5';

/** Names a column of attributes. */
export const LevelSign = layout({
  kind: 'button',
  size: [264, 56],
  children: {
    well: image('well', { fill: 0 }),
    title: text({ ...look.section, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/**
 * Switches c1 to the given page, which must be one of its page names. EquipSuitSkinView listens
 * for that change and redraws, so the tabs need no click handler of their own. Two tabs of 272
 * make 544, which leaves 8 on either side of the 560 wide track, and their height of 72 leaves 4
 * above and below within its 80.
 */
const tab = (title: string, page: string) =>
  use<UIButton>('Common/TabBtn6', { title, size: [272, 72], opens: { c1: page } });

/** The masters of the set: what they ask for and what they give. */
export const EquipSuitSkinView = layout({
  size: [640, 680],
  controllers: { c1: ['strengthen', 'quality'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '套装大师' }),
    track: image('track', { left: 40, right: 40, top: 104, size: [560, 80] }),
    ...row(
      { at: [48, 108] },
      { btn_TableQH: tab('强化大师', 'strengthen'), btn_TablePZ: tab('品质大师', 'quality') },
    ),
    strip: image('ink', { left: 24, right: 24, top: 208, size: [592, 56] }),
    txt_desc: text({
      ...look.cream,
      markup: true,
      left: 48,
      right: 48,
      top: 208,
      size: [544, 56],
      align: 'center',
    }),
    bar_gre: use<UIBar>('Common/BarCom0', { left: 64, right: 64, top: 288, size: [512, 32] }),
    ...row(
      { at: [40, 352], gap: 32 },
      {
        btn_curLV: use<UIButton>('Equip/LevelSign', { untouchable: true }),
        btn_nextLV: use<UIButton>('Equip/LevelSign', { untouchable: true }),
      },
    ),
    list_attr: list<Comparison>('Equip/EquipAttrItem2', {
      at: [40, 424],
      size: [560, 208],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/** Celebrates a master's new level. */
export const EquipLvUpView = layout({
  size: [720, 944],
  // A tap anywhere closes it.
  opaque: false,
  controllers: { c1: ['strengthen', 'quality'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 524, bottom: 0 }),
    txt_desc: text({ ...look.section, markup: true, left: 80, right: 80, top: 600, align: 'center' }),
    txt_lvDesc: text({ ...look.itemName, at: [120, 648] }),
    arrow: image('go', { centerX: 0, top: 654 }),
    txt_nextlvDesc: text({ ...look.itemName, right: 120, top: 648 }),
    list_attr: list<Gain>('Equip/EquipAttrItem5', {
      at: [120, 704],
      size: [480, 200],
      rows: 'down',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: closeHint,
  },
});
