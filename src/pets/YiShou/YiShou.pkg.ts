/*
 * Declares the layouts of the pet windows and list rows, and gathers those of the subfolders under
 * one module. The component classes take their types from here, so a child's name in a layout is
 * also the field that a class writes to. Lists name their row as a 'package/layout' string, which
 * ties them to an export by its spelling alone. The type given to a list or to a used widget is
 * imported as a type only and adds nothing at run time.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { attributes, stars } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { NamePlaque } from '@/ui/widgets/places/NamePlaque';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { attributePair } from './attributePair.layout';
import type { SkillTalenItem as Talent } from './SkillTalenItem';
import type { YiShouAttrItem as Attributes } from './YiShouAttrItem';

export * from './evolution/evolution.layout';
export * from './level/level.layout';
export * from './pet.layout';
export * from './potentials/potentials.layout';
export * from './stars/immortal.layout';
export * from './stars/stars.layout';

/**
 * Ties four label names to attributes, and both YiShouAttrTips and TuJianView spread the result
 * into their children. YiShouAttrTips.open fills the same labels by name: attrLb0 from hp_max,
 * attrLb1 from att, attrLb2 from phy_def and attrLb3 from spell_def. Changing the order here
 * without changing it there would put numbers beside the wrong attribute. The const assertion
 * keeps the values as literal types, where they would otherwise widen to string.
 */
const main = { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' } as const;

/** All attributes of a pet. */
export const YiShouAttrTips = layout({
  size: [640, 752],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '属性详情' }),
    ...attributes({ at: [48, 104], width: 544 }, main),
    list: list<Attributes>('YiShou/YiShouAttrItem', {
      at: [40, 232],
      size: [560, 480],
      rows: 'down',
      selection: 'none',
    }),
  },
});

/**
 * The row of the list in YiShouAttrTips is the shared pair layout under a second name. The export
 * has to keep this name, because the list asks for 'YiShou/YiShouAttrItem' and the class of the
 * row is typed by it. The class writes to bg, typeLb0, attrLb0, typeLb1 and attrLb1, so a change
 * to the shared pair has to keep these five children.
 */
export const YiShouAttrItem = attributePair;

/** What the stars of a pet give. */
export const SkillTalentTips = layout({
  size: [640, 480],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '天赋' }),
    list: list<Talent>('YiShou/SkillTalenItem', {
      at: [40, 104],
      size: [560, 336],
      rows: 'down',
      selection: 'none',
    }),
  },
});

/**
 * One row of the list in SkillTalentTips, as wide as that list: 560. The margins of 16 on both
 * sides leave 528 for the text. At 88 a row, the list's height of 336 holds three full rows and
 * part of a fourth. Markup has to stay on, since the text carries tags such as nobr and terms that
 * can be followed to an explanation.
 */
export const SkillTalenItem = layout({
  size: [560, 88],
  children: {
    bg: image('well', { fill: 0, alpha: 0.35 }),
    desLb: text({ ...look.body, markup: true, left: 16, right: 16, top: 10 }),
  },
});

/** A kind of pet at its best. */
export const TuJianView = layout({
  size: [720, 1280],
  children: {
    bg1: loader({ fill: 0, fit: 'cover' }),
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 262], size: [500, 456] }),
      roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 632], scale: 1.1, untouchable: true }),
      effComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 632], untouchable: true }),
      leftBt: use<UIButton>('Common/PrevBtn', { at: [12, 360] }),
      rightBt: use<UIButton>('Common/NextBtn', { at: [620, 360] }),
    }),
    nameLb: use<NamePlaque>('Common/NamePlaque', { centerX: 0, top: 20 }),
    starList: stars([180, 126], 360, 43),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 24 }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 724], size: [704, 548] }),
      seat: image('battle/seat', { at: [44, 856] }),
      roleSpine1: use<UIRoleSpine>('Common/UIRoleSpine', { at: [120, 890], scale: 0.6, untouchable: true }),
      posLb: text({ ...look.label, at: [32, 930], size: [176, 28], align: 'center' }),
      levelLb: text({ ...look.itemName, at: [232, 760], size: [100, 48], verticalAlign: 'middle' }),
      jieImg: use<UILabel>('Common/TextPlate', { at: [336, 762], size: [104, 44], title: '五阶' }),
      power: text({ ...look.body, text: '战力', at: [460, 768] }),
      powerLb: text({
        ...look.itemName,
        at: [516, 760],
        size: [164, 48],
        align: 'right',
        verticalAlign: 'middle',
      }),
      ...attributes({ at: [232, 820], width: 448 }, main),
      skillList: list<SkillComp>('Common/SkillComp', {
        at: [32, 976],
        size: [400, 96],
        rows: 'across',
        gap: 10,
        selection: 'none',
      }),
      rewardLb: text({
        ...look.body,
        text: '图鉴奖励',
        at: [448, 1000],
        size: [112, 48],
        align: 'right',
        verticalAlign: 'middle',
      }),
      rewardGrid: use<GridComStatue>('Common/GridComStatue', { at: [572, 968] }),
      jbGroup: group(),
      jbBg: image('row', { at: [32, 1100], size: [656, 112], group: 'jbGroup' }),
      jbList: list<YiShouCom>('Common/YiShouCom', {
        at: [48, 1118],
        size: [230, 112],
        scale: 0.68,
        rows: 'across',
        gap: 6,
        selection: 'none',
        group: 'jbGroup',
      }),
      jbLb: text({
        ...look.body,
        at: [232, 1110],
        size: [436, 92],
        verticalAlign: 'middle',
        group: 'jbGroup',
      }),
    }),
  },
});
