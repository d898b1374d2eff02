import { readFileSync } from 'node:fs';

const ART = new URL('../../art/', import.meta.url);

const vectors = new Map<string, string>();

/** The text of a vector in `art/`. */
export function readVector(file: string): string {
  const text = vectors.get(file) ?? readFileSync(new URL(file, ART), 'utf8');
  vectors.set(file, text);
  return text;
}
