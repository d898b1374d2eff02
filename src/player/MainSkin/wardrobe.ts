import type { Person } from '@/ui/figures/people';

interface Skin {
  readonly person: Person;
  readonly quality: number;
  /** Whose aura and weapon it gets at its third and at its fifth star. */
  readonly later: readonly [Person, Person];
  /** Its skill, and the skill's picture. */
  readonly skill?: readonly [name: string, picture: string];
  /** How many pieces of cloth a star takes; none for what the path of evolution gives. */
  readonly pieces?: number;
  /** The rank that gives it. */
  readonly rank?: number;
  readonly tag?: 'limited';
}

/** The skins of the player's figure, by their ids from 1 on. The first one is everybody's. */
export const SKINS: readonly Skin[] = [
  { person: 'yunhe', quality: 1, later: ['yunhe', 'yunhe'] },
  {
    person: 'qingluan',
    quality: 3,
    later: ['yueyao', 'taibai'],
    pieces: 10,
    skill: ['御剑乘风', 'light-attack'],
  },
  {
    person: 'yueyao',
    quality: 5,
    later: ['taibai', 'hongxiao'],
    pieces: 30,
    skill: ['月华千里', 'light-heal'],
    tag: 'limited',
  },
  {
    person: 'hongxiao',
    quality: 4,
    later: ['qingluan', 'chixiao'],
    pieces: 20,
    skill: ['红绡一舞', 'fire-luck'],
  },
  { person: 'mochen', quality: 2, later: ['yunhe', 'taibai'], pieces: 8, skill: ['墨点山河', 'earth-great'] },
  {
    person: 'taibai',
    quality: 6,
    later: ['taibai', 'taibai'],
    rank: 5,
    skill: ['拂尘定光', 'light-control'],
  },
  { person: 'biwu', quality: 4, later: ['qingluan', 'yunhe'], pieces: 20, skill: ['万物逢春', 'wood-heal'] },
  {
    person: 'chixiao',
    quality: 7,
    later: ['chixiao', 'chixiao'],
    rank: 8,
    skill: ['赤霄焚天', 'fire-great'],
  },
];

/** The figure of a skin, by its form: 0, 1 or 2. */
export const figureOf = (index: number, form = 0) => 2_670_000 + 10 * (index + 1) + form;
