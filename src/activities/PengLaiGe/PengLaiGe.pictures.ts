/*
 * Supplies drawings for the picture paths that this activity asks for, as one table. Paths made
 * from ids of screens and goods take those ids from the same constants as the tables do, so a
 * changed id carries its picture along.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { IMMORTALS } from './immortals';
import { CRYSTAL, PETAL, WINE } from './items';

const { PengLaiGe_Ta, PengLaiGe_DuiHuan, PengLaiGe_XunXian } = UIConstEnum;

/**
 * The portraits are spread from IMMORTALS, so a new immortal there needs no entry here, just a
 * drawing under `people/`. In `zl_bg/penglai` the negative offset moves the picture left by 32 and
 * up by 320.
 */
export default {
  icon: {
    'activityIcon/penglai-tower': sprite('items/token'),
    'activityIcon/penglai-targets': sprite('items/scroll'),
    'activityIcon/penglai-server': sprite('items/medal'),
    'activityIcon/penglai-exchange': sprite('items/bamboo'),
    'activityIcon/penglai-seek': sprite('items/map'),
    'mainBtn/penglai': sprite('items/token'),
    [`wayIcon/${PengLaiGe_Ta}`]: sprite('items/token'),
    [`wayIcon/${PengLaiGe_DuiHuan}`]: sprite('items/bamboo'),
    [`wayIcon/${PengLaiGe_XunXian}`]: sprite('items/map'),
    [`item/${CRYSTAL}`]: sprite('items/crystal-light'),
    [`item/${PETAL}`]: sprite('items/petal'),
    [`item/${WINE}`]: sprite('items/wine'),
    'penglaige/zhulilibao_1': sprite('people/smith'),
    ...Object.fromEntries(
      IMMORTALS.map(({ picture, portrait }) => [`penglaige/${portrait}`, sprite(`people/${picture}`)]),
    ),
    'zl_bg/penglai': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/penglai'), at: [-32, -320] },
        { drawing: { box: [260, 196], parts: partsOf('xuanwu') }, at: [388, 8] },
      ],
    },
  },
  fgui: {
    [`bg/${PengLaiGe_Ta}`]: sprite('places/tower-sky'),
    [`bg/${PengLaiGe_XunXian}`]: sprite('places/seek'),
  },
} satisfies PictureTable;
