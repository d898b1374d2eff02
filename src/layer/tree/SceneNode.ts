import { Container, Matrix, type PointData } from 'pixi.js';
import { Emitter } from '../events/Emitter';
import { UIEvent } from '../events/UIEvent';
import type { NodeComponent } from './NodeComponent';
import { Scene } from './Scene';
import type { UIObject } from './UIObject';

/** The renderer counts in radians; whole degrees are to be read as they were written. */
const PRECISION = 1e9;

class NodeContainer extends Container {
  constructor(readonly sceneNode: SceneNode) {
    super();
  }
}

/** The size of a bare node, and the shares of it that lie left of and below the node's place. */
export interface NodeBox {
  readonly width: number;
  readonly height: number;
  readonly anchorX: number;
  readonly anchorY: number;
}

/**
 * The lasting handle of everything in the tree. Positions count upwards, from the parent's top left corner;
 * world positions from the root's bottom left corner.
 */
export class SceneNode {
  /** What the renderer draws. */
  readonly container: Container = new NodeContainer(this);
  readonly events = new Emitter();
  /** Cameras draw only nodes of their own layer number. */
  layer = 0;
  #components: NodeComponent[] = [];
  #valid = true;
  #box: NodeBox = { width: 0, height: 0, anchorX: 0.5, anchorY: 0.5 };

  constructor(
    public name = '',
    /** The object of the screen whose handle this is. */
    private readonly object: UIObject | null = null,
  ) {}

  /** False from its disposal on. */
  get valid(): boolean {
    return this.#valid;
  }

  get active(): boolean {
    return (this.object ?? this.container).visible;
  }
  set active(value: boolean) {
    (this.object ?? this.container).visible = value;
  }

  /** From 0 to 255. */
  get opacity(): number {
    return Math.round((this.object ?? this.container).alpha * 255);
  }
  set opacity(value: number) {
    (this.object ?? this.container).alpha = value / 255;
  }

  get x(): number {
    return this.container.x;
  }
  set x(value: number) {
    this.container.x = value;
  }

  get y(): number {
    return -this.container.y;
  }
  set y(value: number) {
    this.container.y = -value;
  }

  get scaleX(): number {
    return this.container.scale.x;
  }
  set scaleX(value: number) {
    this.container.scale.x = value;
  }

  get scaleY(): number {
    return this.container.scale.y;
  }
  set scaleY(value: number) {
    this.container.scale.y = value;
  }

  /** Degrees against the clock. */
  get angle(): number {
    return -Math.round(this.container.angle * PRECISION) / PRECISION;
  }
  set angle(value: number) {
    this.container.angle = -value;
  }

  /** UI objects have a size of their own instead. */
  get box(): NodeBox {
    return this.#box;
  }
  set box(value: NodeBox) {
    this.#box = value;
    this.events.emit(UIEvent.SIZE_CHANGED, new UIEvent(UIEvent.SIZE_CHANGED, this, this));
  }

  get parent(): SceneNode | null {
    for (let up = this.container.parent; up; up = up.parent)
      if (up instanceof NodeContainer) return up.sceneNode;
    return null;
  }

  get children(): SceneNode[] {
    return nodesIn(this.container);
  }

  get inScene(): boolean {
    let top: SceneNode = this;
    for (let up = this.parent; up; up = up.parent) top = up;
    return top === Scene.gInst().node;
  }

  get childIndex(): number {
    return this.container.parent?.getChildIndex(this.container) ?? -1;
  }

  addChild(node: SceneNode): void {
    this.container.addChild(node.container);
  }

  removeFromParent(): void {
    this.container.removeFromParent();
  }

  get worldPosition(): PointData {
    return this.toWorld({ x: 0, y: 0 });
  }
  set worldPosition(point: PointData) {
    const parent = this.parent;
    const local = parent ? parent.fromWorld(point) : point;
    this.x = local.x;
    this.y = local.y;
  }

  toWorld(point: PointData): PointData {
    const { x, y } = this.#matrix().apply({ x: point.x, y: -point.y });
    return { x, y: worldHeight() - y };
  }

  fromWorld(point: PointData): PointData {
    const { x, y } = this.#matrix().applyInverse({ x: point.x, y: worldHeight() - point.y });
    return { x, y: -y };
  }

  /** From this node's own units, y down, to those of the root, or of the topmost parent while off stage. */
  #matrix(): Matrix {
    return matrixToTop(this.container);
  }

  addComponent<T extends NodeComponent>(Class: new () => T): T {
    const component = new Class();
    component.node = this;
    this.#components.push(component);
    Scene.gInst().join(component);
    component.onLoad?.();
    if (component.enabled) component.onEnable?.();
    return component;
  }

  getComponent<T extends NodeComponent>(Class: abstract new () => T): T | null {
    return (this.#components.find((component) => component instanceof Class) as T | undefined) ?? null;
  }

  removeComponent(component: NodeComponent): void {
    const index = this.#components.indexOf(component);
    if (index < 0) return;
    this.#components.splice(index, 1);
    Scene.gInst().leave(component);
    if (component.enabled) component.onDisable?.();
    component.onDestroy?.();
  }

  /** Ends the node and all that hangs under it. It can still be read and written, by what comes too late. */
  destroy(): void {
    if (!this.#valid) return;
    this.#valid = false;
    for (const child of this.children) {
      if (child.object) child.object.dispose();
      else child.destroy();
    }
    for (const component of [...this.#components]) this.removeComponent(component);
    this.container.removeFromParent();
  }
}

/** The nodes next below, through containers that only serve the drawing. */
function nodesIn(container: Container): SceneNode[] {
  return container.children.flatMap((child) =>
    child instanceof NodeContainer ? [child.sceneNode] : nodesIn(child),
  );
}

function worldHeight(): number {
  return Scene.gInst().height;
}

/** Everything up to, but without, the scene itself, whose own scale fits the design to the screen. */
export function matrixToTop(container: Container): Matrix {
  const matrix = new Matrix();
  const scene = Scene.gInst().node.container;
  for (let up: Container | null = container; up && up !== scene; up = up.parent) {
    up.updateLocalTransform();
    matrix.prepend(up.localTransform);
  }
  return matrix;
}
