/*
 * Holds the survey's questions in a short form and turns them into table rows: a reward row for
 * each paper, a row for each question, and the entrance icon. Positions in PAPERS decide the
 * numbers of papers, questions and options, so a change of order also changes the keys that stored
 * answers and conditions refer to.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    dcwjjl_627: dcwjjl_627;
    dcwj_627: dcwj_627;
  }

  /** The papers of each period, and what they bring. */
  interface dcwjjl_627 {
    readonly id: number;
    readonly qs: number;
    readonly wj: number;
    readonly reward: GoodsList;
  }

  /** Questions. */
  interface dcwj_627 {
    /**
     * Unique across the papers, so an answer can be found by it without knowing the paper.
     */
    readonly KEY: number;
    /** Its paper, and its number there. */
    readonly wj: number;
    readonly tm: number;
    readonly wt: string;
    /** 1 for a choice, else a text. */
    readonly type: number;
    readonly xz: readonly (readonly [id: number, text: string])[];
    readonly res: string;
    /** 1: it is asked only after another question's answer; `xs` is the number of that one, and the option. */
    readonly yc: number;
    readonly xs: readonly number[];
  }
}

interface Question {
  readonly text: string;
  readonly options?: readonly string[];
  readonly picture?: string;
  /**
   * Both count from 1 within the same paper. The option is a position here and becomes an id in
   * xs.
   */
  readonly after?: readonly [question: number, option: number];
}

/**
 * In the first paper the second question is asked only after the third option of the first one.
 */
const PAPERS: readonly (readonly Question[])[] = [
  [
    { text: '你最喜欢在仙山里做什么？', options: ['养成异兽', '挑战主线', '宗族同游', '收集外观'] },
    { text: '你的宗族最需要什么？', options: ['更多同伴', '更多玩法'], after: [1, 3] },
    {
      text: '试炼之中，你最常去哪一处？',
      options: ['西行之路', '诛仙剑阵', '每日试炼', '垂钓诸天'],
      picture: 'trials',
    },
    { text: '主线的难度如何？', options: ['太难', '正好', '太容易'] },
    { text: '你希望这里再多些什么？' },
  ],
  [
    { text: '你每天会来多久？', options: ['片刻', '半个时辰', '一个时辰', '更久'] },
    { text: '还有什么想告诉我们？' },
  ],
];

/** Ids of options are no positions. */
const OPTION = 10;

/**
 * The third question of paper 1 gets the KEY 100 * 1 + 2 + 1 = 103; keys stay unique as long as a
 * paper has fewer than 100 questions. Option ids run 10, 20, 30, so after: [1, 3] becomes xs: [1,
 * 30]. A question without options becomes type 2, a text.
 */
export default {
  dcwjjl_627: PAPERS.map((_paper, index) => ({
    id: index + 1,
    qs: 1,
    wj: index + 1,
    reward: [
      [JADE, 0, 300],
      [1, 1001, 50],
      [1, 1115, 20],
      [1, 1124, 5],
    ],
  })),
  dcwj_627: PAPERS.flatMap((questions, paper) =>
    questions.map(({ text, options = [], picture = '', after }, index) => ({
      KEY: 100 * (paper + 1) + index + 1,
      wj: paper + 1,
      tm: index + 1,
      wt: text,
      type: options.length ? 1 : 2,
      xz: options.map((option, place) => [OPTION * (place + 1), option] as const),
      res: picture,
      yc: Number(after !== undefined),
      xs: after ? [after[0], OPTION * after[1]] : [],
    })),
  ),
  xitong_204: [
    {
      ID: UIConstEnum.questionSurvey,
      name: '问卷',
      icon: 'survey',
      weizhi: MAIN_TYPE.LEFTUP_TYPE,
      paixu: 14,
      ios: 1,
    },
  ],
} satisfies TableRows;
