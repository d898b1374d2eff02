/*
 * Maps picture names to drawings: the palace as a background and as a cut-out for the dialog, and
 * a title board for each platform.
 */
import { type PictureTable, sprite, stack } from '@art/drawings';

/**
 * Must agree with the `ch` of the `dzlx_223` rows: platform 1 has 4011, platform 6 has 4016.
 */
const FIRST_TITLE = 4011;

export default {
  '': {
    'palace-window': {
      cut: [604, 416],
      parts: [{ drawing: sprite('battlefields/palace'), at: [-78, -420] }],
    },
  },
  icon: Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((platform, index) => [
      `title/${FIRST_TITLE + index}`,
      stack(sprite('titles/board'), sprite(`titles/palace${platform}`)),
    ]),
  ),
  fgui: { 'bg/lingxiaoBj': sprite('battlefields/palace') },
} satisfies PictureTable;
