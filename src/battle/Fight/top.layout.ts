/*
 * Places what stands at the top of a battle: names, power, heads and artefacts of both players
 * around the round number, mirrored about the middle of a width of 720. Pieces that spread
 * `single` show only while the `sides` controller is on its first page; on `teams` the round, the
 * auras and the artefact lists remain. The lists are laid out at full size and then scaled, so
 * their 350 takes up 189 on the screen.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';

/**
 * The left box runs from 126 to 296 and the right one from 424 to 594, which leaves 126 free on
 * either side. Moving one means moving the other.
 */
const name = { ...look.section, size: [170, 32] } as const;
/**
 * As wide as the name, and 33 below it: the name ends at 64 and this starts at 65.
 */
const power = { ...look.body, fontSize: 22, lineHeight: 32, size: [170, 32] } as const;
/** Cells of the usual kind, half as large: up to eight. */
const artefacts = {
  size: [350, 350],
  scale: 0.54,
  rows: 'grid',
  perLine: 3,
  gap: 7,
  selection: 'none',
  opaque: false,
} as const;

/** A camp's aura. */
export const FightAura = layout({
  kind: 'button',
  size: [96, 96],
  pivot: [0.5, 0.5],
  children: { ground: image('battle/aura', { fill: -4 }), icon: loader({ fill: 12 }) },
});

/** In the God-Demon war whole teams fight, whom its own view shows. */
const single = { show: { sides: 'single' } } as const;

/** Both players, and what they have brought along. */
export const FightTop = layout({
  size: [720, 224],
  controllers: { sides: ['single', 'teams'] },
  children: {
    card0: image('name', { at: [64, 24], size: [244, 80], ...single }),
    card1: image('name', { at: [412, 24], size: [244, 80], ...single }),
    nameLb0: text({ ...name, at: [126, 32], ...single }),
    nameLb1: text({ ...name, at: [424, 32], align: 'right', ...single }),
    powerLb0: text({ ...power, at: [126, 65], ...single }),
    powerLb1: text({ ...power, at: [424, 65], align: 'right', ...single }),
    head0: use<HeadCom>('Common/HeadCom', { at: [16, 16], ...single }),
    head1: use<HeadCom>('Common/HeadCom', { at: [608, 16], ...single }),
    versus: image('battle/versus', { at: [316, 8], ...single }),
    swords: image('battle/swords', { at: [338, 30], size: [44, 44], ...single }),
    round: image('battle/round', { at: [256, 80] }),
    roundLb: text({ ...look.cream, bold: true, at: [268, 109], size: [184, 43], align: 'center' }),
    zhenyinjiban0: use<UIButton>('Fight/FightAura', { at: [16, 120] }),
    zhenyinjiban1: use<UIButton>('Fight/FightAura', { at: [608, 120] }),
    leftList: list<GridFabao>('Common/GridFabao', { ...artefacts, at: [116, 156] }),
    rightList: list<GridFabao>('Common/GridFabao', { ...artefacts, at: [414, 156], align: 'end' }),
  },
});
