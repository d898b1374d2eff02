/*
 * Lists the tutorial's lessons as plain data: when a lesson is given, and the steps it consists
 * of, with their words, picture and place to resume. Nothing is computed here. A step's number
 * ties it to the finger's target and to the tap's action, which are kept in tables of their own,
 * so this list, those tables and the numbers must stay in agreement.
 */
import type { Pair } from '@/layer/layout';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** A step of a lesson. The guide says its words; the finger points where a tap leads on. */
interface Step {
  /**
   * The same number is the key for the finger's target and for the tap's action, where 10_002 and
   * 10002 are one value; renumbering a step means changing those tables too. Numbers needn't be
   * consecutive: 11_003 follows 11_001. The first two digits are shared by the steps of a lesson.
   */
  readonly id: number;
  readonly says?: string;
  /** Her picture: she stands above her words, or only looks out beside them. */
  readonly looks?: 'glad' | 'aside';
  /** Only words: there is nothing to point at. */
  readonly isTalk?: true;
  /** Where a player goes on who has left the game at this step. */
  readonly resumeAt?: number;
  /** Moves her words away from what they speak of. */
  readonly wordsBy?: Pair;
}

/**
 * A stage doesn't identify a lesson by itself: 1010 has two, of which one also names a screen, and
 * 0 belongs both to the first lesson and to the evolving pet.
 */
interface Lesson {
  /** The cleared stage from which on it is given, and the screen that has to open for it. */
  readonly stage: number;
  /**
   * Left out where the stage alone decides. Only the reminder to fill the team, 19_001, sets it,
   * to the formation screen.
   */
  readonly screen?: number;
  /**
   * In the order they are taught. A resumeAt stays within its lesson and may point either way:
   * 11_005 goes back to 11_003, since the pet has to be chosen again, while 13_004 goes on to
   * 13_007, past the hatching that the tap at 13_003 has set off. A step named by a resumeAt has
   * none of its own, so one jump is enough.
   */
  readonly steps: readonly Step[];
}

/** She speaks in the middle, unless something stands there that she speaks of. */
const BELOW_HERO: Pair = [0, 130];
/**
 * Pairs are x, then y, and y grows downwards, so a negative number lifts the words: laid out at
 * 800, they would stand at 360. Used where the finger points at a button of the formation screen.
 */
const ABOVE_TEAM: Pair = [0, -440];
/**
 * For the two steps that point at a hatching button, 13_003 for one egg and 18_007 for ten.
 */
const ABOVE_EGG: Pair = [0, -310];
/**
 * For 14_003 and 24_004, which both point at a button of the idling screen.
 */
const BELOW_REWARDS: Pair = [0, 250];
/** Over the feet of a figure, not over the page below it. */
const ABOVE_PAPER: Pair = [0, -80];
/**
 * The furthest down of these shifts. Besides choosing a pet, 11_007 uses it, because the screen of
 * pets is still open until that step's tap closes it.
 */
const BELOW_CARDS: Pair = [0, 460];

/**
 * Stages rise from entry to entry, with 1010 twice, until the last entry returns to 0. A step
 * without says carries no words, and one without wordsBy names no shift.
 */
