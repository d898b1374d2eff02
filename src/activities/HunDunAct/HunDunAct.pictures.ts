/*
 * Maps the names under which the activity asks for pictures to the drawings that stand for them.
 * Names that depend on a pet or a pool are generated from CHAOS_PETS and POOLS, the others are
 * written out.
 */
import { type Cutting, glyph, type PictureTable, sprite, stack } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHAOS_PETS, POOLS } from './chaosPets';
import { FLAME } from './items';

/**
 * Also the drawing from which the pop-up scenes are cut. A scene with the corner [32, 330] places
 * it at [-32, -330], so the window begins at that point of the drawing.
 */
const VOID = 'places/void-calm';

/** The void behind a pop-up's pet. */
const scene = (cut: Cutting['cut'], [x, y]: readonly [number, number]): Cutting => ({
  cut,
  parts: [{ drawing: sprite(VOID), at: [-x, -y] }],
});

/**
 * Matched to CHAOS_PETS by position, so a pet that is added there needs an entry here at the same
 * place.
 */
const CORES = ['items/egg-celestial', 'items/egg-spirit', 'items/heart-blue'];

/**
 * Each pet gets a name picture ending in _2, but just the first pet of a pool gets a praise
 * picture ending in _1 and a head. Pools are counted from 1 in the names: the pool at index 0
 * gives hdbg_1, hd_1 and chaos-offer_1.
 */
export default {
  icon: {
    ...Object.fromEntries(
      CHAOS_PETS.map(({ id, beast }) => [`HunDun/${id}_2`, sprite(`chaos/name-${beast}`)]),
    ),
    ...Object.fromEntries(
      POOLS.flatMap(([{ id, beast }], index) => [
        [`HunDun/${id}_1`, sprite(`chaos/praise-${beast}`)],
        [`HunDun/hdbg_${index + 1}`, sprite(VOID)],
        [`HunDun/hd_${index + 1}`, sprite(`chaos/title-${index + 1}`)],
        [`head/chaos-${beast}`, headOf(beast)],
        [`mainBtn/chaos-offer_${index + 1}`, sprite('items/crystal-dark')],
      ]),
    ),
    'HunDun/call': sprite('chaos/call'),
    'HunDun/locked': stack(sprite('disc-dark'), glyph('padlock')),
    'HunDun/bought': sprite('check-on'),
    'head_frame/chaos-moon': sprite('frames/moon'),
    'head_frame/chaos-thunder': sprite('frames/thunder'),
    'head_frame/chaos-dragon': sprite('frames/dragon'),
    ...Object.fromEntries(CHAOS_PETS.map(({ core }, index) => [`item/${core}`, sprite(CORES[index] ?? '')])),
    [`item/${FLAME}`]: sprite('items/soulflame'),
    [`wayIcon/${UIConstEnum.hundun_task}`]: sprite('items/scroll'),
    [`wayIcon/${UIConstEnum.hundun_libao}`]: sprite('items/pouch'),
    'item/chaos-points': sprite('items/starsand'),
    'mainBtn/chaos': sprite('items/soulflame'),
    'activityIcon/chaos-recruit': sprite('items/egg-celestial'),
    'activityIcon/chaos-tasks': sprite('items/scroll'),
    'activityIcon/chaos-trial': sprite('items/sword-2'),
    'activityIcon/chaos-pass': sprite('items/token'),
    'activityIcon/chaos-gifts': sprite('items/giftbox'),
  },
  fgui: {
    'bg/hundun_1': sprite(VOID),
    'bg/hundun_2': sprite(VOID),
    'bg/hundun_change': scene([656, 520], [32, 330]),
    'bg/pailian_bg': scene([656, 764], [32, 250]),
    'bg/hundunzhigou_diban': scene([656, 596], [32, 400]),
  },
} satisfies PictureTable;
