/**
 * Lists the waters and their fishes, and the item ids that go with them. A compact table gives
 * names, levels and qualities, and the ids are worked out from each entry's position when the
 * module loads.
 */
export const BAIT = 3_100_200;
/** For the rod's stars. */
export const BAMBOO = 3_100_201;
const FIRST_ITEM = 3_100_300;

/**
 * Counts on from 3, so Rare is 4, Epic 5 and Supreme 6.
 */
export enum Quality {
  Fine = 3,
  Rare,
  Epic,
  Supreme,
}

/**
 * The Record type makes a missing title a compile error when a quality is added.
 */
export const QUALITY_TITLES: Readonly<Record<Quality, string>> = {
  [Quality.Fine]: '优良',
  [Quality.Rare]: '稀有',
  [Quality.Epic]: '史诗',
  [Quality.Supreme]: '至臻',
};

export interface Fish {
  readonly id: number;
  /** Every level takes some of it. */
  readonly item: number;
  /**
   * Several fishes can share one, as the carp does, so it can't identify a fish.
   */
  readonly picture: string;
  readonly name: string;
  readonly quality: Quality;
}

export interface Water {
  readonly id: number;
  readonly name: string;
  /** The fishing level that unlocks it. */
  readonly level: number;
  /** From the plainest to the rarest. */
  readonly fishes: readonly Fish[];
}

type Kind = readonly [picture: string, name: string, Quality];

const { Fine, Rare, Epic, Supreme } = Quality;

/**
 * Order matters: moving or inserting an entry changes the ids after it. The first pair is spread
 * as const to keep its types as a string and a number.
 */
const KINDS: readonly (readonly [name: string, level: number, ...Kind[]])[] = [
  [
    ...(['云梦泽', 1] as const),
    ['carp', '青鲤', Fine],
    ['minnow', '银梭', Fine],
    ['puffer', '河豚', Rare],
    ['flying', '文鳐', Rare],
    ['sturgeon', '玉鲟', Epic],
    ['koi', '金锦鲤', Epic],
    ['dragon', '赤龙鱼', Supreme],
  ],
  [
    ...(['丹枫峡', 5] as const),
    ['minnow', '枫叶鳅', Fine],
    ['carp', '石斑', Fine],
    ['puffer', '气包儿', Rare],
    ['octopus', '墨章', Epic],
    ['armour', '铠鱼', Epic],
    ['koi', '丹霞锦鲤', Supreme],
  ],
  [
    ...(['月灯湖', 10] as const),
    ['carp', '夜鲤', Fine],
    ['minnow', '萤鱼', Fine],
    ['flying', '衔烛鱼', Rare],
    ['sturgeon', '碧鲟', Rare],
    ['ray', '月鳐', Epic],
    ['lantern', '提灯鮟鱇', Supreme],
  ],
  [
    ...(['北冥', 20] as const),
    ['minnow', '冰梭', Fine],
    ['puffer', '雪团', Rare],
    ['octopus', '寒章', Rare],
    ['armour', '玄甲鱼', Epic],
    ['ray', '极光鳐', Epic],
    ['dragon', '冰螭', Supreme],
    ['whale', '星鲸崽', Supreme],
  ],
];

export const WATERS: readonly Water[] = KINDS.map(([name, level, ...kinds], index) => {
  const area = index + 1;
  const fishes = kinds.map(([picture, name, quality], place) => {
    // The third fish of the second water gets 203, and its item 3100503. The hundreds keep waters
    // apart up to 99 fishes each.
    const id = 100 * area + place + 1;
    return { id, item: FIRST_ITEM + id, picture, name, quality };
  });
  return { id: area, name, level, fishes };
});
