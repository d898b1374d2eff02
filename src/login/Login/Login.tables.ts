/*
 * Declares the table of role names and fills its one row, from which the login controller joins a
 * random entry of each list.
 */
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    cjue_202: cjue_202;
  }

  /** Names for new roles, separated by commas. */
  interface cjue_202 {
    readonly id: number;
    readonly xing: string;
    readonly ming: string;
  }
}

/**
 * With 30 entries in each list there are 900 names, of three or four characters.
 */
const xing =
  '云,林,苏,叶,沈,顾,白,楚,萧,陆,江,秦,洛,温,谢,慕容,上官,司徒,欧阳,东方,南宫,端木,百里,公孙,诸葛,夏侯,令狐,独孤,轩辕,司空';
const ming =
  '青羽,长歌,明月,听雪,寒星,若水,清风,扶摇,望舒,惊鸿,流云,暮雨,怀瑾,知秋,忘川,凌霄,子衿,如烟,九歌,沧海,归鸿,灵犀,墨言,无尘,采薇,玄机,逐光,拾月,踏雪,问心';

export default {
  cjue_202: [{ id: 1, xing, ming }],
} satisfies TableRows;
