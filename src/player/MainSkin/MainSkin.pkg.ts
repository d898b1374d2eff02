import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YiShouSkinAttr as Bonus } from '@/pets/YiShouSkin/YiShouSkinAttr';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { StarComp } from '@/ui/widgets/heads/StarComp';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { MainSkinItem as Card } from './MainSkinItem';
import type { MainSkinUpItem as BonusRow } from './MainSkinUpItem';

export { YiShouSkinLockItem as MainSkinUpItem } from '@/pets/YiShouSkin/YiShouSkin.pkg';

const bonus = (column: number) =>
  use<Bonus>('YiShouSkin/YiShouSkinAttr', { at: [40 + 216 * column, 790], show: { c1: 'bonus' } });

/** The skill of a skin; a tap explains it. */
export const SkillFrame = layout({
  kind: 'button',
  size: [104, 132],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-plain', { at: [0, 0], size: [104, 104] }),
    icon: loader({ at: [9, 9], size: [86, 86] }),
    title: text({ ...look.onPicture, left: -20, right: -20, bottom: 0, size: [144, 28], align: 'center' }),
  },
});

export const MainSkinView = layout({
  size: [720, 1280],
  controllers: { c1: ['plain', 'bonus'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stand: image('stand', { at: [170, 512], size: [380, 160] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 586], scale: 1.1, untouchable: true }),
      spineComp1: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 576], untouchable: true }),
      frameImg: use<UILabel>('MainSkin/SkillFrame', { at: [24, 232] }),
      skillLvLb: text({ ...look.onPicture, at: [92, 302] }),
      leftBtn: use('Common/PrevBtn', { at: [12, 620] }),
      rightBtn: use('Common/NextBtn', { at: [620, 620] }),
      searchBtn: use('Common/IconBtn1', { at: [88, 420], title: '属性', icon: 'function-details' }),
      fashionBtn: use('Common/IconBtn1', { at: [544, 420], title: '展示', icon: 'function-replay' }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 760], size: [704, 512] }),
      attr1: bonus(0),
      attr2: bonus(1),
      attr3: bonus(2),
      plainLb: text({
        ...look.body,
        text: '本来的模样，随妖阶而变',
        at: [40, 790],
        size: [640, 44],
        align: 'center',
        verticalAlign: 'middle',
        show: { c1: 'plain' },
      }),
      list: list<Card>('MainSkin/MainSkinItem', {
        at: [24, 844],
        size: [672, 272],
        rows: 'across',
        gap: 9,
        padding: [10, 14],
        virtual: true,
      }),
      starBtn: use<ComBtn1>('Common/ComBtn1', { at: [40, 1132], size: [312, 88] }),
      statueBtn: use<MainBtn>('Common/MainBtn', { at: [368, 1132], size: [312, 88] }),
    }),
    baseBg1: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '皮肤' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** Somebody down to the knee. */
export const SkinPicture = layout({
  kind: 'label',
  size: [102, 218],
  clip: true,
  children: { icon: loader({ at: [-99, 18], size: [300, 264] }) },
});

export const MainSkinItem = layout({
  kind: 'button',
  size: [124, 240],
  pivot: [0.5, 0.5],
  controllers: { c1: ['plain', 'tagged'], c2: ['chosen', 'other'] },
  children: {
    spineComp: use<SpineEffComp>('Common/SpineEffComp', {
      fill: 0,
      scale: 0.68,
      pivot: [0.5, 0.5],
      untouchable: true,
    }),
    bg: loader({ fill: 0, fit: 'stretch' }),
    cardImg: use<UILabel>('MainSkin/SkinPicture', { at: [11, 11], untouchable: true }),
    ring: image('cell-on', { fill: -8, show: { c2: 'chosen' } }),
    starGro: group(),
    starList: list<StarComp>('Common/StarComp', {
      left: 0,
      right: 0,
      bottom: 16,
      size: [124, 24],
      rows: 'across',
      align: 'middle',
      gap: -6,
      selection: 'none',
      opaque: false,
      group: 'starGro',
    }),
    flagIcon: loader({ at: [2, 2], size: [40, 40], show: { c1: 'tagged' } }),
    chuanImg: image('battle/tick', { right: -6, top: 34, size: [48, 48] }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

const row = (line: number) => use<BonusRow>('MainSkin/MainSkinUpItem', { at: [40, 392 + 48 * line] });

/** Unlocks a skin, or raises its star. */
export const MainSkinUpView = layout({
  size: [640, 840],
  controllers: { c1: ['new', 'owned'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '皮肤' }),
    bg: loader({ left: 24, right: 24, bottom: 24, size: [592, 144] }),
    card1: use<Card>('MainSkin/MainSkinItem', { at: [258, 120], show: { c1: 'new' } }),
    card2: use<Card>('MainSkin/MainSkinItem', { at: [124, 120], show: { c1: 'owned' } }),
    go: image('go', { at: [302, 216], size: [36, 48], show: { c1: 'owned' } }),
    card3: use<Card>('MainSkin/MainSkinItem', { at: [392, 120], show: { c1: 'owned' } }),
    attr1: row(0),
    attr2: row(1),
    attr3: row(2),
    grid: use<GridCom>('Common/GridCom', { centerX: 0, top: 552 }),
    costPlate: image('plate', { centerX: 0, top: 668, size: [160, 40] }),
    costLb0: text({
      ...look.cream,
      bold: true,
      centerX: 0,
      top: 668,
      size: [140, 38],
      align: 'center',
      verticalAlign: 'middle',
    }),
    upBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 32, size: [280, 80] }),
  },
});
