/*
 * Turns a tree of shown objects into a flat map from path to facts, and compares two such maps.
 * `lookOf` walks down recursively, extending the path by one step per child, while `differences`
 * relies on those same steps to find the parent of a changed path.
 */
import { UIList } from '@/layer/list/UIList';
import { UILoader } from '@/layer/pictures/UILoader';
import { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIBar } from '@/layer/widgets/UIBar';
import { UIButton } from '@/layer/widgets/UIButton';

/** What a player can tell of a screen, by the way to each part that he sees. */
export type Look = ReadonlyMap<string, string>;

/**
 * Running times would differ between two looks: "3天12小时" and "05:30" both become "<time>", while a
 * plain "5" stays and still counts as a change.
 */
const TIMES = /(\d+ ?(天|小时|时|分钟|分|秒)前?)+|\d+(:\d\d)+/g;

export function lookOf(object: UIObject, way = object.constructor.name): Look {
  const children = object instanceof UIComponent ? object.children.filter(({ _shown }) => _shown) : [];
  const parts = children.flatMap((child) => [...lookOf(child, way + stepTo(child))]);
  // Shown siblings of the same name share a way, and the later one overwrites the earlier.
  return new Map([[way, factsOf(object).join(' ')], ...parts]);
}

/** From the parent: ".nameLb", "[2]", or ".UIImage#5" for an object without a name. */
function stepTo(object: UIObject): string {
  const { parent } = object;
  if (parent instanceof UIList) return `[${parent.indexOf(object)}]`;
  return `.${object.name || `${object.constructor.name}#${parent?.getChildIndex(object)}`}`;
}

function factsOf(object: UIObject): string[] {
  const facts: (string | false)[] = [object.greyed && 'grey', object._disabled && 'disabled'];
  if (object instanceof UIText) facts.push(object._plainText.replace(TIMES, '<time>'));
  if (object instanceof UILoader) facts.push(object.url);
  if (object instanceof UIBar)
    facts.push(`${Math.round((100 * object.value) / object.max)}% of ${object.max}`);
  if (object instanceof UIButton) facts.push(object.selected && 'selected');
  if (object instanceof UIList) facts.push(`${object.numItems} rows`);
  return facts.filter((fact) => fact !== false);
}

/** "BagView.list[0].nameLb: 5 → 6"; of what comes or goes only the whole. */
export function differences(before: Look, after: Look): string[] {
  const ways = new Set([...before.keys(), ...after.keys()]);
  // Cuts the last step off: "BagView.list[2].icon" gives "BagView.list[2]". If row 2 vanishes, its
  // icon is dropped because that parent is missing afterwards, but "BagView.list[2]" itself is
  // kept, as "BagView.list" is in both looks. Ways without a dot are whole screens and need no
  // parent.
  const isPartOf = (way: string, look: Look) => look.has(way.replace(/(\.[^.[]+|\[-?\d+\])$/, ''));
  return [...ways]
    .filter((way) => before.get(way) !== after.get(way))
    .filter((way) => !way.includes('.') || (isPartOf(way, before) && isPartOf(way, after)))
    .map((way) => `${way}: ${before.get(way) ?? 'hidden'} → ${after.get(way) ?? 'hidden'}`);
}
