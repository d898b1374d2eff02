/*
 * Lays out the comparison screen, a row of its list and the bar within that row. Names ending in 0
 * belong to the player, those ending in 1 to the other one. The view and the row component fill
 * the children by these names, so a key renamed here must be renamed there too.
 */
import { foot, image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { PowerCompareItem as ItemRow } from './PowerCompareItem';

/**
 * The sizes are shared because the right side mirrors the left on a width of 720. A stand at 24
 * with a width of 300 has its partner at 720 - 24 - 300 = 396, and a plate at 64 has its own at
 * 720 - 64 - 244 = 412.
 */
const stand = { size: [300, 126] } as const;
const plate = { size: [244, 80] } as const;
/**
 * The name has to fit between the head and the end of the plate. On the left the head ends at 12 +
 * 104 = 116, the name runs from 126 to 296, and the plate ends at 308.
 */
const name = { ...look.section, size: [170, 32] } as const;
const word = { ...look.body, fontSize: 22, lineHeight: 32, text: '战力' } as const;
/**
 * Has no size of its own. On the right, label and number stand in a line aligned to its end, so a
 * longer number pushes the label to the left instead of leaving the plate.
 */
const power = { ...look.section, fontSize: 22 } as const;

/** Both players on the field of the arena, and below them their powers, system by system. */
export const PowerCompareView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      stand0: image('stand', { ...stand, at: [24, 560] }),
      stand1: image('stand', { ...stand, at: [396, 560] }),
      spineComp0: use<UIRoleSpine>('Common/UIRoleSpine', { at: [174, 598], scale: 1.22 }),
      spineComp1: use<UIRoleSpine>('Common/UIRoleSpine', { at: [546, 598], scale: 1.22 }),
      plate0: image('row', { ...plate, at: [64, 656] }),
      plate1: image('row', { ...plate, at: [412, 656] }),
      nameLb0: text({ ...name, at: [126, 664] }),
      nameLb1: text({ ...name, at: [424, 664], align: 'right' }),
      powerImg0: text({ ...word, at: [126, 696] }),
      powerLb0: text({ ...power, at: [174, 696] }),
      power1: listOf(
        { at: [424, 696], size: [170, 32], rows: 'line', align: 'end', gap: 4, selection: 'none' },
        { powerImg1: text(word), powerLb1: text(power) },
      ),
      head0: use<HeadCom>('Common/HeadCom', { at: [12, 644], size: [104, 104] }),
      head1: use<HeadCom>('Common/HeadCom', { at: [604, 644], size: [104, 104] }),
      versus: image('battle/versus', { at: [316, 652] }),
      swords: image('duel-swords', { at: [338, 674], size: [44, 44] }),
      panel: use('Common/Panel', { at: [8, 752], size: [704, 520] }),
      list: list<ItemRow>('PowerCompare/PowerCompareItem', {
        at: [40, 784],
        size: [640, 456],
        virtual: true,
        selection: 'none',
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '战力对比' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** What a system gives to both players: they share the bar as they share the power. */
export const PowerCompareItem = layout({
  size: [640, 76],
  children: {
    powerLb0: text({ ...look.section, fontSize: 26, at: [0, 4], size: [240, 36] }),
    nameLb: text({ ...look.body, fontSize: 22, at: [240, 4], size: [160, 36], align: 'center' }),
    powerLb1: text({ ...look.section, fontSize: 26, at: [400, 4], size: [240, 36], align: 'right' }),
    bar: use<UIBar>('PowerCompare/SharedBar', { at: [0, 42] }),
  },
});

/**
 * The order of the children matters, as later ones lie on top. The foe's colour fills the whole
 * track, and the player's `bar` covers its share from above, so what is left uncovered is the
 * other player's part. At 300 of 400 a quarter of the foe's colour remains.
 */
export const SharedBar = layout({
  kind: 'bar',
  size: [640, 18],
  children: {
    track: image('battle/hp', { fill: 0 }),
    rest: image('battle/hp-foe', { fill: 5 }),
    bar: image('battle/hp-own', { fill: 5 }),
  },
});
