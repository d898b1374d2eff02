/*
 * Maps picture names to drawings for heads, frames, titles, bubbles and backgrounds. Titles are
 * built from two parts by one helper: the words lie over a plaque that starts 36 to the left of
 * the cut and 6 above it, so that its edge falls outside.
 */
import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';

/** Without the plaque's wide margins, so that the words can be read beside a name. */
const title = (words: string): Drawing => ({
  cut: [248, 84],
  parts: [
    { drawing: sprite('plaque'), at: [-36, -6] },
    { drawing: sprite(words), at: [26, 8] },
  ],
});

/**
 * The last part of a key matches a value in the tables: portrait 2002 has resource [2, 2] and its
 * picture is head/2, while the hero and hero_pic keys end in the head and the bg of a pet's or
 * skin's row.
 */
export default {
  icon: {
    'head/2': headOf('jiuwei'),
    'head/3': sprite('beings/head-taibai'),
    'head/4': sprite('beings/head-chixiao'),
    'head/5': sprite('beings/head-yueyao'),
    'head/6': sprite('beings/head-hongxiao'),
    'head/7': sprite('beings/head-mochen'),
    'head/8': sprite('beings/head-biwu'),
    'head_frame/2': sprite('frames/clouds'),
    'head_frame/3': sprite('frames/flames'),
    'title/4001': title('battle/w-peak'),
    'title/4002': title('title-path'),
    'title/4003': title('title-stars'),
    'bubble/5001': sprite('bubbles/plain'),
    'bubble/5002': sprite('bubbles/cloud'),
    'bubble/5003': sprite('bubbles/gold'),
    'hero/1010204': sprite('beings/head-qingluan'),
    'hero/1010205': sprite('beings/head-hongxiao'),
    'hero/2010204': sprite('beings/head-yunhe'),
    'hero/3010204': sprite('beings/head-yueyao'),
    'hero/4010204': sprite('beings/head-mochen'),
    'hero/5010204': sprite('beings/head-hongxiao'),
    'hero/6010204': sprite('beings/head-biwu'),
    'hero/7010204': sprite('beings/head-chixiao'),
    'hero/8010204': sprite('beings/head-taibai'),
    'hero_pic/sky': sprite('stage'),
    'hero_pic/library': sprite('places/library'),
  },
} satisfies PictureTable;
