import { MathUtils } from '@/core/utils/MathUtils';
import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import type { SceneNode } from '@/layer/tree/SceneNode';
import type { PosData } from '../frames/PosData';
import { TwVector } from '../frames/TwVector';

/** Screens taller than this pull their top bars up. */
const TALL_FROM = DESIGN.height + 70;

const height = () => UIRoot.gInst().view.height;

/** Where something at the top of a screen stands on this screen. */
export function getPosY(y: number): number {
  return height() >= TALL_FROM ? TALL_FROM + y - height() : y;
}

export function getPosZeroY(y: number): number {
  return DESIGN.height - height() + y;
}

export function getPosDiY(y: number): number {
  return y + Math.max(0, height() - DESIGN.height) / 2;
}

/** Calls for a node and for all below it, parents first. */
export function traverseNodes(node: SceneNode, visit: (node: SceneNode) => void): void {
  visit(node);
  for (const child of node.children) traverseNodes(child, visit);
}

/** Milliseconds for the straight way between two points. */
export function calculateLineTime(from: PosData, to: PosData, speed: number): number {
  return Math.floor((TwVector.getLength(TwVector.subtract(to, from)) / speed) * 1000);
}

export function randomArrayIndex(length: number): number {
  return Math.floor(MathUtils.random() * length);
}
