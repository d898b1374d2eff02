/*
 * Lays out the hatching page, the frame around all draws, and the parts they use: tabs, the nest
 * and the switch that skips the animation. Everything here is data; the code of the views finds
 * the children by their names and turns the pages of the controllers, on which `show` and `when`
 * depend. A child that names several controllers in `show` needs all of them on the given page.
 * Types are imported for the compiler alone, while the strings passed to `use` name the component
 * that is placed.
 */
import { foot, group, image, layout, list, loader, middle, row, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { fuhuabtnTable1 as KindTab } from './fuhuabtnTable1';
import type { Nest as EggNest } from './Nest';

/** All draws, each a page below the frame. */
export const FuhuaMainView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['abilities', 'lawForms', 'artefacts', 'spirits', 'eggs'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '召唤' }),
  },
});

/** A kind of hatching, with its egg. */
export const fuhuabtnTable1 = layout({
  kind: 'button',
  size: [213, 72],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    icon: loader({ at: [44, 8], size: [56, 56] }),
    title: text({
      ...look.tab,
      color: CREAM,
      at: [106, 0],
      size: [90, 72],
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 8, top: -2, hidden: true }),
  },
});

/** Lies around the foot of its egg. */
export const Nest = layout({
  size: [0, 0],
  children: {
    egg: use<UIRoleSpine>('Common/UIRoleSpine'),
    twigs: image('eggs/nest', { at: [-200, -66] }),
    burst: use<SpineEffComp>('Common/SpineEffComp'),
  },
});

/** Lets the egg open at once. */
export const JumpBtn = layout({
  kind: 'button',
  toggle: 'check',
  size: [180, 44],
  reach: [180, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    box: image('check', { at: [0, 0], size: [44, 44], when: { selected: { yes: { sprite: 'check-on' } } } }),
    title: text({ ...look.body, text: '跳过动画', at: [56, 5] }),
  },
});

/**
 * Both prices are centred below their buttons, so a change of either width has to move them. The
 * left button has its middle at 40 + 312 / 2 = 196, and its price at 124 + 144 / 2 = 196; on the
 * right both give 524.
 */
const price = { size: [144, 48] } as const;
/** The tutorial points at both. */
const button = { size: [312, 80] } as const;
/**
 * Makes the three tabs alike but for title and icon, which are handed on to the `title` and `icon`
 * children of `fuhuabtnTable1`.
 */
const kind = (title: string, icon: string) => use<KindTab>('FuHua/fuhuabtnTable1', { title, icon });

/**
 * The pages of `c1` follow the order of `IncubationTableType` and of the tabs `btn_sele0` to
 * `btn_sele2`, so all three have to be changed together. `c2` concerns the single hatch only:
 * `free` puts a word in the place of `cost_1`, while `cost_10` stays on both pages. The plate with
 * the time shows just for an advanced hatch that has to be paid. Groups let a button and its label
 * be hidden as one, and `giftGroup` starts hidden. The nest has no size, so its place at 360, half
 * of 720, is the middle of the egg's foot.
 */
export const FuHuaView = layout({
  size: [720, 1280],
  controllers: { c1: ['advanced', 'friendship', 'faction'], c2: ['free', 'priced'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      nest: use<EggNest>('FuHua/Nest', { at: [360, 690], untouchable: true }),
    }),
    help_btn: use('Common/HelpBtn', { at: [16, 124] }),
    txt_qudaoyq: text({
      ...look.onPicture,
      text: '孵化概率详见玩法说明',
      centerX: 0,
      top: 212,
      size: [400, 28],
      align: 'center',
    }),
    giftGroup: group({ hidden: true }),
    btn_gift: use<ThingBtn>('Common/ThingBtn', { at: [16, 236], icon: 'items/giftbox', group: 'giftGroup' }),
    xfTimeLb: text({ ...look.onPicture, at: [0, 324], size: [120, 28], align: 'center', group: 'giftGroup' }),
    ...foot({
      jifenGro: group(),
      btn_jifen: use<ThingBtn>('Common/ThingBtn', {
        at: [36, 668],
        title: '积分',
        icon: 'items/medal',
        group: 'jifenGro',
      }),
      txt_jifennum: text({
        ...look.onPicture,
        at: [8, 782],
        size: [144, 28],
        align: 'center',
        group: 'jifenGro',
      }),
      exchangeGro: group(),
      btn_shop: use<ThingBtn>('Common/ThingBtn', {
        at: [596, 668],
        title: '兑换',
        icon: 'items/pouch',
        group: 'exchangeGro',
      }),
      bar_yishouduihuan: use<UIBar>('Common/BarCom0', {
        at: [584, 780],
        size: [112, 32],
        group: 'exchangeGro',
      }),
      campTrack: image('track', { at: [152, 752], size: [416, 72], show: { c1: 'faction' } }),
      campList: list<CampTab>('Common/CampTab', {
        at: [160, 752],
        size: [400, 72],
        rows: 'across',
        show: { c1: 'faction' },
      }),
      panel: use('Common/Panel', { at: [8, 832], size: [704, 332] }),
      kindTrack: image('track', { at: [32, 852], size: [656, 72] }),
      ...row(
        { at: [40, 852] },
        {
          btn_sele0: kind('高级', 'items/egg-spirit'),
          btn_sele1: kind('友情', 'items/egg-common'),
          btn_sele2: kind('阵营', 'items/egg-fire'),
        },
      ),
      btn_fuhua1: use<ComBtn1>('Common/ComBtn1', { ...button, at: [40, 936], title: '孵化一次' }),
      btn_fuhua10: use<ComBtn0>('Common/ComBtn0', { ...button, at: [368, 936] }),
      cost_1: use<CostLb>('Common/CostLb', { ...price, at: [124, 1026], show: { c2: 'priced' } }),
      txt_mianfei: text({
        ...look.itemName,
        text: '免费',
        at: [40, 1030],
        size: [312, 40],
        align: 'center',
        show: { c2: 'free' },
      }),
      cost_10: use<CostLb>('Common/CostLb', { ...price, at: [452, 1026] }),
      freePlate: image('plate', { at: [40, 1082], size: [312, 44], show: { c1: 'advanced', c2: 'priced' } }),
      txt_mianfeitime: text({
        ...look.section,
        markup: true,
        fontSize: 22,
        at: [40, 1088],
        size: [312, 34],
        align: 'center',
        show: { c1: 'advanced', c2: 'priced' },
      }),
      btn_jump: use<UIButton>('FuHua/JumpBtn', { at: [434, 1084] }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
