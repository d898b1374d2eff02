import type { UIObject } from '@/layer/tree/UIObject';
import { Place } from './Place';
import type { Screen } from './Screen';

/** Lets a screen or a page show what is now, and leaves the player where he is. */
export function refreshScreen(screen: Screen, data: unknown): void {
  if (screen.children.some(isNews)) return;
  const place = new Place(screen);
  // What it listens to may hang on the state as well.
  screen.registerEvent?.(false);
  try {
    if (screen.refresh) screen.refresh();
    else screen.open?.(data);
  } finally {
    const isClosed = screen.base?.mgrOpenFlag === false;
    if (!isClosed) screen.registerEvent?.(true);
  }
  place.restore();
}

function isNews(part: UIObject & { isNews?: boolean }): boolean {
  return part.isNews === true;
}
