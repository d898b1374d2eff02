import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** What every fighter has, by the ids of the table of attributes. */
export const { hp_max: LIFE, att: ATTACK, phy_def: ARMOUR, spell_def: WARD } = AttrNameConst;
