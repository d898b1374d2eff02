import type { PointData } from 'pixi.js';
import type { UIObject } from '../tree/UIObject';
import { UIRoot } from './UIRoot';

/**
 * What a camera does: moves and scales a scene until the point lies in the middle of the screen, which shows this
 * much of the scene above and below it.
 */
export function film(scene: UIObject, { x, y }: PointData, halfHeight: number): void {
  const { width, height } = UIRoot.gInst().view;
  const zoom = height / 2 / halfHeight;
  const middle = { x: width / 2, y: height / 2 };
  const { x: middleX, y: middleY } = scene.parent?.fromRoot(middle) ?? middle;
  scene.setScale(zoom, zoom);
  scene.setPosition(middleX - x * zoom, middleY - y * zoom);
}
