/*
 * Puts together the pictures of the towers, the star page and its pass from drawings that exist
 * already. Each entry of SCENES belongs to the tower of the same place; perTower goes through them
 * and names the results by index. The cards on the main page and the bg column of sxtkq_261 ask
 * for these names, so order and numbering have to agree.
 */
import { type Drawing, glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { type Tower, towerOf } from './towers';

/** Where the towers stand, and the part of it that their cards show. */
const SCENES = [
  ['battlefields/bamboo', [8, 540], 0.9],
  ['battlefields/snow', [8, 520], 0.9],
  ['battlefields/fire', [8, 520], 0.9],
  ['places/festival', [0, 420], 0.93],
  ['places/void', [0, 200], 0.93],
] as const;

type Scene = (typeof SCENES)[number];

/** The lord of a tower before its scene. */
function card({ lord: beast }: Tower, [scene, [x, y], scale]: Scene): Drawing {
  // Its parts lie in a box of their own, so the whole beast can be placed at once.
  const lord = { box: [220, 138] as const, parts: partsOf(beast) };
  return {
    cut: [668, 134],
    scale,
    parts: [
      { drawing: sprite(scene), at: [-x, -y] },
      { drawing: lord, at: [12, 6] },
    ],
  };
}

/**
 * Names count from 0, towers from 1: index 0 draws tower 1 under sixiangta/sixiangTa_0. A change
 * in the order of SCENES gives the towers other backgrounds.
 */
const perTower = (name: string, draw: (tower: Tower, scene: Scene) => Drawing) =>
  Object.fromEntries(
    SCENES.map((scene, index) => [`sixiangta/${name}${index}`, draw(towerOf(index + 1), scene)]),
  );

/**
 * Grouped by where a picture is looked up; the names under each group are those that the views and
 * tables use.
 */
export default {
  '': {
    'symbols-gaze': glyph('telescope'),
    'symbols-help': glyph('fist'),
    'symbols-stars': glyph('star-formation'),
    'symbols-chart': glyph('star-swirl', { size: 96 }),
  },
  icon: {
    ...perTower('sixiangTa_', card),
    ...perTower('sixiangTaName_', ({ lord }) => sprite(`towers/name-${lord}`)),
    ...perTower('scene', (_, [scene]) => sprite(scene)),
    'sixiangta/sixiangta_guanxinBg': {
      cut: [656, 664],
      parts: [{ drawing: sprite('places/stars'), at: [-32, -100] }],
    },
    'zl_bg/sixiangta': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/pass-title'), at: [0, 0] },
        { drawing: { box: [260, 196], parts: partsOf('baize') }, at: [388, 8] },
      ],
    },
  },
  fgui: { 'bg/108000': sprite('places/stars') },
} satisfies PictureTable;
