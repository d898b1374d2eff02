/*
 * Turns a coded string into child nodes: `RichTextLayout` splits it into pages, and each page
 * becomes a node that draws its letters, with bare nodes inside for links and placeholders. A
 * change of string, style or box size throws all of this away and builds it anew through
 * `updateContent`. Taps come from the root view, are matched against the link segments of the
 * latest build, and leave as `UIEvent.LINK` on the component's node.
 */
import type { ColorSource } from 'pixi.js';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Lettering } from '@/layer/text/Lettering';
import { tintOf } from '@/layer/text/tint';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import type { LinkArea, RichPage } from './RichPage';
import { RichTextLayout } from './RichTextLayout';
import { DEFAULT_STYLE, type RichTextStyle } from './RichTextStyle';

/**
 * One run of a link within one row. A link that wraps has several segments with the same
 * `clickParam`.
 */
interface LinkSegment {
  readonly node: SceneNode;
  readonly clickParam: string;
}

/** Shows a text with codes in the box of its node, and below when that is too low. */
export class RichTextEx extends NodeComponent {
  /** Pages times the height of a row: the height of the text when a page holds one row. */
  height = 0;
  _segments: LinkSegment[] = [];
  #string = '';
  /**
   * Replaced as a whole by `#restyle` and never written to, since all instances start with the
   * same default object.
   */
  #style: RichTextStyle = DEFAULT_STYLE;

  override onLoad(): void {
    this.node.events.on(UIEvent.SIZE_CHANGED, this.updateContent, this);
    UIRoot.gInst().view.on(UIEvent.CLICK, this._onTouchEnded, this);
  }

  override onDestroy(): void {
    this.node.events.off(UIEvent.SIZE_CHANGED, this.updateContent, this);
    UIRoot.gInst().view.off(UIEvent.CLICK, this._onTouchEnded, this);
    this.#clear();
  }

  get string(): string {
    return this.#string;
  }
  set string(value: string) {
    this.#string = value;
    this.updateContent();
  }

  get color(): ColorSource {
    return this.#style.color;
  }
  /**
   * Like the other style setters, this lays the text out again at once. Styles set before the
   * string cost no layout, because an empty string ends `updateContent` early.
   */
  set color(color: ColorSource) {
    this.#restyle({ color });
  }

  get strokeWidth(): number {
    return this.#style.strokeWidth;
  }
  set strokeWidth(strokeWidth: number) {
    this.#restyle({ strokeWidth });
  }

  get strokeColor(): ColorSource {
    return this.#style.strokeColor;
  }
  set strokeColor(strokeColor: ColorSource) {
    this.#restyle({ strokeColor });
  }

  get fontName(): string {
    return this.#style.fontName;
  }
  set fontName(fontName: string) {
    this.#restyle({ fontName });
  }

  get fontSize(): number {
    return this.#style.fontSize;
  }
  set fontSize(fontSize: number) {
    this.#restyle({ fontSize });
  }

  get rowDis(): number {
    return this.#style.rowDis;
  }
  set rowDis(rowDis: number) {
    this.#restyle({ rowDis });
  }

  updateContent(): void {
    this.#clear();
    // The old pages are gone by now, so an empty string leaves nothing on show and a height of 0.
    if (!this.node.valid || !this.#string) return;
    const { width, height } = this.node.box;
    const layout = new RichTextLayout(this.#style, width, height);
    layout.add(this.#string);
    layout.pages.forEach((page, index) => {
      this.#addPage(page, index, layout);
    });
    this.height = layout.pages.length * layout.rowH;
  }

  onClickLink(event: UIEvent, param: string): void {
    this.node.events.emit(UIEvent.LINK, param, event);
  }

  /** Bare nodes get no taps of their own, so the root's are looked through. */
  _onTouchEnded(event: UIEvent): void {
    if (!this.#isReachedBy(event.target)) return;
    // Events count y from the top down, the scene from the bottom up.
    const point = { x: event.x, y: Scene.gInst().height - event.y };
    const segment = this._segments.find(({ node }) => {
      // The box of a link node is anchored at 0, 0, so local coordinates run from 0 to its size.
      // The far edges are left out, so that a point on a shared edge belongs to one segment only.
      const { x, y } = node.fromWorld(point);
      return x >= 0 && y >= 0 && x < node.box.width && y < node.box.height;
    });
    if (segment) this.onClickLink(event, segment.clickParam);
  }

  #restyle(change: Partial<RichTextStyle>): void {
    this.#style = { ...this.#style, ...change };
    this.updateContent();
  }

  /**
   * Treats all children of the node as its own: one added from elsewhere would be destroyed with
   * the next update.
   */
  #clear(): void {
    for (const child of this.node.children) child.destroy();
    this._segments = [];
    this.height = 0;
  }

  #addPage(page: RichPage, index: number, { rowH, viewHeight }: RichTextLayout): void {
    const { width, height, anchorX, anchorY } = this.node.box;
    const node = new SceneNode(`page${index}`);
    // From the node's origin to the top left corner of its box, then one view height down for each
    // earlier page. With a box 100 high, `anchorY` 0.5 and a view height of 60, the pages start at
    // y 50 and -10.
    node.x = -width * anchorX;
    node.y = height * (1 - anchorY) - viewHeight * index;
    const { strokeWidth, strokeColor } = this.#style;
    const rim = strokeWidth ? { color: tintOf(strokeColor), width: strokeWidth } : null;
    node.addComponent(Lettering).ink = () => ({ ...page, rim });
    for (const link of page.links) this.#addLink(link, rowH, node);
    for (const { x, y } of page.placeholders) {
      addNode('prefab_placeholder', x, -y, node).box = {
        width: rowH,
        height: rowH,
        anchorX: 0.5,
        anchorY: 0.5,
      };
    }
    this.node.addChild(node);
  }

  #addLink({ x, y, width, param }: LinkArea, height: number, page: SceneNode): void {
    // The area's y is the bottom of its row, measured downwards; negated, it is where the box
    // starts, which then reaches one row up.
    const node = addNode('link', x, -y, page);
    node.box = { width, height, anchorX: 0, anchorY: 0 };
    this._segments.push({ node, clickParam: param });
  }

  /** Whether it is shown and nothing else was touched above it. */
  #isReachedBy(target: SceneNode | null): boolean {
    // A touch without a target counts as reaching the text, as does one on the node itself or on
    // an ancestor. The loop goes on to the top even after a match, because a single inactive
    // ancestor hides the text.
    let within = target === null;
    for (let up: SceneNode | null = this.node; up; up = up.parent) {
      if (!up.active) return false;
      within ||= up === target;
    }
    return within && this.node.inScene;
  }
}

function addNode(name: string, x: number, y: number, parent: SceneNode): SceneNode {
  const node = new SceneNode(name);
  node.x = x;
  node.y = y;
  parent.addChild(node);
  return node;
}
