import type { SKILL_EFFECTS } from '@/battle/SkillEffects/skillEffects';
import { EFightAtkType } from '@/core/enums/EntityConst';
import { type SkillSort, skillOf } from '@/pets/YiShou/skills';

/** Whom a skill is for. */
export enum Aim {
  /** The nearest enemy. */
  Nearest,
  Weakest,
  /** One behind the other. */
  Column,
  BackRow,
  Everybody,
  /** The two companions who need it most. */
  WeakFriends,
  Friends,
}

/** Whether it helps companions instead of hurting enemies. */
export function isKind(aim: Aim): boolean {
  return aim === Aim.WeakFriends || aim === Aim.Friends;
}

interface Plan {
  readonly aim: Aim;
  readonly hits: number;
  readonly way: EFightAtkType;
  readonly stopsBefore: number;
  /** Its strength as a share of the attack. */
  readonly power: number;
  /** Rounds for which it leaves the mark of its element, and how surely. */
  readonly mark?: readonly [rounds: number, chance: number];
}

const { self, middle, single, horizontal, vertical } = EFightAtkType;
const { Nearest, Weakest, Column, BackRow, Everybody, WeakFriends, Friends } = Aim;

/** How the skills of pets go, by their sort. */
const PLANS: Readonly<Record<SkillSort, Plan>> = {
  attack: { aim: Nearest, hits: 1, way: single, stopsBefore: 120, power: 1 },
  great: { aim: Nearest, hits: 3, way: single, stopsBefore: 130, power: 3.2, mark: [2, 1] },
  many: { aim: Everybody, hits: 1, way: middle, stopsBefore: 60, power: 1.5, mark: [1, 0.5] },
  control: { aim: BackRow, hits: 1, way: horizontal, stopsBefore: 300, power: 1.2, mark: [2, 1] },
  heal: { aim: WeakFriends, hits: 1, way: self, stopsBefore: 0, power: 2.2 },
  strength: { aim: Column, hits: 1, way: vertical, stopsBefore: 120, power: 2.4 },
  speed: { aim: Weakest, hits: 4, way: single, stopsBefore: 120, power: 2.8 },
  tough: { aim: Friends, hits: 1, way: self, stopsBefore: 0, power: 0.8 },
  revenge: { aim: Nearest, hits: 1, way: single, stopsBefore: 120, power: 2.5, mark: [1, 1] },
  luck: { aim: Friends, hits: 1, way: self, stopsBefore: 0, power: 0.5 },
};

type Look = keyof typeof SKILL_EFFECTS;
type Element = 'fire' | 'water' | 'wood' | 'earth' | 'dark';

/** By camp: the element, the buff that it leaves, and what its great, wide, binding and healing skills look like. */
const ELEMENTS: readonly (readonly [Element, buff: number, ...effects: [Look, Look, Look, Look]])[] = [
  ['fire', 101, 'fireBlast', 'phoenixFire', 'fireBlast', 'rebirth'],
  ['water', 201, 'dragonOfTheDeep', 'waterFlood', 'sealingFrost', 'blessing'],
  ['wood', 301, 'vines', 'woodFlood', 'vines', 'rebirth'],
  ['earth', 401, 'fallingMountain', 'earthFlood', 'binding', 'blessing'],
  ['dark', 501, 'darkBlast', 'bloodMoon', 'venomWind', 'blessing'],
];

export interface SkillPlan extends Plan {
  readonly id: number;
  readonly sort: SkillSort;
  readonly camp: number;
  readonly buff: number;
  /** Nothing where blows alone are seen. */
  readonly effect: Look | null;
}

export const SKILL_PLANS: readonly SkillPlan[] = ELEMENTS.flatMap(
  ([element, buff, great, many, control, heal], index) => {
    const looks: Readonly<Record<SkillSort, Look | null>> = {
      attack: null,
      great,
      many,
      control,
      heal,
      strength: `${element}Blast`,
      speed: null,
      tough: 'blessing',
      revenge: 'thunder',
      luck: 'blessing',
    };
    return (Object.keys(PLANS) as SkillSort[]).map((sort) => {
      return {
        ...PLANS[sort],
        id: skillOf(index + 1, sort),
        sort,
        camp: index + 1,
        buff,
        effect: looks[sort],
      };
    });
  },
);

/** What the figure of the artefacts does. Its last two digits count the stars. */
export const ARTEFACT_PLAN = { id: 90_101, name: '万剑归宗', power: 1.1, effect: 'rainOfBlades' } as const;
