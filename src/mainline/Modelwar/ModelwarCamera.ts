import { film } from '@/layer/stage/film';
import { UIRoot } from '@/layer/stage/UIRoot';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { within } from '@/layer/within';

/** How much of a map is seen above and below the middle of the screen. */
const HALF_HEIGHT = 720;

interface Range {
  readonly x: readonly [least: number, most: number];
  readonly y: readonly [least: number, most: number];
}

/** Follows somebody over a map, and stops at its edges. */
export class ModelwarCamera extends NodeComponent {
  target: UIObject | null = null;
  mapNode: UIObject | null = null;
  /** Stands where the camera is. */
  playerCamera: UIObject | null = null;
  /** False until the map has its size: then the target alone counts. */
  isCameraInMap = false;
  pianyiX = 0;

  /** Where the camera can stand, in the window as it is now. */
  get cameraRangeBox(): Range | null {
    if (!this.isCameraInMap || !this.mapNode) return null;
    const { width, height } = UIRoot.gInst().view;
    const halfWidth = (HALF_HEIGHT * width) / height;
    return {
      x: [halfWidth, this.mapNode.width - halfWidth],
      y: [HALF_HEIGHT, this.mapNode.height - HALF_HEIGHT],
    };
  }

  /** Film is what the map lies in, so that whoever stands beside the map in it is seen as well. */
  setLockTarget(target: UIObject, map: UIObject, camera: UIObject): void {
    this.target = target;
    this.mapNode = map;
    this.playerCamera = camera;
  }

  initCameraRangeBox(offset = 0): void {
    this.pianyiX = offset;
    this.isCameraInMap = true;
  }

  override lateUpdate(): void {
    const { target, playerCamera, cameraRangeBox: range } = this;
    const scene = this.mapNode?.parent;
    if (!target || !playerCamera || !scene) return;
    const x = range ? within(target.x + this.pianyiX, range.x) : target.x;
    const y = range ? within(target.y, range.y) : target.y;
    playerCamera.setPosition(x, y);
    film(scene, { x, y }, HALF_HEIGHT);
  }
}
