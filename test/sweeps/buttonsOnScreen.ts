import type { PointData } from 'pixi.js';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIList } from '@/layer/list/UIList';
import { UIRoot } from '@/layer/stage/UIRoot';
import { hitTest, pathFrom } from '@/layer/touch/hitTest';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { UISlider } from '@/layer/widgets/UISlider';

/** Where a finger can press something, by the way to it and its words: of like rows in a list only one. */
export function buttonsOnScreen(rowOfLike: 'first' | 'last' = 'first'): Map<string, PointData> {
  const places = new Map<string, PointData>();
  const hits = new Set<UIObject>();
  for (const [way, object] of shownIn(UIRoot.gInst().view, '')) {
    const place = object.toRoot({ x: object.width / 2, y: object.height / 2 });
    const hit = isPressable(object) ? hitTest(place) : null;
    const name = `${way} “${object instanceof UIButton ? object.title.replace(/\d/g, '') : ''}”`;
    if (!hit || hit._disabled || !pathFrom(hit).includes(object) || hits.has(hit)) continue;
    if (rowOfLike === 'first' && places.has(name)) continue;
    hits.add(hit);
    places.set(name, place);
  }
  return places;
}

/** All that is shown, with ways such as "BagView.list[].icon". */
function shownIn(parent: UIComponent, way: string): [way: string, object: UIObject][] {
  return parent.children.flatMap((child) => {
    if (!child._shown || !child.touchable) return [];
    const step = parent instanceof UIList ? '[]' : `.${child.name || child.constructor.name}`;
    const own = way + step;
    return [[own, child] as [string, UIObject], ...(child instanceof UIComponent ? shownIn(child, own) : [])];
  });
}

function isPressable(object: UIObject): boolean {
  const { parent } = object;
  return (
    object instanceof UIButton ||
    object instanceof UISlider ||
    object.node.events.has(UIEvent.CLICK) ||
    (!object._opaque && object._catchesTouch()) ||
    (parent instanceof UIList && parent.node.events.has(UIEvent.CLICK_ITEM))
  );
}
