/** An item or a pet of this realm fits any realm. */
export const all_realm = 99;
/** The chaos realm; pets from here on count apart from those of the ordinary realms. */
export const hundun_realm = 5;
/** The kind of battle under which the recordings are seen that tables name. */
export const shi_wan = 102;
/** In place of a background: the current one stays. */
export const none = 'none';
/** The kinds of jade of the guild totems, from 1. */
export const bsNameArr = ['', '生命宝玉', '攻击宝玉', '防御宝玉', '增伤宝玉', '免伤宝玉'];
/** The qualities of pets, from 1. */
export const qualityArr = ['', 'B级', 'A级', 'S级', 'S+', '混沌', '鸿蒙'];

/** The settings that the server keeps. */
export enum pro_433_key {
  yiliang = 1,
  yinxiao = 2,
  xuanfu_qiu = 3,
  /** The finished chapter whose successor has been announced. */
  zhangjie = 11,
}

/** The kinds of items, `leixing` in their table. */
export enum item_type {
  huobi = 1,
  gift = 2,
  cost = 3,
  yuanshen = 4,
  frag = 5,
  wn_yuanshen = 6,
  baoyu = 7,
  test = 8,
}

/** The tabs of the bag. */
export enum bag_type {
  lunarMasion = 0,
  yulei = 1,
  baoyu = 2,
  miji = 3,
  equip = 4,
  frag = 5,
  item = 6,
}

/** The kinds of privileges. */
export enum TeQuanType {
  yishou_bag = 5,
  jbp = 6,
  youli = 10,
  tiandibang = 11,
  autoOrder = 12,
  shop_auto = 13,
}

/** The kinds of an item's corner mark. */
export enum ItemJbType {
  kexing = 1,
  xianding = 2,
}

/** The area of the main city where a system's button stands. */
export enum MAIN_TYPE {
  LEFTUP_TYPE = 1,
  LEFTDOWN_TYPE = 2,
  RIGHTUP_TYPE = 3,
  RIGHTDOWN_TYPE = 4,
  MIDDLE = 5,
  LEFTUP_BOTTOM_0 = 6,
}

/** Those that the city lays out. */
export type CityArea = Exclude<MAIN_TYPE, MAIN_TYPE.LEFTDOWN_TYPE | MAIN_TYPE.RIGHTDOWN_TYPE>;

/** Why the role is reported to the platform. */
export enum ESubmitType {
  create = 1,
  up_level = 2,
  enter = 3,
}

/** Kinds of battles that have a background of their own. */
export enum BattleType {
  fengshenbang = 1100001,
}

/** The platforms that the game tells apart. */
export enum platformName {
  kova = 'kova',
  wechat_kova = 'wechat_kova',
  wechat_kova_H5 = 'wechat_kova_H5',
  wechat_kova_gs_H5 = 'wechat_kova_gs_H5',
  wechat_kova_android = 'wechat_kova_android',
  kova_android = 'kova_android',
  kova_sucai = 'kova_sucai',
  kova_pingce = 'kova_pingce',
  kova_qudao = 'kova_qudao',
  kova_ios = 'kova_ios',
  kova_ios_tishen = 'kova_ios_tishen',
  bytedance_kova = 'bytedance_kova',
  bytedance_kova_android = 'bytedance_kova_android',
  bytedance_kova_H5 = 'bytedance_kova_H5',
  bytedance_kova_gs_H5 = 'bytedance_kova_gs_H5',
  biaoyan = 'biaoyan',
}

/** The steps of a start and of the first minutes that are reported to the platform. */
export enum clientEvent {
  mainTask = 'mainTask',
  createPage = 'createPage',
  initialize = 'initialize',
  selectServer = 'selectServer',
  finishServer = 'finishServer',
  enterGame = 'enterGame',
  gameTutorialFinish = 'gameTutorialFinish',
  xcx_start_request_server = 'xcx_start_request_server',
  xcx_load_server_success = 'xcx_load_server_success',
  xcx_start_login = 'xcx_start_login',
  xcx_start_load_config = 'xcx_start_load_config',
  xcx_start_connect_server = 'xcx_start_connect_server',
  xcx_start_load_resource_config = 'xcx_start_load_resource_config',
  xcx_finish_load_resource_config = 'xcx_finish_load_resource_config',
  create_role = 'create_role',
}
