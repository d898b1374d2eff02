import type { PageValues } from '../layout/layout';
import type { UIObject } from '../tree/UIObject';

/** Values that stand for two properties of an object at once; all others are properties of the same name. */
const PAIRS: Partial<Record<keyof PageValues, readonly [keyof UIObject, keyof UIObject]>> = {
  at: ['x', '_designY'],
  size: ['width', 'height'],
  scale: ['scaleX', 'scaleY'],
};

export function readValue(object: UIObject, key: keyof PageValues): unknown {
  const properties = object as unknown as Record<string, unknown>;
  return PAIRS[key]?.map((property) => properties[property]) ?? properties[key];
}

export function writeValue(object: UIObject, key: keyof PageValues, value: unknown): void {
  const pair = PAIRS[key];
  const [first, second] = Array.isArray(value) ? value : [value, value];
  Object.assign(object, pair ? { [pair[0]]: first, [pair[1]]: second } : { [key]: value });
}
