import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { FabaoSkillDetailItem as SkillLevel } from '@/ui/widgets/growth/FabaoSkillDetailItem';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ShenTongSkill as Skill } from './ShenTongSkill';
import type { ShenTongStarItem as Thing } from './ShenTongStarItem';

/** An ability's skill: its units, whom it serves, and what each level does. */
export const ShenTongSkillDetailView = layout({
  size: [640, 1040],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '神通详情' }),
    skill: use<Skill>('ShenTong/ShenTongSkill', { at: [48, 100], untouchable: true }),
    nameLb: text({ ...look.itemName, at: [184, 108] }),
    contentLb: text({ ...look.small, at: [184, 152], size: [408, 56] }),
    unitList: list<Thing>('ShenTong/ShenTongStarItem', {
      at: [40, 228],
      size: [560, 156],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    levelList: list<SkillLevel>('Fabao/FabaoSkillDetailItem', {
      at: [40, 392],
      size: [560, 608],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/** Something that a star costs, or a unit by itself. */
export const ShenTongStarItem = layout({
  kind: 'button',
  size: [124, 156],
  pivot: [0.5, 0.5],
  controllers: { c1: ['item', 'fragments'] },
  children: {
    diImg: image('well', { fill: 0, alpha: 0.35 }),
    grid: use<GridCom>('Common/GridCom', { at: [6, 6], show: { c1: 'item' } }),
    cellImg: loader({ at: [6, 6], size: [112, 112], show: { c1: 'fragments' } }),
    scroll: image('items/scroll', { at: [22, 14], size: [80, 80], show: { c1: 'fragments' } }),
    addImg: image('plus', { at: [84, -2], size: [40, 40], show: { c1: 'fragments' } }),
    countLb: text({ ...look.onPicture, markup: true, at: [0, 90], size: [124, 28], align: 'center' }),
    nameLb: text({ ...look.label, at: [-4, 122], size: [132, 28], align: 'center' }),
  },
});
