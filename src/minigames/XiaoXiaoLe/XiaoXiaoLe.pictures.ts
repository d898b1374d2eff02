/*
 * Maps the tile kinds, the background and a reward title to drawn sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

/**
 * The order decides the kind: bamboo becomes hc_animal_1, peach hc_animal_6.
 */
const TILES = ['bamboo', 'butterfly', 'coin', 'koi', 'lotus', 'peach'];

export default {
  '': Object.fromEntries(
    TILES.map((name, index) => [`XiaoXiaoLe/hc_animal_${index + 1}`, sprite(`games/tile-${name}`)]),
  ),
  fgui: { 'bg/xiaoxiaole': sprite('places/pets') },
  icon: { 'rewardTitle/21': sprite('pieces/word-passed') },
} satisfies PictureTable;
