import type { Pair } from '@/layer/layout';
import type { TableRows } from '@/tables/Tables';
import { GuideType } from './GuideConst';
import { LESSONS } from './lessons';

declare module '@/tables/Tables' {
  interface Tables {
    xszy_231: xszy_231;
  }

  /** What a step or its exclusion waits for. */
  type GuideCondition = readonly [kind: GuideType, value: number];

  /** Steps of the tutorial, in their order. */
  interface xszy_231 {
    readonly id: number;
    /** The next step; 0 ends the lesson. */
    readonly hzzy: number;
    /** Where it goes on after a login; 0 for the step itself. */
    readonly dxfh: number;
    readonly cftj: readonly GuideCondition[];
    /** 1 waits for all of its conditions, else one is enough. */
    readonly cflx: number;
    /** Any of these leaves the step out. */
    readonly no_cf: readonly GuideCondition[];
    /** Whether a finger points, and how far from its target. */
    readonly finger: number;
    readonly deviation: Pair | readonly [];
    /** 1 words below the one who says them, 2 beside a portrait. */
    readonly text_type: number;
    readonly describe: string;
    /** "1" is the player. */
    readonly name: string;
    readonly pic: string;
    readonly head: string;
    readonly text_dev: Pair | readonly [];
    readonly voice: string;
  }
}

const GUIDE = '纸鹤仙子';
enum Words {
  None,
  Figure,
  Portrait,
}

export default {
  xszy_231: LESSONS.flatMap(({ stage, screen, steps }) =>
    steps.map(({ id, says = '', looks, isTalk, resumeAt = 0, wordsBy = [] }, index) => ({
      id,
      hzzy: steps[index + 1]?.id ?? 0,
      dxfh: resumeAt,
      cftj: [
        ...(stage ? [[GuideType.guanqia, stage] as const] : []),
        ...(screen ? [[GuideType.openUi, screen] as const] : []),
      ],
      cflx: 1,
      no_cf: [],
      finger: Number(!isTalk),
      deviation: [],
      text_type: !says ? Words.None : looks === 'aside' ? Words.Portrait : Words.Figure,
      describe: says,
      name: GUIDE,
      pic: looks === 'glad' ? 'guide-glad' : 'guide',
      head: 'guide',
      text_dev: wordsBy,
      voice: '',
    })),
  ),
} satisfies TableRows;
