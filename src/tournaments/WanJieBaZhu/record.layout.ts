/*
 * Lays out the record of a match and one row of its list. The page sets the two players left and
 * right with the total score between them, above a list of WanJieBaZhuRecodeItem rows. Each row
 * keeps that split: pets over artefacts on both sides, and the round, results, powers and play
 * button in the middle. Positions are plain numbers, so whoever moves one half has to move the
 * other to match.
 */
import { dialog, rows } from '@/arenas/Ladder/ladderLists';
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { RenownComp } from '@/ui/widgets/heads/RenownComp';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { WanJieBaZhuRecodeItem as Fight } from './WanJieBaZhuRecodeItem';

/**
 * Spread after a look so that its align wins. The second name then ends at 406 + 150 = 556, as far
 * from the right edge of 720 as the first one starts from the left.
 */
const right = { align: 'right' } as const;

/** Both players of a match, and their fights. */
export const WanJieBaZhuRecodeView = layout({
  size: [720, 1140],
  children: {
    baseBg: dialog('对战记录'),
    head1: use<HeadCom>('Common/HeadCom', { at: [52, 104] }),
    nameLb1: text({ ...look.section, at: [164, 104], size: [150, 32] }),
    powerLb1: text({ ...look.body, at: [164, 136], size: [150, 34] }),
    renown1: use<RenownComp>('Common/RenownComp', { at: [164, 172] }),
    scoreTitle: text({ ...look.label, text: '总比分：', at: [300, 108], size: [120, 28], align: 'center' }),
    scoreLb: text({
      ...look.itemName,
      fontSize: 40,
      lineHeight: 52,
      at: [290, 138],
      size: [140, 52],
      align: 'center',
    }),
    head2: use<HeadCom>('Common/HeadCom', { at: [572, 104] }),
    nameLb2: text({ ...look.section, ...right, at: [406, 104], size: [150, 32] }),
    powerLb2: text({ ...look.body, ...right, at: [406, 136], size: [150, 34] }),
    renown2: use<RenownComp>('Common/RenownComp', { at: [436, 172] }),
    list: list<Fight>('WanJieBaZhu/WanJieBaZhuRecodeItem', { ...rows, at: [48, 232], size: [624, 872] }),
  },
});

/**
 * The size counts before scaling: 324 by 228 at 0.64 covers about 207 by 146, so from y 12 the
 * pets end near 158, above the artefacts at 164.
 */
const pets = (x: number) =>
  list<YiShouCom>('Common/YiShouCom', {
    at: [x, 12],
    size: [324, 228],
    scale: 0.64,
    rows: 'grid',
    perLine: 3,
    gap: 0,
    selection: 'none',
    opaque: false,
  });
/**
 * At 0.47 the box covers about 211 by 107 and ends near y 271, within the row's height of 284.
 */
const artefacts = (x: number) =>
  list<GridFabao>('Common/GridFabao', {
    at: [x, 164],
    size: [448, 228],
    scale: 0.47,
    rows: 'grid',
    perLine: 4,
    gap: 0,
    selection: 'none',
    opaque: false,
  });

export const WanJieBaZhuRecodeItem = layout({
  size: [624, 284],
  children: {
    card: image('row', { fill: 0 }),
    pets1: pets(12),
    artefacts1: artefacts(12),
    pets2: pets(398),
    artefacts2: artefacts(402),
    roundLb: text({ ...look.sign, fontSize: 30, at: [232, 16], size: [160, 44] }),
    resultImg1: loader({ at: [232, 68], size: [76, 44] }),
    resultImg2: loader({ at: [316, 68], size: [76, 44] }),
    powerLb1: text({ ...look.label, at: [226, 116], size: [84, 28], align: 'center' }),
    powerLb2: text({ ...look.label, at: [314, 116], size: [84, 28], align: 'center' }),
    lookBtn: use<UIButton>('Common/PlayBtn', { at: [288, 176] }),
  },
});
