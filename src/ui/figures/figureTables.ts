import { SkeletonData, type SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import type { Strikes } from './animationsOf';
import type { beastFigure } from './beasts/beastFigure';
import type { Beast } from './beasts/rigOf';
import type { Person } from './people';
import { type Looks, personFigure } from './personFigure';

/** What a feature gives in `Feature.figures.ts`. */
export interface FigureTable {
  /** By the number of the model, which is that of the portrait and of the head for cells as well. */
  readonly beasts?: Readonly<Record<string, Beast>>;
  /** Beasts in the water: they have no ground below them, and neither heads for cells nor cards. */
  readonly swimmers?: Readonly<Record<string, Beast>>;
  /** A person, or a mixture of the parts of several. */
  readonly people?: Readonly<Record<string, Person | Looks>>;
  /** By the whole path: "UI/121", "buff/1801", "SkillEffect/12". */
  readonly effects?: Readonly<Record<string, SkeletonSpec>>;
  /** Animations of skills, which all beasts and people can do. */
  readonly strikes?: Strikes;
}

type MakeBeast = typeof beastFigure;

const tables: FigureTable[] = [];
let makeBeast: MakeBeast | null = null;

/** Beasts come with the second download: nobody meets one before the login. */
export function provideBeasts(make: MakeBeast): void {
  makeBeast = make;
}

export function provideFigures(table: FigureTable): void {
  tables.push(table);
}

/** Who the beasts are, by their numbers. */
export function allBeasts(): [id: string, beast: Beast][] {
  return tables.flatMap(({ beasts = {} }) => Object.entries(beasts));
}

export function allPeople(): [id: string, person: Person | Looks][] {
  return tables.flatMap(({ people = {} }) => Object.entries(people));
}

/** Where all skeletons are found. */
export function figurePaths(): string[] {
  return tables.flatMap(({ beasts, swimmers, people, effects }) => [
    ...Object.keys({ ...beasts, ...swimmers, ...people }).flatMap((id) => [`Monster/${id}`, `lihui/${id}`]),
    ...Object.keys({ ...effects }),
  ]);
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
  const strikes: Strikes = Object.assign({}, ...tables.map((table) => table.strikes));
  const person = find('people', id);
  if (person) return new SkeletonData(personFigure(person, size, strikes));
  const swimmer = find('swimmers', id);
  const beast = swimmer ?? find('beasts', id);
  const figure = beast && makeBeast?.(beast, size, strikes);
  return figure && new SkeletonData(swimmer ? withoutGround(figure) : figure);
}

const ON_THE_GROUND = ['shadow', 'extra'];

function withoutGround({ bones, ...figure }: SkeletonSpec): SkeletonSpec {
  return { ...figure, bones: bones.filter(({ name }) => !ON_THE_GROUND.includes(name)) };
}

function find<K extends keyof FigureTable>(
  kind: K,
  key: string,
): NonNullable<FigureTable[K]>[string] | undefined {
  const table = tables.find((table) => Object.hasOwn(table[kind] ?? {}, key));
  return table?.[kind]?.[key] as NonNullable<FigureTable[K]>[string] | undefined;
}
