/**
 * Holds the fixed facts about the elements, their spirits and the goods they take, and derives the
 * numbers by which other code finds them. SPIRITS is worked out from ELEMENTS by position alone,
 * so a new entry in the middle would renumber all that follow. The order of the elements is also
 * that of the pages of typeCtrl in the layouts, which count from 0 where the elements count from
 * 1.
 */
interface Element {
  readonly name: string;
  /** Of its mark and its crystal. */
  readonly picture: string;
  readonly crystal: string;
  readonly spirits: readonly (readonly [name: string, picture: Imp])[];
}

/**
 * The keys of the picture file, read as a type only, so a spirit whose picture isn't in it fails
 * to compile.
 */
type Imp = keyof typeof import('@art/imps/imps.json');

/** By their numbers from 1 on; each has four spirits. */
export const ELEMENTS: readonly Element[] = [
  {
    name: '火',
    picture: 'fire',
    crystal: '炎灵晶',
    spirits: [
      ['灯芯儿', 'lamp'],
      ['辣小椒', 'chili'],
      ['呜呜壶', 'kettle'],
      ['焚书郎', 'letter'],
    ],
  },
  {
    name: '水',
    picture: 'water',
    crystal: '沧灵晶',
    spirits: [
      ['水滴童子', 'drop'],
      ['荷衣蛙', 'lotus-frog'],
      ['油纸伞', 'umbrella'],
      ['冰凌兔', 'ice-hare'],
    ],
  },
  {
    name: '雷',
    picture: 'thunder',
    crystal: '霆灵晶',
    spirits: [
      ['雷菇翁', 'mushroom'],
      ['霹雳石', 'pebble'],
      ['招雷蟾', 'ingot-toad'],
      ['惊雷藤', 'vine-snake'],
    ],
  },
  {
    name: '风',
    picture: 'wind',
    crystal: '岚灵晶',
    spirits: [
      ['松风鸮', 'pinecone-owl'],
      ['玉翼蝉', 'jade-cicada'],
      ['笋小将', 'bamboo-shoot'],
      ['清风壶', 'teapot'],
    ],
  },
];

export const SPIRITS = ELEMENTS.flatMap(({ spirits }, index) =>
  spirits.map(([name, picture], place) => {
    // The hundreds give the element and the rest the place within it, both from 1. The third
    // spirit of water has index 1 and place 2, so its id is 203 and its model 268_203.
    const id = 100 * (index + 1) + place + 1;
    return { id, element: index + 1, name, picture, model: 268_000 + id };
  }),
);

export const MOST_LEVEL = 60;
export const MOST_STARS = 6;
/**
 * YaoLingStarView draws exactly this many crystals, one by one, so another number here needs a
 * change there as well.
 */
export const STAGES = 5;

/** What a star takes, by the number of the element. */
export const crystalOf = (element: number) => 268_100 + element;
/**
 * The crystals take 268_101 to 268_104, by crystalOf. These four numbers start at 268_110, so
 * there is room for nine elements before the two ranges would meet.
 */
export const COCOON = 268_110;
export const LOTUS = 268_111;
export const SAND = 268_112;
export const DEW = 268_113;
/** What all elements take, beside their crystals. */
export const MATERIALS = [
  { id: COCOON, name: '灵茧', picture: 'cocoon', quality: 4, use: '妖灵升星时破茧而出的灵气。' },
  { id: LOTUS, name: '灵莲蓬', picture: 'lotuspod', quality: 3, use: '妖灵最爱的零嘴，吃了就长大。' },
  { id: SAND, name: '洗灵砂', picture: 'starsand', quality: 4, use: '洗去旧天赋，换一身新本事。' },
  { id: DEW, name: '净灵露', picture: 'bottle-jade', quality: 5, use: '高级洗炼所用，易得上品天赋。' },
];
