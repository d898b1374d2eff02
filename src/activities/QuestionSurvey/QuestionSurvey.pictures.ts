/*
 * Draws the survey's entrance icon and the trials picture that a question shows.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/survey': sprite('items/letter'),
    'wenjuan/trials': { cut: [660, 822], parts: [{ drawing: sprite('places/trial'), at: [-30, -350] }] },
  },
} satisfies PictureTable;
