import type { PageValues, Pair } from '../layout/layout';
import type { UIObject } from '../tree/UIObject';

/** Values that stand for two properties of an object at once; all others are properties of the same name. */
const PAIRS: Partial<Record<keyof PageValues, readonly [keyof UIObject, keyof UIObject]>> = {
  at: ['x', 'y'],
  size: ['width', 'height'],
  scale: ['scaleX', 'scaleY'],
};

export function readValue(object: UIObject, key: keyof PageValues): unknown {
  const properties = object as unknown as Record<string, unknown>;
  return PAIRS[key]?.map((property) => properties[property]) ?? properties[key];
}

export function writeValue(object: UIObject, key: keyof PageValues, value: unknown): void {
  const pair = PAIRS[key];
  const values: readonly unknown[] = typeof value === 'object' ? (value as Pair) : [value, value];
  const changes = pair
    ? [
        [pair[0], values[0]],
        [pair[1], values[1]],
      ]
    : [[key, value]];
  Object.assign(object, Object.fromEntries(changes));
}
