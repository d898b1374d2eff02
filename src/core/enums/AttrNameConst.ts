import { getAttrByBs, getAttrName, getSortAttr, getValByType } from './attributes';

/** The ids of currencies and attributes, and how attributes are shown. */
export const AttrNameConst = {
  // What a reward is: an item, a piece of equipment, or else a currency.
  item: 1,
  equip: 2,
  exp: 3,
  xian_yu: 4,
  ling_shi: 5,
  sheng_wang: 6,
  zhan_gong: 7,
  fu_hua_jifen: 8,
  xian_meng_gong_xian: 9,
  you_qing_dian: 10,
  ling_yuan: 11,
  xian_yuan: 12,
  vip_exp: 13,
  yi_shou_exp: 14,
  you_li_zhi: 15,
  xian_meng_jing_yan: 16,
  yi_shou_jing_po: 17,
  yi_shou_can_hun: 18,
  yuanshen_suipian: 19,
  canpo_yuanshen: 20,
  sword_point: 21,
  gong_de: 22,
  fabao_fragment: 24,
  wendao: 25,
  kunlun_jf: 26,
  hundun_task_jifen: 33,
  daijinquan: 100,
  daijinquan1: 101,
  daijinquan2: 102,
  jingcaibi: 1000,

  // Rows of the table of attributes, whose ids have nothing to do with those above.
  hp_max: 101,
  att: 102,
  phy_def: 103,
  spell_def: 104,
  hp_per: 201,
  att_per: 202,
  phy_def_per: 203,
  spell_def_per: 204,

  /** The pictures of attributes by their types. */
  attrIconMap: { 51: '101', 53: '102', 27: '103', 28: '104' } as Readonly<Record<number, string>>,
  /** The fields of the role by the keys under which the server sends their changes. */
  huoBiMap: { totalStrendth: 'totalStrendth', totalStrendthNoTips: 'totalStrendth', lv: 'level' },

  getValByType,
  getAttrName,
  getAttrByBs,
  getSortAttr,
} as const;
