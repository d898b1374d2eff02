import { inParallel } from '../assets/inParallel';
import type { Picture } from './Picture';
import { Pictures } from './Pictures';

type Names = readonly string[];

/** The names of all sprites that a layout shows, at whatever depth. What lies in a bundle comes when it is shown. */
export const spritesIn = namesIn(['sprite', 'icon', 'url']);

/** The components that a layout is put together from, as "Package/Component". */
export const componentsIn = namesIn(['item']);

/** Layouts never change, so each is read once. */
function namesIn(keys: Names): (layout: object) => Names {
  const known = new WeakMap<object, Names>();
  return (layout) => {
    const names = known.get(layout) ?? textsUnder(keys, layout);
    known.set(layout, names);
    return names;
  };
}

function textsUnder(keys: Names, layout: unknown): Names {
  if (!layout || typeof layout !== 'object' || 'bundle' in layout) return [];
  return Object.entries(layout).flatMap(([key, value]) =>
    typeof value === 'string' && keys.includes(key) ? [value.replace('ui://', '')] : textsUnder(keys, value),
  );
}

export function picturesNamed(sprites: Names): Set<Picture> {
  return new Set(sprites.flatMap((name) => Pictures.gInst().find(name) ?? []));
}

/** Answers when all have come or failed: within the call if they are loaded already. */
export function loadPictures(pictures: ReadonlySet<Picture>, done: () => void): void {
  inParallel(pictures, (picture, end) => picture.load(end), done);
}
