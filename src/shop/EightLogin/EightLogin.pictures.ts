/*
 * Maps the icons of the eight logins to drawings: the entry itself, the cards of both pets, and
 * three other things among the gifts.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  icon: {
    [`mainBtn/${UIConstEnum.eight_login}`]: sprite('items/egg-celestial'),
    'item/5120060': headOf('qilin@60'),
    'item/5140040': headOf('luanniao@150'),
    'item/3200010': sprite('items/peach'),
    'item/3100010': sprite('items/dew'),
    'item/3200020': sprite('items/pill-gold'),
  },
} satisfies PictureTable;
