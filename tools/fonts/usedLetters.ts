import { readdirSync, readFileSync } from 'node:fs';

const ROOT = new URL('../../', import.meta.url);
/** What the login and the loading screen say. */
const FIRST = /^(src\/(login|platform|tables)|zone\/lobby)\/(?!.*\.tables\.ts$)/;

const range = (from: number, to: number) =>
  String.fromCharCode(...Array.from({ length: to - from + 1 }, (_, index) => from + index));
/** Always there, as numbers, names and the server's own texts bring them. */
const COMMON = `${range(0x20, 0x7e)}${range(0x3001, 0x3011)}${range(0x2460, 0x2469)}　·—‘’“”…•×÷±°→←↑↓★☆●○◆◇■□▲▼♥！（）％＋，－．／：；＜＝＞？～￥零一二三四五六七八九十百千万亿区服`;

export interface UsedLetters {
  readonly first: string;
  /** All others. */
  readonly more: string;
}

/** The letters in all texts of the game. */
export function usedLetters(): UsedLetters {
  const first = new Set(COMMON);
  const more = new Set<string>();
  for (const file of sources()) {
    const letters = readFileSync(new URL(file, ROOT), 'utf8').match(/[^\0-~]/gu) ?? [];
    for (const letter of letters) (FIRST.test(file) ? first : more).add(letter);
  }
  for (const letter of first) more.delete(letter);
  return { first: [...first].sort().join(''), more: [...more].sort().join('') };
}

function sources(): string[] {
  return ['src', 'zone'].flatMap((folder) =>
    readdirSync(new URL(folder, ROOT), { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.ts$/.test(file))
      .map((file) => `${folder}/${file}`),
  );
}
