/*
 * Lays out what shows auras: the button for a side's aura, a check box, a row describing one aura,
 * and the dialog that lists such rows. The rows are of the type comBuzhenFormation, whose setData
 * fills the named children, so their names must match there.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { comBuzhenFormation as AuraRow } from './comBuzhenFormation';

/** The aura that a side has, or the mark of none. */
export const AuraBtn = layout({
  kind: 'button',
  size: [104, 104],
  pivot: [0.5, 0.5],
  children: { icon: loader({ fill: 0 }) },
});

export const comBuzhenCheckBox = layout({
  kind: 'button',
  toggle: 'check',
  size: [160, 56],
  reach: [160, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    box: image('check', { at: [0, 0], when: { selected: { yes: { sprite: 'check-on' } } } }),
    title: text({ ...look.onPicture, fontSize: 20, at: [62, 0], size: [98, 56], verticalAlign: 'middle' }),
  },
});

/**
 * The icon ends at 12 + 104 = 116, and the texts start 16 further right.
 */
export const comBuzhenFormation = layout({
  size: [560, 128],
  children: {
    row: image('row', { fill: 0 }),
    img_zhenshi: loader({ at: [12, 12], size: [104, 104] }),
    txt_name: text({ ...look.section, at: [132, 16] }),
    txt_desc: text({ ...look.small, at: [132, 50] }),
    txt_attrdesc: text({ ...look.small, at: [132, 80] }),
  },
});

/**
 * The list is as wide as a row, 560, which leaves 40 on either side.
 */
export const BuzhenFormationView = layout({
  size: [640, 920],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '阵势' }),
    list_zhenyin: list<AuraRow>('BuZhen/comBuzhenFormation', {
      at: [40, 104],
      size: [560, 776],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});
