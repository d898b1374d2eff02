import type { Container } from 'pixi.js';
import type { PageController } from '../pages/PageController';
import type { Transition } from '../pages/Transition';
import { FrameUpdate } from './FrameUpdate';
import { UIObject } from './UIObject';

/** An object that holds others. Screens, rows and widgets are components. */
export class UIComponent extends UIObject {
  _controllers: PageController[] = [];
  _transitions: Transition[] = [];
  /** Called after a change of size, to lay out again what hangs on the edges. */
  _relayout: (() => void) | null = null;
  /** Draws its children, and lets them be touched, only within its box. */
  _clips = false;

  /** A new list after every change, so that a walk over it bears whatever it leads to. */
  #children: readonly UIObject[] = [];
  #above = 0;

  constructor() {
    super();
    if (this.onUpdate) this.node.addComponent(FrameUpdate).owner = this;
  }

  /** How far the view goes on above its box: children that fill it reach up there. */
  get _above(): number {
    return this.#above;
  }
  set _above(distance: number) {
    if (distance === this.#above) return;
    this.#above = distance;
    this._relayout?.();
  }

  /** In child order, as they are now. */
  get children(): readonly UIObject[] {
    return this.#children;
  }

  get numChildren(): number {
    return this.#children.length;
  }

  /** What holds the children's nodes; lists put one in between that scrolls. */
  get _content(): Container {
    return this.node.container;
  }

  /** On top; a child that is already here moves there. */
  addChild<T extends UIObject>(child: T): T {
    return this.addChildAt(child, this.#children.length);
  }

  /** An index past the end means the top. */
  addChildAt<T extends UIObject>(child: T, index: number): T {
    if (child.disposed || this.disposed) return child;
    child._parent?.removeChild(child);
    child._parent = this;
    const place = Math.max(0, index);
    this.#children = [...this.#children.slice(0, place), child, ...this.#children.slice(place)];
    this._sortChildren();
    this._childrenChanged();
    return child;
  }

  getChildAt(index: number): UIObject | null {
    return this.#children[index] ?? null;
  }

  getChild(name: string): UIObject | null {
    return this.#children.find((child) => child.name === name) ?? null;
  }

  getChildIndex(child: UIObject): number {
    return this.#children.indexOf(child);
  }

  setChildIndex(child: UIObject, index: number): void {
    if (child._parent === this) this.addChildAt(child, index);
  }

  removeChild(child: UIObject, dispose = false): void {
    if (child._parent === this) {
      this.#children = this.#children.filter((other) => other !== child);
      child._parent = null;
      child.node.removeFromParent();
      this._childrenChanged();
    }
    if (dispose) child.dispose();
  }

  removeChildren(dispose = false): void {
    for (const child of this.#children) this.removeChild(child, dispose);
  }

  getController(name: string): PageController | null {
    return this._controllers.find((controller) => controller.name === name) ?? null;
  }

  getTransition(name: string): Transition | null {
    return this._transitions.find((transition) => transition.name === name) ?? null;
  }

  /** Runs once, when the children stand and the layout's values are set. */
  onConstruct(): void {}

  /** Runs in every frame while the component is on the stage. */
  onUpdate?(seconds: number): void;

  override dispose(): void {
    if (this.disposed) return;
    for (const child of this.#children) child.dispose();
    super.dispose();
  }

  /** In the order in which they are drawn, the last on top. */
  get _drawn(): readonly UIObject[] {
    return this.#children.some((child) => child.sortingOrder)
      ? [...this.#children].sort((a, b) => a.sortingOrder - b.sortingOrder)
      : this.#children;
  }

  _sortChildren(): void {
    const content = this._content;
    this._drawn.forEach((child, index) => {
      const { container } = child.node;
      if (content.children[index] !== container) content.addChildAt(container, index);
    });
  }

  /** After a child has come, gone, changed its size, or been shown or hidden by code. */
  _childrenChanged(): void {}

  /** Before the listeners of the child hear of the click. */
  _childClicked(_child: UIObject): void {}

  protected override _sizeChanged(): void {
    this._relayout?.();
  }

  protected override _greyedChanged(): void {
    for (const child of this.#children) child.greyed = this.greyed;
  }
}
