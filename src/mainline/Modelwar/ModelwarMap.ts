/*
 * Loads a tile map and lays its ground out in square images, of which those near the screen hold a
 * picture. init() empties the ground and starts loading; once the map is there, each square is
 * given its picture as data, and lateUpdate() puts it in or takes it out as the ground moves. The
 * square objects are kept by row and column and serve one map after another.
 */
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import type { Picture } from '@/layer/pictures/Picture';
import { Pictures } from '@/layer/pictures/Pictures';
import { UIImage } from '@/layer/pictures/UIImage';
import { UIRoot } from '@/layer/stage/UIRoot';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ModelwarVo } from './ModelwarVo';
import { SQUARE, squareOf } from './maps/squares';
import { TileMap } from './maps/TileMap';

/** Squares are loaded when they are so near to the screen. */
const NEAR = 300;

/** Loads a map and shows it in squares: those around the screen. */
export class ModelwarMap extends NodeComponent {
  tiledMap: TileMap | null = null;
  tmxName = '';
  /** By row and column; they stay for the next map. */
  readonly spriteMap = new Map<string, UIImage>();
  #ground: UIComponent | null = null;
  #mapId = '';

  /** Loads `ModelWarTiledMap/1000` onto its ground. The squares come by themselves, as long as this map is wanted. */
  init(ground: UIComponent, path: string, done: () => void, mapId: string | number = ''): void {
    ground.removeChildren();
    this.#ground = ground;
    this.#mapId = String(mapId);
    // Until the new map has come, lateUpdate() finds none and leaves the squares alone.
    this.tiledMap = null;
    this.tmxName = path;
    this.loadMap((error, map) => {
      if (error || !map) {
        console.error('地图加载失败', path, error);
        return;
      }
      // Another one has been asked for meanwhile.
      if (this.tmxName !== path) return;
      this.tiledMap = map;
      // Sized before done() is called, so that whoever waits for the map can read its size.
      ground.setSize(map.width, map.height);
      this.#laySquares(ground, map);
      done();
    });
  }

  loadMap(callback: (error: Error | null, map: TileMap | null) => void): void {
    MainManager.gInst().resManager.loadAsset(ModuleDef.SPINE, this.tmxName, 'data', null, (error, asset) => {
      // An asset that isn't a TileMap counts as none, and init() reports it like an error.
      callback(error, asset?.data instanceof TileMap ? asset.data : null);
    });
  }

  #laySquares(ground: UIComponent, map: TileMap): void {
    const name = this.tmxName.split('/')[1] ?? '';
    // The name is the part after the slash, `1000` in `ModelWarTiledMap/1000`. It has to equal the
    // id given to init(), or curMaiId when none was given; otherwise the squares get no path of
    // their own.
    const isWanted = (this.#mapId || ModelwarVo.gInst().curMaiId) === name;
    // A part of a square at the edge gets a whole one: a map 2.5 squares high has the rows 0, 1
    // and 2.
    for (let row = 0; row * SQUARE < map.height; row++) {
      for (let column = 0; column * SQUARE < map.width; column++) {
        const path = isWanted ? squareOf(name, row, column) : '';
        const square = this.#squareAt(row, column);
        square.data = Pictures.gInst().find(path, ModuleDef.SPINE);
        // Takes away what the square showed of the map before; lateUpdate() puts in the new
        // picture when the square is near.
        square.picture = null;
        ground.addChild(square);
      }
    }
  }

  #squareAt(row: number, column: number): UIImage {
    const key = `${row}_${column}`;
    const known = this.spriteMap.get(key);
    if (known) return known;
    const square = new UIImage();
    square.setSize(SQUARE, SQUARE);
    square.setPosition(column * SQUARE, row * SQUARE);
    this.spriteMap.set(key, square);
    return square;
  }

  override lateUpdate(): void {
    if (!this.tiledMap || !this.#ground) return;
    const { width, height } = UIRoot.gInst().view;
    // The corners of the screen in the ground's own pixels, so that they compare directly with the
    // places of the squares.
    const from = this.#ground.fromRoot({ x: 0, y: 0 });
    const to = this.#ground.fromRoot({ x: width, y: height });
    for (const square of this.spriteMap.values()) {
      // With the screen from 1000 to 1720 on the ground, a square that begins at 2020 still has
      // its picture, and one at 2021 doesn't. On the other side its far edge counts.
      const isBeside = square.x > to.x + NEAR || square.x + SQUARE < from.x - NEAR;
      const isAbove = square.y > to.y + NEAR || square.y + SQUARE < from.y - NEAR;
      square.picture = isBeside || isAbove ? null : (square.data as Picture | null);
    }
  }
}
