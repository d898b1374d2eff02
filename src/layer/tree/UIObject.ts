import type { PointData, Rectangle } from 'pixi.js';
import { UIEvent, type UIListener } from '../events/UIEvent';
import { guarded } from '../guarded';
import type { Scroller } from '../touch/Scroller';
import { matrixToTop, SceneNode } from './SceneNode';
import type { UIComponent } from './UIComponent';
import type { UIGroup } from './UIGroup';

type ClickListener = UIListener<typeof UIEvent.CLICK>;

/** How the layout has placed an object, for code that moves it and wants it back. */
export type LaidOut = Readonly<
  Record<'x' | 'y' | 'width' | 'height' | 'scaleX' | 'scaleY' | 'rotation' | 'alpha', number>
>;

const NOT_LAID_OUT: LaidOut = {
  x: 0,
  y: 0,
  width: 0,
  height: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  alpha: 1,
};

/**
 * Anything on the screen: origin top left, y down, angles in degrees. Children are bound to fields by their
 * names, so this class and its heirs show few names of their own; what begins with "_" belongs to the layer.
 */
export class UIObject {
  readonly node = new SceneNode('', this);
  /** Free for the game. */
  data: unknown;
  laidOut = NOT_LAID_OUT;
  touchable = true;
  /** Follows the finger that begins on it. */
  draggable = false;
  /** In units of the root: what a drag keeps it within. */
  dragBounds: Rectangle | null = null;

  /** Everything in the box is hit, not only children that listen. */
  _opaque?: boolean;
  /** Keeps the touch from what lies below, and takes none itself. */
  _disabled = false;
  /** What a finger on it scrolls. */
  _scroller: Scroller | null = null;
  /** How far it has gone down because its parent is higher than its design. */
  _sunk = 0;
  /** The page shown has a place for it, whatever edges it hangs on. */
  _placedByPage = false;
  _parent: UIComponent | null = null;
  _group: UIGroup | null = null;

  #width = 0;
  #height = 0;
  #pivotX = 0;
  #pivotY = 0;
  #anchored = false;
  #visible = true;
  #shownByPages = true;
  #alpha = 1;
  #greyed = false;
  #sortingOrder = 0;
  #click: { listener: ClickListener; owner: unknown } | null = null;

  get name(): string {
    return this.node.name;
  }
  set name(value: string) {
    this.node.name = value;
  }

  get parent(): UIComponent | null {
    return this._parent;
  }

  /** The layout's group, whose members move, show and fade together. */
  get group(): UIGroup | null {
    return this._group;
  }

  get x(): number {
    return this.node.container.x - this.#offset(this.#pivotX * this.#width);
  }
  set x(value: number) {
    this.setPosition(value, this.y);
  }

  get y(): number {
    return this.node.container.y - this.#offset(this.#pivotY * this.#height);
  }
  set y(value: number) {
    this.setPosition(this.x, value);
  }

