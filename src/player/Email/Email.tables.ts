/*
 * Declares the table of mail templates and supplies rows for it, along with the rows that other
 * tables need for mails, such as the text for having nothing to delete.
 */
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    youjian_203: youjian_203;
  }

  /** Templates of mails. */
  interface youjian_203 {
    readonly id: number;
    readonly title: string;
    /** With places for parameters: {0}, {1}. */
    readonly content: string;
    /** The converter of each parameter, joined by "_". */
    readonly paramCall: string;
  }
}

/**
 * Templates 1 and 3 name no converter, so "3_10" puts 3 and 10 into template 1 as they are.
 * Template 2 has its item id turned into the name of the item.
 */
export default {
  youjian_203: [
    {
      id: 1,
      title: '万妖斗法周赏',
      content: '本周你在万妖斗法上位列第 {0} 名，胜出 {1} 场。天庭备下薄礼，请查收。',
    },
    {
      id: 2,
      title: '寻宝遗珍',
      content: '你寻宝时落下了{0}，土地公已替你收好，随信奉还。',
      paramCall: 'itemName',
    },
    { id: 3, title: '宗族分红', content: '宗族本周的收成已经点清，你分得其中 {0} 成。' },
  ],
  ztm_007: [{ id: 31301, wz: '无可删除邮件' }],
  xitong_204: [{ ID: UIConstEnum.email, name: '邮件', ios: 1 }],
  xbq_117: [{ id: UIConstEnum.email, name: '系统' }],
} satisfies TableRows;
