/*
 * Gives the main button of this system the letter sprite as its icon.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  icon: { [`mainBtn/${UIConstEnum.vip_service}`]: sprite('items/letter') },
} satisfies PictureTable;
