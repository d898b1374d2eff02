import { readdirSync, readFileSync } from 'node:fs';
import { ARRIVAL_LETTERS, TITLE_LETTERS } from '@art/letters';

/** What the login and the loading screen say. */
const FIRST = /^(src\/(login|platform|tables)|zone\/lobby)\/(?!.*\.(samples|tables)\.ts$)/;

const range = (from: number, to: number) =>
  String.fromCharCode(...Array.from({ length: to - from + 1 }, (_, index) => from + index));

/** Always there, as numbers, names and the server's own texts bring them. */
const COMMON = `零一二三四五六七八九十百千万亿区服${range(0x20, 0x7e)}${range(0x3001, 0x3011)}${range(0x2460, 0x2469)}　·—‘’“”…•×÷±°→←↑↓★☆●○◆◇■□▲▼♥！（）％＋，－．／：；＜＝＞？～￥`;

const LETTERS = /[^\0-~]/gu;

export interface UsedLetters {
  /** What the first screens show. */
  readonly first: string;
  /** What a newcomer reads next. */
  readonly arrival: string;
  /** All others. */
  readonly more: string;
}

/** The letters in all texts of the game, and in its titles. */
export function usedLetters(): Record<'text' | 'title', UsedLetters> {
  const sources = readSources();
  const lettersIn = (files: RegExp) =>
    [...sources].flatMap(([file, source]) => (files.test(file) ? (source.match(LETTERS) ?? []) : []));
  const first = without('', [...COMMON, ...lettersIn(FIRST)]);
  const arrival = without(first, [...ARRIVAL_LETTERS]);
  const more = without(first + arrival, lettersIn(/./));
  return { text: { first, arrival, more }, title: TITLE_LETTERS };
}

function without(known: string, letters: readonly string[]): string {
  const others = new Set(letters.filter((letter) => !known.includes(letter)));
  return [...others].sort().join('');
}

function readSources(): Map<string, string> {
  const files = ['src', 'zone'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.ts$/.test(file))
      .map((file) => `${folder}/${file}`),
  );
  return new Map(files.map((file) => [file, readFileSync(file, 'utf8')]));
}
