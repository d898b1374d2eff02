/*
 * Describes the growth pop-ups and their rows as data: sizes, controllers with named pages, and
 * children whose looks depend on those pages. Component code reaches children and controllers by
 * the keys used here, such as `contentLb` and `c1`, so a renamed key or a reordered page changes
 * what that code finds. Lists and embedded parts refer to other layouts by package and name, as in
 * `Fabao/FabaoStarAttrItem`.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { StarComp } from '../heads/StarComp';
import type { SpineEffComp } from '../spine/SpineEffComp';
import type { TabBtn3 } from '../tabs/TabBtn3';
import type { superLable as TermLabel } from '../terms/superLable';
import type { FabaoSkillDetailItem as SkillLevel } from './FabaoSkillDetailItem';
import type { FabaoStarAttrItem as StarBonus } from './FabaoStarAttrItem';

/** What the player has not reached yet. */
const FAINT = { alpha: 0.6 };

/**
 * These become the pages of `c1`. The icon's own sprite already serves `life`, so only the other
 * three have an entry under `when`; a further attribute would need a page here and a sprite there.
 */
const attributes = ['life', 'attack', 'armour', 'ward'] as const;

/** An attribute before and after. */
export const AttrChangeCom = layout({
  size: [480, 44],
  controllers: { c1: attributes },
  children: {
    icon: image('attribute-life', {
      at: [0, 2],
      when: {
        c1: {
          attack: { sprite: 'attribute-attack' },
          armour: { sprite: 'attribute-armour' },
          ward: { sprite: 'attribute-ward' },
        },
      },
    }),
    leftLb: text({ ...look.section, at: [64, 6], size: [160, 32] }),
    arrow: image('go', { at: [228, 10] }),
    rightLb: text({ ...look.section, at: [280, 6] }),
    upImg: image('gain', { right: 0, centerY: 0, size: [32, 32] }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [240, 22], untouchable: true }),
  },
});

/** The step of an awakening. */
const jieCom = use('Fabao/StepBadge', { left: 12, top: 12 });

/**
 * Because `none` comes first, the index of a page equals its step: `step3` is at index 3.
 */
export const StepBadge = layout({
  size: [72, 40],
  controllers: { c1: ['none', 'step1', 'step2', 'step3', 'step4', 'step5'] },
  children: {
    badge: image('badge', { fill: 0 }),
    jieLb: text({ ...look.label, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/**
 * The pages stand in the order of SkillOwner, from artefact at 0 to skin at 3, so a change to one
 * list has to be made in the other. The tabs belong to the law form page alone and the star to the
 * constellation page alone. The step badge reuses `jieCom` but moves it to the place of the level
 * badge under the icon.
 */
export const FabaoSkillDetailView = layout({
  size: [640, 1000],
  controllers: { c1: ['artefact', 'constellation', 'lawForm', 'skin'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '技能详情' }),
    disc: image('disc-dark', { at: [48, 104], size: [104, 104] }),
    skillIcon: loader({ at: [68, 124], size: [64, 64] }),
    xingxiuImg: image('star', { at: [128, 96], show: { c1: 'constellation' } }),
    dengjiImg: image('badge', { at: [60, 188], size: [80, 32] }),
    lv: text({ ...look.label, at: [60, 190], size: [80, 28], align: 'center' }),
    jieCom: { ...jieCom, left: 64, top: 184 },
    skillNameLb: text({ ...look.itemName, at: [176, 112] }),
    contentLb: text({ ...look.small, at: [176, 156], size: [416, 56] }),
    tabList: list<TabBtn3>('Common/TabBtn3', {
      at: [192, 224],
      size: [264, 72],
      rows: 'across',
      show: { c1: 'lawForm' },
    }),
    list: list<SkillLevel>('Fabao/FabaoSkillDetailItem', {
      at: [40, 224],
      size: [560, 736],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The pages of `c3` stand in the order of SkillRowKind. An awakening row has its step badge in the
 * corner where the other kinds have `lv`, so exactly one of the two shows on each page. `grayImg`
 * starts hidden and lies where the list of stars begins, at 88, 16.
 */
export const FabaoSkillDetailItem = layout({
  size: [560, 128],
  controllers: {
    c1: ['odd', 'even'],
    c2: ['reached', 'current', 'ahead'],
    c3: ['artefact', 'constellation', 'talent', 'awakening', 'ability', 'skin'],
  },
  children: {
    paper: image('row', { fill: 0, when: { c1: { even: { sprite: 'well' } } } }),
    current: image('cell-on', { fill: -4, show: { c2: 'current' } }),
    lv: text({
      ...look.section,
      at: [16, 12],
      show: { c3: ['artefact', 'constellation', 'talent', 'ability', 'skin'] },
      when: { c2: { ahead: FAINT } },
    }),
    list: list<StarComp>('Common/StarComp', {
      at: [88, 16],
      size: [160, 24],
      rows: 'across',
      gap: -6,
      selection: 'none',
      opaque: false,
    }),
    jieCom: { ...jieCom, show: { c3: 'awakening' } },
    superLable: use<TermLabel>('Common/superLable', {
      left: 16,
      right: 16,
      top: 48,
      bottom: 8,
      size: [528, 72],
      when: { c2: { ahead: FAINT } },
    }),
    grayImg: image('star-off', { at: [88, 16], size: [24, 24], hidden: true }),
  },
});

/**
 * Pictures and numbers come in pairs: each number starts 56 to the right of its picture and 6
 * below its top, as with 72, 104 and 128, 110. Move both together.
 */
const total = (sprite: string, x: number, y: number) => image(sprite, { at: [x, y] });
const amount = (x: number, y: number) => text({ ...look.section, at: [x, y] });

/** What all stars of an artefact or a law form add up to. */
export const FabaoStarAttrView = layout({
  size: [640, 960],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '星级属性' }),
    life: total('attribute-life', 72, 104),
    attr1: amount(128, 110),
    attack: total('attribute-attack', 344, 104),
    attr2: amount(400, 110),
    armour: total('attribute-armour', 72, 156),
    attr3: amount(128, 162),
    ward: total('attribute-ward', 344, 156),
    attr4: amount(400, 162),
    attrLb: text({ ...look.small, at: [48, 212], size: [544, 32], align: 'center' }),
    list: list<StarBonus>('Fabao/FabaoStarAttrItem', {
      at: [48, 256],
      size: [544, 664],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * `setData` picks the page by index, 0 for `reached` and 1 for `ahead`, so this order must stay.
 * The background has no `bottom` because it is 3 higher than the row, here 63 against 60, and
 * `setData` sets both heights anew for each text.
 */
export const FabaoStarAttrItem = layout({
  size: [544, 60],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    bg: image('well', { left: 0, right: 0, top: 0, size: [544, 63] }),
    contentLb: text({
      ...look.small,
      markup: true,
      left: 16,
      right: 16,
      top: 4,
      when: { c1: { ahead: FAINT } },
    }),
  },
});
