import type { PointData } from 'pixi.js';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';

declare module '@/layer/classes' {
  interface Classes {
    ModelwarVo: typeof ModelwarVo;
  }
}

export enum ModelwarRoleState {
  Idle = 1,
  Moving,
  Attacking,
  Dead,
}

/** What the map, its scene and those who act on it have in common. */
@registered
export class ModelwarVo extends Singleton {
  /** The map that is shown. */
  curMaiId = '';
  /** Where the hero looks: 1 to the left, as figures are drawn, and -1 to the right. */
  curDir = -1;
  readonly tileSize = 50;
  readonly winSize = { width: UIRoot.gInst().view.width, height: UIRoot.gInst().view.height };

  tileToPixel(column: number, row: number): PointData {
    return { x: column * this.tileSize, y: row * this.tileSize };
  }

  pixelToTile(x: number, y: number): PointData {
    return { x: Math.floor(x / this.tileSize), y: Math.floor(y / this.tileSize) };
  }

  /** Between places that count from the top of the screen and those that count from its foot. */
  flip({ x, y }: PointData): PointData {
    return { x, y: this.winSize.height - y };
  }

  /** The same, as a place in an object. */
  flipInto(object: UIObject, point: PointData): PointData {
    return object.fromRoot(this.flip(point));
  }

  setRolePosition(parent: UIComponent, role: UIObject, column: number, row: number): void {
    const { x, y } = parent.fromRoot(this.tileToPixel(column, row));
    role.setPosition(x, y);
    parent.addChild(role);
  }
}
