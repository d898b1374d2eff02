/*
 * Lays out the dialogs opened from the draw page, with the rows and skill buttons they are built
 * of. The pack dialog is the shared one, exported again under the name its view asks for. The
 * dialog for wishes nests the smaller layouts: its list repeats the choice row, and both that row
 * and the named skill hold the round skill button. Its c1 and that of the row list their pages in
 * different orders, so an index means something else in each; page names are the surer way.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComFaBaoChouJiangItem2 as Skill } from './ComFaBaoChouJiangItem2';
import type { ComFaBaoChouJiangItem3 as NamedSkill } from './ComFaBaoChouJiangItem3';
import type { ComFaBaoChouJiangItem4 as Choice } from './ComFaBaoChouJiangItem4';

export { packDialog as FaBaoChouJiangLiBaoView } from '../wishes/packDialog.layout';

/**
 * Spread into a child, this shows it only while a wish exists. It fits only layouts whose c1 has a
 * page 'wished'.
 */
const wished = { show: { c1: 'wished' } } as const;

/**
 * The sun is scaled to 236 wide. Half of that, 118, added to its corner [46, 110] gives [164,
 * 228], the very point where spineComp stands, so whoever moves one must move the other.
 */
export const FaBaoChouJiangTiHuanView = layout({
  size: [672, 1024],
  controllers: { c1: ['empty', 'wished'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '心愿法宝' }),
    shelf: image('well', { at: [24, 96], size: [624, 264] }),
    sun: use('Common/Sun', { at: [46, 110], scale: 236 / 420, ...wished }),
    spineComp: use<SpineCom>('Common/SpineCom', {
      at: [164, 228],
      scale: 0.6,
      untouchable: true,
      ...wished,
    }),
    img_tab: loader({ at: [328, 132], size: [56, 56], ...wished }),
    txt_name: text({ ...look.itemName, at: [396, 140], ...wished }),
    com_name: use<NamedSkill>('FaBaoChouJiang/ComFaBaoChouJiangItem3', { at: [328, 212], ...wished }),
    emptyTip: use('Common/EmptyTip', {
      centerX: 0,
      top: 168,
      title: '请先选择心愿法宝',
      show: { c1: 'empty' },
    }),
    list_choose: list<Choice>('FaBaoChouJiang/ComFaBaoChouJiangItem4', {
      at: [24, 376],
      size: [624, 616],
      rows: 'down',
      gap: 12,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The pivot in the middle makes the button scale about its centre and not its corner.
 */
export const ComFaBaoChouJiangItem2 = layout({
  kind: 'button',
  size: [104, 104],
  pivot: [0.5, 0.5],
  children: { img_skill: loader({ fill: 8 }), frame: image('ring', { fill: 0 }) },
});

/**
 * The inner button is untouchable, so a press on the icon counts for the whole named button.
 */
export const ComFaBaoChouJiangItem3 = layout({
  kind: 'button',
  size: [296, 104],
  children: {
    com_skill: use<Skill>('FaBaoChouJiang/ComFaBaoChouJiangItem2', { at: [0, 0], untouchable: true }),
    txt_name: text({ ...look.section, at: [120, 36], size: [176, 32] }),
  },
});

/**
 * The button's place at the right of the row. The label 已选择 repeats the same right edge, width and
 * centre with a lower height, so one takes the other's place when c1 changes.
 */
const answer = { right: 24, centerY: 0, size: [176, 76] } as const;

/** An artefact that can be wished for. */
export const ComFaBaoChouJiangItem4 = layout({
  size: [624, 128],
  controllers: { c1: ['wished', 'other'] },
  children: {
    paper: image('row', { fill: 0 }),
    btn_item: use<GridCom>('Common/GridCom', { at: [20, 8] }),
    nameLb: text({ ...line.title, at: [152, 47], size: [140, 34] }),
    com_skill: use<Skill>('FaBaoChouJiang/ComFaBaoChouJiangItem2', { at: [300, 12] }),
    btn_change: use<ComBtn0>('Common/ComBtn0', { ...answer, title: '选择', show: { c1: 'other' } }),
    btn_yixuanze: text({
      ...look.section,
      text: '已选择',
      right: 24,
      centerY: 0,
      size: [176, 32],
      align: 'center',
      show: { c1: 'wished' },
    }),
  },
});
