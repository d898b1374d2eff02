import type { UIObject } from '@/layer/tree/UIObject';
import { Place } from './Place';
import type { Screen } from './Screen';

/** Lets a screen or a page show what is now, and leaves the player where he is. */
export function refreshScreen(screen: Screen, data: unknown): void {
  if (screen.children.some(isNews)) return;
  const place = new Place(screen);
  if (screen.refresh) screen.refresh();
  else screen.open?.(data);
  place.restore();
}

function isNews(part: UIObject & { isNews?: boolean }): boolean {
  return part.isNews === true;
}
