import { emoji, type PictureTable, sprite, stack } from '@art/drawings';

const title = (words: string) => stack(sprite('plaque'), sprite(words));

export default {
  icon: {
    'head/2': emoji('fox', { size: 72 }),
    'head/3': sprite('beings/head-taibai'),
    'head/4': sprite('beings/head-chixiao'),
    'head_frame/2': sprite('ring-cloud'),
    'head_frame/3': sprite('ring-flame'),
    'title/4001': title('battle/w-peak'),
    'title/4002': title('title-path'),
    'title/4003': title('title-stars'),
    'bubble/5001': sprite('row'),
    'bubble/5002': sprite('name'),
    'bubble/5003': sprite('tips'),
    'hero/1010204': sprite('beings/head-qingluan'),
    'hero/1010205': sprite('beings/head-hongxiao'),
    'hero/2010204': sprite('beings/head-yunhe'),
    'hero/3010204': sprite('beings/head-yueyao'),
    'hero/4010204': sprite('beings/head-mochen'),
    'hero_pic/sky': sprite('stage'),
    'hero_pic/library': sprite('places/library'),
  },
} satisfies PictureTable;
