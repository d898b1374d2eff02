/*
 * Holds the table of city icons as plain data, tying each system id to an area, with a name and a
 * lasting mark where needed.
 */
import { type CityArea, MAIN_TYPE } from '@/core/enums/ComConst';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

interface Entry {
  /**
   * Also the key by which other code treats an entry specially: placeIcons hides the small icons
   * of kaifu_qingdian and north_fish_main, which isGreat assigns to the large one.
   */
  readonly id: number;
  readonly name?: string;
  readonly area: CityArea;
  /** It is always there. */
  readonly stays?: true;
}

/** What has an icon in the city, each area in its order. */
export const ENTRIES: readonly Entry[] = [
  { id: UIConstEnum.first_charge, area: MAIN_TYPE.LEFTUP_TYPE },
  { id: UIConstEnum.welfare_hall, name: '福利', area: MAIN_TYPE.MIDDLE, stays: true },
  { id: UIConstEnum.daily_deals, area: MAIN_TYPE.MIDDLE },
  { id: UIConstEnum.jbp, name: '聚宝盆', area: MAIN_TYPE.MIDDLE, stays: true },
  { id: UIConstEnum.XianShiHuoDong, name: '限时活动', area: MAIN_TYPE.MIDDLE },
  { id: UIConstEnum.kaifu_qingdian, name: '开服庆典', area: MAIN_TYPE.RIGHTUP_TYPE },
  { id: UIConstEnum.north_fish_main, name: '北冥有鱼', area: MAIN_TYPE.RIGHTUP_TYPE },
  { id: UIConstEnum.ChongZhiPaiHang, name: '冲榜', area: MAIN_TYPE.RIGHTUP_TYPE },
  { id: UIConstEnum.treasure_main, name: '寻宝', area: MAIN_TYPE.LEFTUP_BOTTOM_0 },
];
