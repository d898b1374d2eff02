/*
 * Describes as data the screens for the skins of pets, and the cards and rows that they are built
 * of. A nested part is placed by its package and name, while the type argument of use or list
 * tells which class the child has. The imports of those classes are type-only, as are the classes'
 * imports of these layouts, so the two sides don't load each other at run time. A controller names
 * pages, and show and when tie a child's visibility, place, text or opacity to them, so a class
 * mostly selects a page and fills in texts. The names of children are the fields that the classes
 * use, so renaming one means changing its class too.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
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
import type { YiShouSkinAttr as Bonus } from './YiShouSkinAttr';
import type { YiShouSkinAttrItem as StarRow } from './YiShouSkinAttrItem';
import type { YiShouSkinItem as SkinCard } from './YiShouSkinItem';
import type { YiShouSkinLockItem as BonusRow } from './YiShouSkinLockItem';

/**
 * The pages of c1 in a bonus and in a bonus row. The page life has no override: the base sprite
 * and the base text stand for it, and just attack and armour replace them. A page added here would
 * show the icon of life until markAt gets an entry for it, and the name of life until nameLb does.
 */
const marks = ['life', 'attack', 'armour'] as const;

/** The picture of an attribute, by the page. */
const markAt = (controller: string) => ({
  when: { [controller]: { attack: { sprite: 'attribute-attack' }, armour: { sprite: 'attribute-armour' } } },
});

const bonus = (column: number, line: number) =>
  use<Bonus>('YiShouSkin/YiShouSkinAttr', {
    at: [40 + 216 * column, 720 + 48 * line],
    show: { c1: 'bonus' },
  });

/**
 * Shows the skins of a kind: the figure on its stage, then the bonuses, the cards and the buttons.
 * Both spine components stand at the same spot, so they must be moved together. The list is 232
 * high, which is a card of 208 with 12 above and below. On the page two the buttons stand side by
 * side, from 40 to 320 and from 344 to 680. On the page one each is centred by itself, at (720 -
 * 280) / 2 = 220 and (720 - 336) / 2 = 192. There they would overlap, and since no page hides
 * either, the class has to set which is visible.
 */
export const YiShouSkinView = layout({
  size: [720, 1280],
  controllers: { c1: ['plain', 'bonus'], buttons: ['one', 'two'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 232], size: [500, 456] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [376, 602], untouchable: true }),
      spineComp1: use<UIRoleSpine>('Common/UIRoleSpine', { at: [376, 602], untouchable: true }),
      leftBtn: use<UIButton>('Common/PrevBtn', { at: [12, 340] }),
      rightBtn: use<UIButton>('Common/NextBtn', { at: [620, 340] }),
      searchBtn: use<UIButton>('Common/IconBtn1', { at: [16, 568], title: '加成', icon: 'function-details' }),
      fashionBtn: use<UIButton>('Common/IconBtn1', {
        at: [616, 568],
        title: '预览',
        icon: 'function-replay',
      }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 696], size: [704, 576] }),
      attr1: bonus(0, 0),
      attr2: bonus(1, 0),
      attr3: bonus(2, 0),
      attr4: bonus(0, 1),
      attr5: bonus(1, 1),
      attr6: bonus(2, 1),
      plainLb: text({
        ...look.body,
        text: '天生的模样，人人都有',
        at: [40, 720],
        size: [640, 96],
        align: 'center',
        verticalAlign: 'middle',
        show: { c1: 'plain' },
      }),
      shelf: image('track', { at: [32, 828], size: [656, 264] }),
      list: list<SkinCard>('YiShouSkin/YiShouSkinItem', {
        at: [40, 844],
        size: [640, 232],
        rows: 'across',
        gap: 10,
        padding: [10, 12],
        virtual: true,
      }),
      starBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [40, 1124],
        size: [280, 92],
        when: { buttons: { one: { at: [220, 1124] } } },
      }),
      statueBtn: use<MainBtn>('Common/MainBtn', {
        at: [344, 1124],
        size: [336, 92],
        when: { buttons: { one: { at: [192, 1124] } } },
      }),
    }),
    baseBg1: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '皮肤' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** What a skin gives. */
export const YiShouSkinAttr = layout({
  size: [208, 44],
  controllers: { c1: marks },
  children: {
    attrIcon: image('attribute-life', { left: 0, centerY: 0, size: [34, 34], ...markAt('c1') }),
    numLb: text({
      ...look.body,
      fontSize: 22,
      left: 40,
      right: 0,
      top: 0,
      size: [168, 44],
      verticalAlign: 'middle',
    }),
  },
});

/** A skin as a tall card without words. */
export const YiShouSkinItem = layout({
  kind: 'button',
  size: [148, 208],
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
    cardImg: loader({ left: 4, right: 4, top: 36, size: [140, 132] }),
    ring: image('cell-on', { fill: -6, show: { c2: 'chosen' } }),
    starGro: group(),
    starList: list<StarComp>('Common/StarComp', {
      left: 0,
      right: 0,
      bottom: 14,
      size: [148, 24],
      rows: 'across',
      align: 'middle',
      gap: -4,
      selection: 'none',
      opaque: false,
      group: 'starGro',
    }),
    flagIcon: loader({ at: [2, 2], size: [40, 40], show: { c1: 'tagged' } }),
    chuanImg: image('check-on', { right: 4, top: 18, size: [40, 40] }),
    redImg: image('dot', { right: -8, top: -8, hidden: true }),
  },
});

