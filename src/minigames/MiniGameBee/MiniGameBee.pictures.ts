/*
 * Maps picture names to drawings; the win picture is composed, with the word laid at 177, 92 over
 * the banner.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'places/library': sprite('places/library') },
  icon: {
    'minigame/level1': sprite('games/puzzle-1'),
    'minigame/level2': sprite('games/puzzle-3'),
    'minigame/game_win': {
      cut: [720, 264],
      parts: [
        { drawing: sprite('battle/win'), at: [0, 0] },
        { drawing: sprite('pieces/word-jigsaw'), at: [177, 92] },
      ],
    },
  },
} satisfies PictureTable;
