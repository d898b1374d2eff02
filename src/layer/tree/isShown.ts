import type { Container } from 'pixi.js';

/** Whether a renderer draws it, all its parents considered. */
export function isShown(container: Container): boolean {
  for (let up: Container | null = container; up; up = up.parent) if (!up.visible) return false;
  return true;
}
