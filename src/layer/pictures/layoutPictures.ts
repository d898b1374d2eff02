import { inParallel } from '../assets/inParallel';
import type { Picture } from './Picture';
import { Pictures } from './Pictures';

/** Every sprite that layouts name, at whatever depth. */
export function picturesIn(layouts: unknown, found = new Set<Picture>()): Set<Picture> {
  if (typeof layouts === 'string') {
    const picture = Pictures.gInst().find(layouts);
    if (picture) found.add(picture);
  } else if (layouts && typeof layouts === 'object') {
    for (const value of Object.values(layouts)) picturesIn(value, found);
  }
  return found;
}

/** Answers when all have come or failed: within the call if they are loaded already. */
export function loadPictures(pictures: ReadonlySet<Picture>, done: () => void): void {
  inParallel(pictures, (picture, end) => picture.load(end), done);
}
