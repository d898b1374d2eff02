import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  huodong_209: [
    {
      id: UIConstEnum.emperor_arrival,
      type: UIConstEnum.emperor_arrival,
      main_icon: UIConstEnum.emperor_arrival,
      main_icon2: 'emperor',
      duli: 1,
      name: '帝君降临',
    },
  ],
  xitong_204: [{ ID: UIConstEnum.emperor_arrival, name: '帝君降临', or: 1, weizhi: 1, ios: 1 }],
} satisfies TableRows;
