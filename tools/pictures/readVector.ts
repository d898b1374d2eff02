import { existsSync, readFileSync } from 'node:fs';

const ART = new URL('../../art/', import.meta.url);

const vectors = new Map<string, string>();

/** The text of a vector in `art/`. */
export function readVector(file: string): string {
  const text = vectors.get(file) ?? readFileSync(new URL(file, ART), 'utf8');
  vectors.set(file, text);
  return text;
}

export function hasSprite(name: string): boolean {
  return existsSync(new URL(fileOf(name), ART));
}

export function readSprite(name: string): string {
  return readVector(fileOf(name));
}

/** The toolkit's own sprites have short names. */
function fileOf(sprite: string): string {
  return `${sprite.includes('/') ? sprite : `toolkit/${sprite}`}.svg`;
}
