/*
 * Holds the rows that the activity adds to the tables of the game: its goods, its settings, the
 * texts of its news and refusals, and the entries that make its parts known as activities and
 * screens. The client and the zone both work from such rows; the zone reads the build cost and the
 * quotas of the exchange here. Rows are tied together by shared ids, from UIConstEnum, Constant,
 * News and the goods, so a row changed in one table may need its partner changed in another.
 */
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { CRYSTAL, PETAL, WINE } from './items';
import { News } from './News';

const { PengLaiGe_Main, PengLaiGe_Ta, PengLaiGe_DuiHuan, PengLaiGe_XunXian } = UIConstEnum;
const { PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget } = UIConstEnum;

/**
 * Feeds both `huodong_209` and `xitong_204`, so a part has the same id and name in each. The order
 * counts: the index becomes `paixu`.
 */
const ACTIVITIES = [
  { id: PengLaiGe_Ta, name: '蓬莱阁', icon: 'penglai-tower' },
  { id: PengLaiGe_PersonalTarget, name: '个人目标', icon: 'penglai-targets' },
  { id: PengLaiGe_ServerTarget, name: '全服目标', icon: 'penglai-server' },
  { id: PengLaiGe_DuiHuan, name: '蓬莱兑换', icon: 'penglai-exchange' },
  { id: PengLaiGe_XunXian, name: '寻仙', icon: 'penglai-seek' },
] as const;

/**
 * Spread into the three goods, which differ in name, picture, text and where they lead.
 */
const item = { leixing: item_type.cost, quality: 4 };
/**
 * The first parameter of a piece of news, in colour. The templates below put the number of builds
 * or the floor into `{1}`, so senders must keep the order of name, then number.
 */
const name = '[color=#abff86]{0}[/color]';

/**
 * A build costs one crystal, which the zone multiplies by the number of builds. The quotas are
 * matched to the layers of the exchange by position: 5 taken of the first opens the second, then
 * 8, then 10, and the last has 0 because nothing follows it. The ids in `ztm_007` are what the
 * zone refuses with, so 31_859 and 31_861 have to stay equal to its constants.
 */
export default {
  daoju_201: [
    {
      id: CRYSTAL,
      name: '筑阁灵晶',
      icon: CRYSTAL,
      ...item,
      get: [PengLaiGe_Ta, PengLaiGe_XunXian],
      tiaozhuan: PengLaiGe_Ta,
      miaoshu: '能托起飞檐的灵晶，建造蓬莱阁时用得上。',
    },
    {
      id: PETAL,
      name: '蓬莱花瓣',
      icon: PETAL,
      ...item,
      get: [PengLaiGe_Ta],
      tiaozhuan: PengLaiGe_DuiHuan,
      miaoshu: '从仙岛飘来的花瓣，建造蓬莱阁时落满衣襟，可兑换奇珍。',
    },
    {
      id: WINE,
      name: '仙酿',
      icon: WINE,
      ...item,
      get: [PengLaiGe_Ta, PengLaiGe_DuiHuan],
      tiaozhuan: PengLaiGe_XunXian,
      miaoshu: '埋了三百年的老酒，醉剑仙闻香便来。',
    },
  ],
  xtcs_206: [
    { id: Constant.BuildCost, other: [[1, CRYSTAL, 1]] },
    // So much news goes through the list, flies at once, and begins to fly as the tower is opened.
    { id: 214_503, num: 20 },
    { id: 214_504, num: 6 },
    { id: 214_505, num: 10 },
    // How much has to be taken of each layer until the next one opens.
    { id: Constant.Quotas, other: [[5, 8, 10, 0]] },
    { id: 214_509, num: PETAL },
    // Searches: how many are shown as the most, minutes until one comes back, up to how many, and their price.
    { id: Constant.MostSearches, num: 5 },
    { id: Constant.MinutesToRestore, num: 30 },
    { id: Constant.MostRestored, num: 5 },
    { id: Constant.SearchPrice, other: [[JADE, 0, 50]] },
  ],
  guangbo_207: [
    { id: News.Build, notice: `${name}为蓬莱阁添砖加瓦{1}次` },
    { id: News.Floor, notice: `${name}建成蓬莱阁第{1}层` },
    { id: News.GoldenFloor, notice: `${name}建成蓬莱阁第{1}层，金光满阁` },
  ],
  h_124: [PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget, PengLaiGe_DuiHuan].map((id) => ({
    id,
    bjt: String(PengLaiGe_Ta),
    lhid: kindCalled('xuanwu'),
  })),
  huodong_209: ACTIVITIES.map(({ id, name, icon }, index) => ({
    id,
    type: id,
    main_icon: PengLaiGe_Main,
    name,
    icon,
    paixu: index,
  })),
  xitong_204: [
    ...ACTIVITIES.map(({ id, name }) => ({ ID: id, name, or: 1, ios: 1 })),
    {
      ID: PengLaiGe_Main,
      name: '蓬莱阁',
      icon: 'penglai',
      or: 1,
      ios: 1,
      weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0,
      paixu: 15,
    },
  ],
  ztm_007: [
    { id: 31_859, wz: '目标尚未达成' },
    { id: 31_861, wz: '兑换次数不足' },
    { id: 31_863, wz: '没有寻仙次数' },
    { id: 31_865, wz: '请先完成当前事件' },
  ],
  shuoming_603: [
    {
      id: 3901,
      neirong: [
        '[b]蓬莱阁[/b]',
        '1. 全服道友合力建造蓬莱阁，每10次建造筑成一层。',
        '2. 每次建造消耗[color=#0b6000]筑阁灵晶[/color]，并获得[color=#0b6000]蓬莱花瓣[/color]，可在蓬莱兑换中换取奇珍。',
        '3. 筑成一层者，画像悬于该层之中。累计建造50次后，下一次筑成的必为[color=#0b6000]金阁[/color]。',
        '4. 个人目标共5轮，完成一轮的全部目标后可领取该轮大奖，并开启下一轮。',
        '5. 建造排行的奖励在活动结束后通过邮件发放。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
