/*
 * Declares the layouts of the pet dialogs and small pet parts as plain data: positions, sizes,
 * texts and the states that change them. The child names are what the view classes address, so
 * renaming one here breaks the view that fills it. Controllers list their state names in order,
 * and a view that selects by index depends on that order. Entries under "when" replace properties
 * in the named state, while "show" ties visibility to it. In the bond dialog the second pet and
 * its name share a group, so both vanish together when only one is shown.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { INK, look } from '@/ui/look';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import { attributes } from '@/ui/widgets/parts';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';

/** A pet at its best. */
export const ViewYiShouData = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '异兽' }),
    card: use<YiShouCard>('Common/YiShouCard', { at: [44, 116] }),
    jobImg: loader({ at: [300, 120], size: [40, 40] }),
    jobLb: text({ ...look.section, at: [352, 120], size: [240, 40], verticalAlign: 'middle' }),
    power: text({ ...look.body, text: '战力', at: [300, 180] }),
    powerLb: text({
      ...look.itemName,
      at: [364, 174],
      size: [228, 48],
      align: 'right',
      verticalAlign: 'middle',
    }),
    ...attributes(
      { at: [300, 228], width: 292, perLine: 1 },
      { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
    ),
    list: list<SkillComp>('Common/SkillComp', {
      at: [44, 484],
      size: [552, 100],
      rows: 'across',
      align: 'middle',
      gap: 32,
      selection: 'none',
    }),
  },
});

/**
 * Shared by both names of the bond dialog, so that they stay equally wide and centred. A name at x
 * 152 has its middle at 152 + 80 = 232 and one at 328 has it at 408, each 88 away from 320, the
 * middle of the 640 wide dialog. With one pet, the name moves to 240 and its middle falls on 320
 * exactly. The const assertion keeps the size a pair and the alignment a literal instead of
 * widening them to number[] and string.
 */
const member = { size: [160, 34], align: 'center' } as const;

/** What pets give each other. */
export const YiShouJiBanView = layout({
  size: [640, 472],
  controllers: { stateCtrl: ['two', 'one'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '羁绊' }),
    grid0: use<YiShouCom>('Common/YiShouCom', {
      at: [176, 120],
      when: { stateCtrl: { one: { at: [264, 120] } } },
    }),
    nameLb0: text({
      ...look.section,
      ...member,
      at: [152, 244],
      when: { stateCtrl: { one: { at: [240, 244] } } },
    }),
    jbGroup: group({ show: { stateCtrl: 'two' } }),
    grid1: use<YiShouCom>('Common/YiShouCom', { at: [352, 120], group: 'jbGroup' }),
    nameLb1: text({ ...look.section, ...member, at: [328, 244], group: 'jbGroup' }),
    skillLb: text({
      ...look.body,
      markup: true,
      at: [48, 300],
      size: [544, 76],
      align: 'center',
      verticalAlign: 'middle',
    }),
    desLb: text({ ...look.small, at: [48, 392], size: [544, 32], align: 'center' }),
  },
});

/** Golden, with a dot as long as a pet can be raised. */
export const YiShouLevelBtn = layout({
  kind: 'button',
  size: [352, 92],
  pivot: [0.5, 0.5],
  controllers: { look: ['plain', 'greyed', 'disabled'] },
  children: {
    face: image('main', {
      fill: 0,
      when: { look: { greyed: { sprite: 'grey' }, disabled: { sprite: 'off' } } },
    }),
    title: text({
      ...look.button,
      color: INK,
      fontSize: 36,
      letterSpacing: 10,
      left: 14,
      right: 14,
      top: 0,
      bottom: 6,
    }),
    redImg: image('dot', { right: -8, top: -8, hidden: true }),
  },
});

/** A pet and what it has left of its life. */
export const YiShouProBar = layout({
  kind: 'button',
  size: [112, 148],
  pivot: [0.5, 0.5],
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
    bar: use<UIBar>('Common/BarCom2', { at: [0, 116], size: [112, 28] }),
  },
});

/** A pet to choose. */
export const YiShouSelectComp = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { c1: ['plain', 'greyed'], selected: ['no', 'yes'] },
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', {
      at: [0, 0],
      untouchable: true,
      when: { c1: { greyed: { greyed: true } } },
    }),
    tick: image('check-on', { right: 2, top: 2, size: [40, 40], show: { selected: 'yes' } }),
  },
});
