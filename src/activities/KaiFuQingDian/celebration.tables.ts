import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface huodong_209 {
    /** On which days of the server the activity is shown: the first and the last one. */
    readonly opday?: readonly (readonly [first: number, last: number])[];
  }
}

const { kaifu_qingdian, seven_day, xinfu_tehui, shengji_youli, jubao_haoli, limit_exchange } = UIConstEnum;

/** In the order of their tabs. */
const EVENTS = [
  { id: seven_day, name: '七日目标', icon: '', lastDay: 14 },
  { id: xinfu_tehui, name: '新服特惠', icon: 'new-server', lastDay: 7 },
  { id: shengji_youli, name: '升级有礼', icon: 'level-gifts', lastDay: 7 },
  { id: jubao_haoli, name: '聚宝好礼', icon: 'treasures', lastDay: 7 },
  { id: limit_exchange, name: '限时兑换', icon: 'exchange', lastDay: 14 },
];

export default {
  huodong_209: EVENTS.map(({ id, name, icon, lastDay }, index) => ({
    id,
    type: id,
    main_icon: kaifu_qingdian,
    name,
    icon,
    paixu: index,
    opday: [[1, lastDay]] as const,
  })),
  xitong_204: EVENTS.map(({ id, name }) => ({ ID: id, name, or: 1, ios: 1 })),
} satisfies TableRows;