export const LESSONS: readonly Lesson[] = [
  {
    stage: 0,
    steps: [
      {
        id: 10_001,
        says: '上仙终于醒了！我是纸鹤仙子。\n山海妖气弥漫，快随我去降服异兽吧。',
        looks: 'glad',
        isTalk: true,
      },
      { id: 10_002, says: '点这里，迎战第一关。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 10_003, says: '异兽已经就位，出战！', looks: 'aside', wordsBy: ABOVE_TEAM, resumeAt: 10_002 },
    ],
  },
  {
    stage: 1001,
    steps: [
      { id: 11_001, says: '首战告捷！\n异兽越强，前路越宽。', looks: 'glad', isTalk: true },
      { id: 11_003, says: '去看看你的异兽。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 11_004, says: '选夫诸，它最会疗伤。', looks: 'aside', wordsBy: BELOW_CARDS, resumeAt: 11_003 },
      {
        id: 11_005,
        says: '用凤羽喂养，它便会升级。',
        looks: 'aside',
        wordsBy: ABOVE_PAPER,
        resumeAt: 11_003,
      },
      { id: 11_006, resumeAt: 11_007 },
      { id: 11_007, says: '回到冒险的路上。', looks: 'aside', wordsBy: BELOW_CARDS },
      { id: 11_008, resumeAt: 11_007 },
      {
        id: 11_009,
        says: '一键上阵，最强的异兽各就各位。',
        looks: 'aside',
        wordsBy: ABOVE_TEAM,
        resumeAt: 11_007,
      },
      { id: 11_010, resumeAt: 11_007 },
    ],
  },
  {
    stage: 1002,
    steps: [
      { id: 12_001, says: '上仙好身手！\n再往前一程，便有灵兽蛋可寻。', isTalk: true },
      { id: 12_002 },
      { id: 12_003, resumeAt: 12_002 },
      { id: 12_004, resumeAt: 12_002 },
    ],
  },
  {
    stage: 1003,
    steps: [
      { id: 13_001, says: '仙气凝成了一枚灵兽蛋！\n随我回主城孵化。', looks: 'glad' },
      { id: 13_002, says: '召唤台就在这里。', looks: 'aside', resumeAt: 13_001 },
      { id: 13_003, says: '第一次孵化，必有奇遇。', looks: 'aside', wordsBy: ABOVE_EGG, resumeAt: 13_001 },
      { id: 13_004, resumeAt: 13_007 },
      { id: 13_005, resumeAt: 13_007 },
      { id: 13_006, resumeAt: 13_007 },
      { id: 13_007, says: '带上新伙伴，继续冒险！', looks: 'aside' },
      { id: 13_008, resumeAt: 13_007 },
      { id: 13_010, resumeAt: 13_007 },
      { id: 13_011, resumeAt: 13_007 },
    ],
  },
  {
    stage: 1004,
    steps: [
      { id: 14_001, says: '去看看灵宠找到了什么。' },
      { id: 14_002, says: '你离开时，灵宠也会替你寻宝。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 14_003, says: '收下这份挂机收益吧。', looks: 'aside', wordsBy: BELOW_REWARDS, resumeAt: 14_002 },
    ],
  },
  {
    stage: 1005,
    steps: [
      { id: 15_001, says: '天马也想变得更强。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 15_002, resumeAt: 15_001 },
      { id: 15_003, resumeAt: 15_001 },
      { id: 15_007, resumeAt: 15_008 },
      { id: 15_008 },
      { id: 15_009, resumeAt: 15_008 },
      { id: 15_010, resumeAt: 15_008 },
    ],
  },
  {
    stage: 1007,
    steps: [
      { id: 16_001, says: '修行有成，进化之路已开。\n看看你走了多远。', looks: 'glad' },
      { id: 16_002, resumeAt: 16_001 },
      { id: 16_003, says: '完成的修行都有奖励。', looks: 'aside', wordsBy: ABOVE_PAPER, resumeAt: 16_001 },
      { id: 16_004, resumeAt: 16_001 },
      { id: 16_005, resumeAt: 16_001 },
      { id: 16_006, resumeAt: 16_007 },
      { id: 16_007 },
      { id: 16_008, says: '只差最后一项修行了。', looks: 'aside', wordsBy: BELOW_HERO, resumeAt: 16_007 },
      { id: 16_009, resumeAt: 16_007 },
    ],
  },
  {
    stage: 1008,
    steps: [
      { id: 17_001, says: '四项修行都圆满了！\n是时候进化了。', looks: 'glad' },
      { id: 17_002, resumeAt: 17_001 },
      { id: 17_003, resumeAt: 17_001 },
      { id: 17_004, says: '进化！', looks: 'aside', wordsBy: [0, -420], resumeAt: 17_001 },
      { id: 17_005, resumeAt: 17_007 },
      { id: 17_006, resumeAt: 17_007 },
      { id: 17_007 },
      { id: 17_008, resumeAt: 17_007 },
    ],
  },
  {
    stage: 1010,
    steps: [
      { id: 18_001, says: '冒险的路上，有一份厚礼等着你。' },
      { id: 18_002, says: '第一章圆满！\n这份厚礼是你的。', looks: 'glad' },
      { id: 18_003, says: '十枚灵兽蛋，都是你的。', looks: 'aside', wordsBy: [0, -160], resumeAt: 18_001 },
      { id: 18_004, resumeAt: 18_005 },
      { id: 18_005, says: '回主城，把它们一起孵化。', looks: 'aside', wordsBy: [0, -160] },
      { id: 18_006, resumeAt: 18_005 },
      { id: 18_007, says: '一次孵化十枚！', looks: 'aside', wordsBy: ABOVE_EGG, resumeAt: 18_005 },
      { id: 18_008, resumeAt: 18_011 },
      { id: 18_009, resumeAt: 18_011 },
      { id: 18_010, resumeAt: 18_011 },
      { id: 18_011, says: '白虎来投，快去看看它。', looks: 'aside' },
      { id: 18_012, resumeAt: 18_011 },
      { id: 18_013, resumeAt: 18_011 },
      { id: 18_017, resumeAt: 18_018 },
      { id: 18_018 },
      { id: 18_019, resumeAt: 18_018 },
    ],
  },
  {
    stage: 1010,
    screen: UIConstEnum.buzhen,
    steps: [{ id: 19_001, says: '别忘了一键上阵。', looks: 'aside', wordsBy: ABOVE_TEAM }, { id: 19_002 }],
  },
  {
    stage: 2002,
    steps: [
      { id: 20_001, says: '异界之门已开，\n去会一会别的修行者吧。' },
      { id: 20_002, resumeAt: 20_001 },
      { id: 20_003, resumeAt: 20_001 },
    ],
  },
  {
    stage: 2004,
    steps: [
      { id: 21_001, says: '妖塔镇着无数妖魔，\n一层一层打上去吧。' },
      { id: 21_002, resumeAt: 21_001 },
    ],
  },
  {
    stage: 2006,
    steps: [
      { id: 22_001, says: '异兽也可以外出游历。' },
      { id: 22_002, resumeAt: 22_001 },
      { id: 22_003, resumeAt: 22_001 },
    ],
  },
  {
    stage: 2007,
    steps: [
      {
        id: 23_001,
        says: '试炼之地已经开启，\n今日的机缘，上仙莫要错过。',
        looks: 'aside',
        wordsBy: BELOW_HERO,
      },
      { id: 23_002, resumeAt: 23_001 },
    ],
  },
  {
    stage: 2008,
    steps: [
      { id: 24_001, says: '急着赶路？\n还有一个省时的法子。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 24_003, resumeAt: 24_001 },
      {
        id: 24_004,
        says: '快速挂机，一次抵一个时辰。',
        looks: 'aside',
        wordsBy: BELOW_REWARDS,
        resumeAt: 24_001,
      },
      { id: 24_005, resumeAt: 24_001 },
    ],
  },
  {
    stage: 2010,
    steps: [
      { id: 25_001, says: '独行虽快，同行更远。\n去找一个宗族吧。', looks: 'aside', wordsBy: BELOW_HERO },
      { id: 25_002, resumeAt: 25_001 },
    ],
  },
  // Beside the lessons: a pet evolves.
  { stage: 0, steps: [{ id: 90_001, says: '这只异兽可以进化了！', looks: 'aside' }, { id: 90_002 }] },
];