/** Activates a skin, or raises its star. */
export const YiShouSkinLockView = layout({
  size: [640, 960],
  controllers: { c1: ['new', 'owned'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '皮肤' }),
    bg: loader({ left: 24, right: 24, bottom: 24, size: [592, 144] }),
    card1: use<SkinCard>('YiShouSkin/YiShouSkinItem', { centerX: 0, top: 120, show: { c1: 'new' } }),
    card2: use<SkinCard>('YiShouSkin/YiShouSkinItem', { centerX: -134, top: 120, show: { c1: 'owned' } }),
    go: image('go', { at: [302, 200], size: [36, 48], show: { c1: 'owned' } }),
    card3: use<SkinCard>('YiShouSkin/YiShouSkinItem', { centerX: 134, top: 120, show: { c1: 'owned' } }),
    attr1: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 360] }),
    attr2: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 408] }),
    attr3: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 456] }),
    attr4: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 516] }),
    attr5: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 564] }),
    attr6: use<BonusRow>('YiShouSkin/YiShouSkinLockItem', { at: [40, 612] }),
    grid: use<GridCom>('Common/GridCom', { centerX: 0, bottom: 180 }),
    costPlate: image('plate', { centerX: 0, bottom: 136, size: [160, 40] }),
    costLb0: text({
      ...look.cream,
      markup: true,
      bold: true,
      centerX: 0,
      bottom: 138,
      size: [140, 38],
      align: 'center',
      verticalAlign: 'middle',
    }),
    upBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, size: [280, 80] }),
  },
});

/**
 * The common style of the two amounts in a bonus row. They align to the right, so digits line up
 * from row to row. On the page owned the left amount ends at 120 + 150 = 270, the arrow follows at
 * 321, and the right amount ends at 518. On the page new there is just one amount: the left label
 * moves to 368, the place of the hidden right one, so that its column stays the same.
 */
const number = { ...look.section, size: [150, 48], align: 'right', verticalAlign: 'middle' } as const;

/** A bonus now, and with the next star. */
export const YiShouSkinLockItem = layout({
  size: [560, 48],
  controllers: { c1: marks, lockStatue: ['new', 'owned'] },
  children: {
    diImg: image('well', { fill: 0, alpha: 0.35 }),
    icon: image('attribute-life', { left: 32, centerY: 0, size: [34, 34], ...markAt('c1') }),
    nameLb: text({
      ...look.body,
      text: '生命',
      at: [80, 7],
      when: { c1: { attack: { text: '攻击' }, armour: { text: '防御' } } },
    }),
    leftLb: text({ ...number, at: [120, 0], when: { lockStatue: { new: { at: [368, 0] } } } }),
    go: image('go', { at: [321, 12], size: [18, 24], show: { lockStatue: 'owned' } }),
    rightLb: text({ ...number, at: [368, 0], show: { lockStatue: 'owned' } }),
  },
});

/** What each star of a skin gives. */
export const YiShouSkinAttrView = layout({
  size: [640, 840],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '皮肤加成' }),
    list: list<StarRow>('YiShouSkin/YiShouSkinAttrItem', {
      at: [40, 104],
      size: [560, 696],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * A bonus text in one of three columns, which start at 20, 200 and 380. The width of 172 leaves 8
 * between them, and the last ends at 552, within the row's 560. The lines at 52 and 86 are 32 high
 * and so stay 2 apart.
 */
const part = (column: number, top: number) =>
  text({ ...look.small, at: [20 + 180 * column, top], size: [172, 32], verticalAlign: 'middle' });

/** Without a second line it stands lower. */
const first = (column: number) => ({
  ...part(column, 52),
  when: { c2: { three: { at: [20 + 180 * column, 68] as const } } },
});

/**
 * What one star gives, as a row with a title and up to six bonuses. The order of the pages of c2
 * matters, because the class selects them by index: 0 for six, 1 for three. The page three hides
 * the second line, and the first moves from 52 down to 68 to fill the space. The page dim fades
 * the paper and the title, but not the bonuses. Five rows with their gaps take 5 * 132 + 4 * 8 =
 * 692, which just fits the list of 696 in YiShouSkinAttrView.
 */
export const YiShouSkinAttrItem = layout({
  size: [560, 132],
  controllers: { c1: ['lit', 'dim'], c2: ['six', 'three'] },
  children: {
    paper: image('row', { fill: 0, when: { c1: { dim: { alpha: 0.6 } } } }),
    titleLb: text({ ...look.section, at: [20, 12], when: { c1: { dim: { alpha: 0.6 } } } }),
    attrLb1: first(0),
    attrLb2: first(1),
    attrLb3: first(2),
    attrLb4: { ...part(0, 86), show: { c2: 'six' } },
    attrLb5: { ...part(1, 86), show: { c2: 'six' } },
    attrLb6: { ...part(2, 86), show: { c2: 'six' } },
  },
});

/** The first and the last look of a skin side by side. */
export const YiShouSkinFashionView = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '预览' }),
    bg: loader({ left: 24, right: 24, top: 96, bottom: 140, fit: 'stretch' }),
    seatLeft: image('battle/seat', { at: [114, 392] }),
    seatRight: image('battle/seat', { at: [374, 392] }),
    spineleft: use<UIRoleSpine>('Common/UIRoleSpine', { at: [190, 424], scale: [-1, 1], untouchable: true }),
    spineRight: use<UIRoleSpine>('Common/UIRoleSpine', { at: [450, 424], untouchable: true }),
    videoBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, size: [280, 80], title: '战斗预览' }),
  },
});
