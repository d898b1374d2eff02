/** What a spirit is good for. */
export enum Calling {
  /**
   * Starts at 1, which makes Guard 2 and Support 3. The type tabs have the same three in the same
   * order and keep 0 for all.
   */
  Attack = 1,
  Guard,
  Support,
}

interface Creature {
  readonly calling: Calling;
  readonly about: string;
  /** What it does with so many percent. */
  readonly deed: (percent: string) => string;
}

/**
 * Lets the entries below name a calling without the prefix.
 */
const { Attack, Guard, Support } = Calling;

/** Whose spirits there are; each can come in several qualities. */
export const CREATURES = {
  fox: {
    calling: Support,
    about: '卧梦而眠，闻敌则醒',
    // The percent comes as finished text with its sign: '5%' gives 开战时全体友方恢复5%生命. A bare 5 would
    // leave the sign out.
    deed: (percent) => `开战时全体友方恢复${percent}生命`,
  },
  flame: {
    calling: Attack,
    about: '抱火而坐，笑里藏锋',
    // The url tag makes the word a link, and its number tells which term is meant, so it must stay
    // with its word.
    deed: (percent) => `普通攻击有${percent}几率附加[url=2]【灼烧】[/url]`,
  },
  crow: {
    calling: Attack,
    about: '三足踏日，羽落成焰',
    deed: (percent) => `怒气技能的伤害提高${percent}`,
  },
  drum: {
    calling: Attack,
    about: '一声惊蛰，百兽俯首',
    deed: (percent) => `首回合敌方全体的速度降低${percent}`,
  },
  hare: {
    calling: Support,
    about: '捣药千年，最知冷暖',
    deed: (percent) => `受到的治疗提高${percent}`,
  },
  snake: {
    calling: Attack,
    about: '盘身为墨，一噬无声',
    deed: (percent) => `将所造成伤害的${percent}化为生命`,
  },
  crane: {
    calling: Guard,
    about: '一足立雪，心无所动',
    deed: (percent) => `闪避提高${percent}`,
  },
  owl: {
    calling: Attack,
    about: '昼寐夜巡，无所不见',
    deed: (percent) => `命中与暴击提高${percent}`,
  },
  koi: {
    calling: Guard,
    about: '逆流而上，自有天佑',
    deed: (percent) => `每回合有${percent}几率获得[url=1]【护盾】[/url]`,
  },
  lotus: {
    calling: Guard,
    about: '出泥不染，受击自合',
    deed: (percent) => `受到的伤害降低${percent}`,
  },
  cicada: {
    calling: Support,
    about: '蜕壳而生，不与死争',
    deed: (percent) => `首次倒下时复苏，并恢复${percent}生命`,
  },
  tortoise: {
    calling: Guard,
    about: '背负玄甲，岁月无痕',
    deed: (percent) => `物防与法防提高${percent}`,
  },
} as const satisfies Record<string, Creature>;

/**
 * The union of the keys above; it grows with the table, because satisfies checks the entries
 * without widening the keys to string.
 */
export type CreatureName = keyof typeof CREATURES;