  get width(): number {
    return this.#width;
  }
  set width(value: number) {
    this.setSize(value, this.#height);
  }

  get height(): number {
    return this.#height;
  }
  set height(value: number) {
    this.setSize(this.#width, value);
  }

  get scaleX(): number {
    return this.node.scaleX;
  }
  set scaleX(value: number) {
    this.setScale(value, this.scaleY);
  }

  get scaleY(): number {
    return this.node.scaleY;
  }
  set scaleY(value: number) {
    this.setScale(this.scaleX, value);
  }

  /** Degrees with the clock. */
  get rotation(): number {
    return -this.node.angle;
  }
  set rotation(value: number) {
    this.node.angle = -value;
  }

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(value: number) {
    this.#alpha = value;
    this._updateShown();
  }

  /** The code's own flag; drawn is what its pages and its group allow as well. */
  get visible(): boolean {
    return this.#visible;
  }
  set visible(value: boolean) {
    if (this.#visible === value) return;
    this.#visible = value;
    this._updateShown();
    this._parent?._childrenChanged();
  }

  /** Only a look: a greyed button still answers. */
  get greyed(): boolean {
    return this.#greyed;
  }
  set greyed(value: boolean) {
    this.#greyed = value;
    this._greyedChanged();
  }

  /** Beats the child order among siblings. */
  get sortingOrder(): number {
    return this.#sortingOrder;
  }
  set sortingOrder(value: number) {
    this.#sortingOrder = value;
    this._parent?._sortChildren();
  }

  get disposed(): boolean {
    return !this.node.valid;
  }

  setPosition(x: number, y: number): void {
    const { container } = this.node;
    container.pivot.set(this.#pivotX * this.#width, this.#pivotY * this.#height);
    container.position.set(x + this.#offset(container.pivot.x), y + this.#offset(container.pivot.y));
  }

  setSize(width: number, height: number): void {
    if (width === this.#width && height === this.#height) return;
    const { x, y } = this;
    this.#width = width;
    this.#height = height;
    this.setPosition(x, y);
    this._sizeChanged();
    this._raise(UIEvent.SIZE_CHANGED);
    this._parent?._childrenChanged();
  }

  setScale(x: number, y: number): void {
    this.node.scaleX = x;
    this.node.scaleY = y;
  }

  /** The point, as a share of the size, about which it scales and turns; as anchor, x and y name it too. */
  setPivot(x: number, y: number, asAnchor = this.#anchored): void {
    const place = { x: this.x, y: this.y };
    this.#pivotX = x;
    this.#pivotY = y;
    this.#anchored = asAnchor;
    this.setPosition(place.x, place.y);
  }

  /** A point of this object in units of the root. */
  toRoot(point: PointData): PointData {
    const { x, y } = matrixToTop(this.node.container).apply(point);
    return { x, y };
  }

  /** A point of the root in this object's own units. */
  fromRoot(point: PointData): PointData {
    const { x, y } = matrixToTop(this.node.container).applyInverse(point);
    return { x, y };
  }

  on<Type extends string>(type: Type, listener: UIListener<Type>, owner?: unknown): void {
    this.node.events.on(type, listener, owner);
  }

  off<Type extends string>(type: Type, listener: UIListener<Type>, owner?: unknown): void {
    this.node.events.off(type, listener, owner);
  }

  /** The one click handler that is replaced by the next, as rows do at every drawing. */
  onClick(listener: ClickListener | null, owner?: unknown): void {
    this.#click = listener && { listener, owner };
  }

  /** Removes every click listener, the replaceable one included. */
  clearClick(): void {
    this.#click = null;
    this.node.events.clear(UIEvent.CLICK);
  }

  /** Leaves the parent and stays as it is, ready to come back. */
  removeFromParent(): void {
    this._parent?.removeChild(this);
  }

  dispose(): void {
    if (this.disposed) return;
    this.removeFromParent();
    this.node.destroy();
  }

  toString(): string {
    return `${this.constructor.name}(${this.name})`;
  }

  /** The game logs whole records of objects. */
  [Symbol.for('nodejs.util.inspect.custom')](): string {
    return this.toString();
  }

  /** Tells its listeners of something that happened to this object alone. */
  _raise(type: string): void {
    if (this.node.events.has(type)) this._receive(new UIEvent(type, this, this.node));
  }

  /** Runs this object's listeners of a touch event; what it does by itself comes first. */
  _receive(event: UIEvent, ...details: unknown[]): void {
    event.sender = this;
    event.currentTarget = this;
    if (event.type === UIEvent.CLICK) this._parent?._childClicked(this);
    this.node.events.emit(event.type, ...details, event);
    if (event.type === UIEvent.CLICK && this.#click) {
      const { listener, owner } = this.#click;
      guarded(() => listener.call(owner, event));
    }
  }

  /** Whether a point, in its own units, lies on it. */
  _covers({ x, y }: PointData): boolean {
    return x >= 0 && y >= 0 && x < this.#width && y < this.#height;
  }

  /** The target of the link at a point in its own units. */
  _linkAt(_x: number, _y: number): string | null {
    return null;
  }

  /** Whether a touch inside the box ends here, and does not fall through to what lies below. */
  _catchesTouch(): boolean {
    const { events } = this.node;
    return this._opaque || this.draggable || this.#click !== null || TOUCHES.some((type) => events.has(type));
  }

  _showByPages(shown: boolean): void {
    if (this.#shownByPages === shown) return;
    this.#shownByPages = shown;
    this._updateShown();
    this._parent?._childrenChanged();
  }

  /** Whether it is drawn, its parents apart. */
  get _shown(): boolean {
    return this.#visible && this.#shownByPages && (this._group?._shown ?? true);
  }

  _updateShown(): void {
    this.node.container.visible = this._shown;
    this.node.container.alpha = this.#alpha * (this._group?.node.container.alpha ?? 1);
  }

  /** Takes what the layout says of this kind of object alone. */
  _setUp(_spec: object): void {}

  protected _sizeChanged(): void {}

  protected _greyedChanged(): void {}

  /** `y` as it would be in a parent of the design's height. */
  get _designY(): number {
    return this.y - this._sunk;
  }
  set _designY(value: number) {
    this.y = value + this._sunk;
  }

  /** The top left corner of the box, also where x and y name the pivot's place. */
  get _corner(): PointData {
    const { x, y, pivot } = this.node.container;
    return { x: x - pivot.x, y: y - pivot.y };
  }
  set _corner({ x, y }: PointData) {
    const { pivot } = this.node.container;
    if (this.#anchored) this.setPosition(x + pivot.x, y + pivot.y);
    else this.setPosition(x, y);
  }

  /** How far the pivot lies from the place that x and y name. */
  #offset(pivot: number): number {
    return this.#anchored ? 0 : pivot;
  }
}

const TOUCHES = [UIEvent.CLICK, UIEvent.TOUCH_BEGIN, UIEvent.TOUCH_MOVE, UIEvent.TOUCH_END, UIEvent.LINK];
