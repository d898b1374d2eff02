import { Singleton } from '@/layer/run';
import type { Point, TileMap } from './maps/TileMap';

/** A cell, and how the latest search came to it. */
export interface GridNode {
  readonly x: number;
  readonly y: number;
  readonly walkable: boolean;
  /** The cost from the start, the estimate to the end, and both together. */
  g: number;
  h: number;
  f: number;
  parent: GridNode | null;
}

const WALKABLE = 'physicalLayer';
const DIAGONAL = 1.4;
const NEIGHBOURS = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
  [-1, -1],
  [1, -1],
  [-1, 1],
  [1, 1],
] as const;

/** Finds ways over the walkable tiles of a map. */
export class ModelwarAStar extends Singleton {
  readonly gridSize = 50;
  /** By column, then by row. */
  #grid: readonly (readonly GridNode[])[] = [];

  initMap(map: TileMap | null): boolean {
    if (!map) return false;
    this.#grid = Array.from({ length: map.columns }, (_, x) =>
      Array.from({ length: map.rows }, (_, y) => {
        const walkable = map.tileAt(WALKABLE, x, y) > 0;
        return { x, y, walkable, g: 0, h: 0, f: 0, parent: null };
      }),
    );
    return true;
  }

  getGrid(): readonly (readonly GridNode[])[] {
    return this.#grid;
  }

  /** The points to walk through, the start apart; null when there is no way. */
  findPath(from: Point, to: Point): Point[] | null {
    const start = this.#cellAt(from);
    const end = this.#cellAt(to);
    if (!start?.walkable || !end?.walkable) return null;
    Object.assign(start, { g: 0, f: 0, parent: null });
    const open = [start];
    const closed = new Set<GridNode>();
    while (open.length) {
      // Among equals the one that came first.
      const best = open.reduce((least, node) => (node.f < least.f ? node : least));
      if (best === end) return this.#wayTo(end);
      open.splice(open.indexOf(best), 1);
      closed.add(best);
      this.#look(best, end, open, closed);
    }
    return null;
  }

  #look(node: GridNode, end: GridNode, open: GridNode[], closed: ReadonlySet<GridNode>): void {
    for (const [right, down] of NEIGHBOURS) {
      const next = this.#grid[node.x + right]?.[node.y + down];
      if (!next?.walkable || closed.has(next)) continue;
      const g = node.g + (right && down ? DIAGONAL : 1);
      const isKnown = open.includes(next);
      if (isKnown && g >= next.g) continue;
      const h = Math.abs(next.x - end.x) + Math.abs(next.y - end.y);
      Object.assign(next, { g, h, f: g + h, parent: node });
      if (!isKnown) open.push(next);
    }
  }

  /** Through the middles of the cells. */
  #wayTo(end: GridNode): Point[] {
    const way: Point[] = [];
    for (let node = end; node.parent; node = node.parent) {
      way.unshift({ x: (node.x + 0.5) * this.gridSize, y: (node.y + 0.5) * this.gridSize });
    }
    return way;
  }

  #cellAt({ x, y }: Point): GridNode | undefined {
    return this.#grid[Math.floor(x / this.gridSize)]?.[Math.floor(y / this.gridSize)];
  }
}
