import { existsSync, readFileSync } from 'node:fs';

const vectors = new Map<string, string>();

/** The text of a vector in `art/`. */
export function readVector(file: string): string {
  const text = vectors.get(file) ?? readFileSync(`art/${file}`, 'utf8');
  vectors.set(file, text);
  return text;
}

export function hasSprite(name: string): boolean {
  return existsSync(`art/${vectorFile(name)}`);
}

/** "beasts/jiuwei@205/tail" has its colours turned by 205 degrees. */
export function readSprite(name: string): string {
  const vector = readVector(vectorFile(name));
  const [, degrees] = TURNED.exec(name) ?? [];
  return degrees ? turned(vector, degrees) : vector;
}

const TURNED = /@(\d+)/;

/** Within `art/`. The toolkit's own sprites have short names. */
export function vectorFile(sprite: string): string {
  return `${sprite.includes('/') ? sprite.replace(TURNED, '') : `toolkit/${sprite}`}.svg`;
}

function turned(vector: string, degrees: string): string {
  const matrix = `<feColorMatrix type="hueRotate" values="${degrees}"/>`;
  const filter = `<filter id="turned" color-interpolation-filters="sRGB">${matrix}</filter>`;
  return vector
    .replace(/<svg[^>]*>/, `$&${filter}<g filter="url(#turned)">`)
    .replace(/<\/svg>\s*$/, '</g></svg>');
}
