import { readFileSync } from 'node:fs';

const ART = new URL('../../art/', import.meta.url);

const vectors = new Map<string, string>();

/** The text of a vector in `art/`. */
export function readVector(name: string): string {
  // Sprites of a kind have a folder of their own.
  const file = name.replace(/^sprites\/(?=.+\/)/, '');
  const text = vectors.get(file) ?? readFileSync(new URL(file, ART), 'utf8');
  vectors.set(file, text);
  return text;
}
