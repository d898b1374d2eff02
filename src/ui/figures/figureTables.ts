import { SkeletonData, type SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { animationsOf, type Strike } from './animationsOf';
import { beastBones, type Camp } from './beastFigure';
import { BEAST_MOVES } from './beastMoves';
import type { Person } from './people';
import { type Looks, personBones } from './personFigure';
import { PERSON_MOVES } from './personMoves';

/** How lively a beast is: the higher, the slower it breathes and walks. */
const TEMPERS = { quick: 0.7, calm: 1, heavy: 1.4 };

/** What a feature gives in `Feature.figures.ts`. */
export interface FigureTable {
  /** By the number of the model, which is that of the portrait as well. */
  readonly beasts?: Readonly<
    Record<string, readonly [icon: string, camp: Camp, temper?: keyof typeof TEMPERS]>
  >;
  /** A person, or a mixture of the parts of several. */
  readonly people?: Readonly<Record<string, Person | Looks>>;
  /** By the whole path: "UI/121", "buff/1801", "SkillEffect/12". */
  readonly effects?: Readonly<Record<string, SkeletonSpec>>;
  /** Animations of skills, which all beasts and people can do. */
  readonly strikes?: Readonly<Record<string, Strike>>;
}

const tables: FigureTable[] = [];

export function provideFigures(table: FigureTable): void {
  tables.push(table);
}

/** Which animal the pictures show, by the number of the beast. */
export function beastIcons(): Map<string, string> {
  const beasts = tables.flatMap(({ beasts = {} }) => Object.entries(beasts));
  return new Map(beasts.map(([id, [icon]]) => [id, icon]));
}

/** The skeleton at a path: an effect, a "Monster" or a portrait; undefined when there is none. */
export function figureAt(path: string): SkeletonData | undefined {
  const effect = find('effects', path);
  if (effect) return new SkeletonData(effect);
  const [folder, id = ''] = path.split('/');
  return folder === 'Monster' || folder === 'lihui' || folder === 'lihui_hx'
    ? being(id, folder === 'Monster' ? 'model' : 'portrait')
    : undefined;
}

function being(id: string, size: 'model' | 'portrait'): SkeletonData | undefined {
  const strikes = Object.assign({}, ...tables.map((table) => table.strikes));
  const person = find('people', id);
  if (person) {
    const bones = personBones(person, size === 'model' ? 0.75 : 1);
    return new SkeletonData({ bones, animations: animationsOf(PERSON_MOVES, strikes) });
  }
  const beast = find('beasts', id);
  if (!beast) return undefined;
  const [icon, camp, temper = 'calm'] = beast;
  const animations = animationsOf(BEAST_MOVES, strikes, TEMPERS[temper]);
  return new SkeletonData({ bones: beastBones(icon, camp, size), animations });
}

function find<K extends keyof FigureTable>(
  kind: K,
  key: string,
): NonNullable<FigureTable[K]>[string] | undefined {
  const table = tables.find((table) => Object.hasOwn(table[kind] ?? {}, key));
  return table?.[kind]?.[key] as NonNullable<FigureTable[K]>[string] | undefined;
}
