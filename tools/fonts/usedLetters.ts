import { readdirSync, readFileSync } from 'node:fs';

/** What the login and the loading screen say. */
const FIRST = /^(src\/(login|platform|tables)|zone\/lobby)\/(?!.*\.(samples|tables)\.ts$)/;

const range = (from: number, to: number) =>
  String.fromCharCode(...Array.from({ length: to - from + 1 }, (_, index) => from + index));

const NUMERALS = `${range(0x30, 0x39)}零一二三四五六七八九十百千万亿区服`;
/** Always there, as numbers, names and the server's own texts bring them. */
const COMMON = `${NUMERALS}${range(0x20, 0x7e)}${range(0x3001, 0x3011)}${range(0x2460, 0x2469)}　·—‘’“”…•×÷±°→←↑↓★☆●○◆◇■□▲▼♥！（）％＋，－．／：；＜＝＞？～￥`;

const LETTERS = /[^\0-~]/gu;
/** Titles are short. Some lists of them stand in one text. */
const SHORT_TEXTS = /(?<=[\s'])[^\s']{1,6}(?=[\s'])/g;
/** Texts with numbers and names in them: how long those make them doesn't matter. */
const FILLED_TEXTS = /`[^`\n]*`/g;
const TITLE_LETTERS = 8;

export interface UsedLetters {
  /** What the first screens show. */
  readonly first: string;
  /** All others. */
  readonly more: string;
}

/** The letters in all texts of the game, and in those that can be titles. */
export function usedLetters(): Record<'text' | 'title', UsedLetters> {
  const sources = readSources();
  return {
    text: lettersOf(sources, COMMON, (source) => source),
    title: lettersOf(sources, NUMERALS, titlesIn),
  };
}

function titlesIn(source: string): string {
  const filled = source.match(FILLED_TEXTS) ?? [];
  const short = filled.filter((text) => (text.match(LETTERS)?.length ?? 0) <= TITLE_LETTERS);
  return [...(source.match(SHORT_TEXTS) ?? []), ...short].join('');
}

function lettersOf(
  sources: ReadonlyMap<string, string>,
  common: string,
  textsOf: (source: string) => string,
): UsedLetters {
  const first = new Set(common);
  const more = new Set<string>();
  for (const [file, source] of sources)
    for (const letter of textsOf(source).match(LETTERS) ?? []) (FIRST.test(file) ? first : more).add(letter);
  for (const letter of first) more.delete(letter);
  return { first: [...first].sort().join(''), more: [...more].sort().join('') };
}

function readSources(): Map<string, string> {
  const files = ['src', 'zone'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.ts$/.test(file))
      .map((file) => `${folder}/${file}`),
  );
  return new Map(files.map((file) => [file, readFileSync(file, 'utf8')]));
}
