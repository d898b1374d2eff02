/*
 * Turns a path such as "BagView.list[2].icon" into the object it leads to, so that tests can name
 * things as the layouts do. The first step is searched for on the whole screen by class name, and
 * each further step is resolved against the object found before it. A step that leads nowhere
 * throws an error listing what is there instead.
 */
import { UIList } from '@/layer/list/UIList';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIObject } from '@/layer/tree/UIObject';

/** An object, or the way to it: a class on the screen, then fields, and rows of lists by their number. */
export type Target = UIObject | string;

/**
 * Brackets stay in the matched step, which is how follow tells a row from a name: "list[2]" gives
 * "list" and "[2]".
 */
const STEP = /([^.[\]]+)|\[(\d+)\]/g;

/** Finds "BagView.list[2].icon". */
export function find(target: Target): UIObject {
  if (target instanceof UIObject) return target;
  const [first = '', ...steps] = [...target.matchAll(STEP)].map(([step]) => step);
  const top = findOnScreen(first);
  if (!top)
    throw new Error(`${first} is not on the screen, which shows ${screens().join(', ') || 'nothing'}`);
  return steps.reduce((object, step) => follow(object, step, target), top);
}

/** The topmost object of a class; those of the upper levels come first. */
export function findOnScreen(className: string): UIObject | undefined {
  let level: readonly UIObject[] = [UIRoot.gInst().view];
  while (level.length) {
    // Later siblings are drawn above earlier ones, so the last match is the topmost. Names must be
    // equal, so an instance of a subclass isn't found.
    const found = level.findLast((object) => object.constructor.name === className);
    if (found) return found;
    level = level.flatMap((object) => (object instanceof UIComponent ? object.children : []));
  }
  return undefined;
}

function follow(object: UIObject, step: string, path: string): UIObject {
  const next = step.startsWith('[') ? rowOf(object, Number(step.slice(1, -1))) : childOf(object, step);
  if (next) return next;
  if (object instanceof UIList)
    throw new Error(`${path}: of ${object.numItems} rows, ${step} is not built: scroll there first`);
  const names = object instanceof UIComponent ? object.children.map(({ name }) => name).filter(Boolean) : [];
  throw new Error(`${path}: ${object} has no ${step}, but ${names.join(', ') || 'no named child'}`);
}

function childOf(object: UIObject, name: string): UIObject | null {
  const field = (object as unknown as Record<string, unknown>)[name];
  // Fields come first, as they also reach objects that aren't direct children; other values under
  // that name are passed over.
  if (field instanceof UIObject) return field;
  return object instanceof UIComponent ? object.getChild(name) : null;
}

function rowOf(object: UIObject, index: number): UIObject | null {
  // In a list the number is that of the item, not of the child, and there is no object for a row
  // that isn't built.
  if (object instanceof UIList) return object.rowAt(index);
  return object instanceof UIComponent ? object.getChildAt(index) : null;
}

function screens(): string[] {
  const layers = UIRoot.gInst().view.children.filter((layer) => layer instanceof UIComponent);
  return layers.flatMap((layer) => layer.children.map((screen) => screen.constructor.name));
}
