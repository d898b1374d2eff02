import type { LayoutSpec, Pages, PageValues, Part } from '../layout/layout';
import { keepAtEdge } from '../layout/place';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import type { ButtonOptions } from '../widgets/UIButton';
import type { PageController } from './PageController';
import { readValue, writeValue } from './pageValues';

/** What one controller does to one child; a page without a number is -1. */
type Effect = (page: number) => void;

/** Shows on each page what the layout says, now and whenever a page changes. */
export function applyPages(component: UIComponent, spec: LayoutSpec): void {
  const laidOut = [...childrenOf(component, spec.children)];
  for (const controller of component._controllers) {
    const effects = laidOut.flatMap(([child, part]) => effectsOn(child, part, controller, component));
    if (!effects.length) continue;
    controller._show = (page) => {
      for (const effect of effects) effect(page);
    };
    controller._show(controller._page);
  }
}

/** What the layout has placed: the component's children, and the rows that it gives to a list. */
function* childrenOf(parent: UIComponent, parts: LayoutSpec['children']): Generator<[UIObject, Part]> {
  for (const [name, part] of Object.entries(parts)) {
    const child = parent.getChild(name);
    if (!child) continue;
    yield [child, part];
    const { children: rows }: Part & { children?: LayoutSpec['children'] } = part;
    if (rows && child instanceof UIComponent) yield* childrenOf(child, rows);
  }
}

function effectsOn(
  child: UIObject,
  part: Part,
  controller: PageController,
  component: UIComponent,
): Effect[] {
  const { name } = controller;
  const effects: Effect[] = [];
  const { show, when, opens }: Part & ButtonOptions = part;
  if (show?.[name] !== undefined) effects.push(() => child._showByPages(isShown(component, show)));
  if (when?.[name])
    effects.push(setValues(child, when[name], controller, () => keepAtEdge(child, part, component)));
  const opened = opens?.[name];
  if (opened !== undefined) {
    effects.push((page) => Object.assign(child, { selected: isOn(controller, page, opened) }));
  }
  return effects;
}

function isShown(component: UIComponent, show: Pages): boolean {
  return Object.entries(show).every(([name, pages]) => {
    const controller = component.getController(name);
    return !controller || isOn(controller, controller._page, pages);
  });
}

function isOn(controller: PageController, page: number, pages: Pages[string]): boolean {
  if (typeof pages === 'object') return pages.some((one) => isOn(controller, page, one));
  return pages === page || pages === controller.pages[page];
}

/**
 * Touches only what differs between two pages, so that code keeps what it has set otherwise. Where a page says nothing
 * of the place, the child hangs on its edges.
 */
function setValues(
  child: UIObject,
  pages: Readonly<Record<number | string, PageValues>>,
  controller: PageController,
  hang: () => void,
): Effect {
  const keys = [...new Set(Object.values(pages).flatMap(Object.keys))] as (keyof PageValues)[];
  const first: PageValues = Object.fromEntries(keys.map((key) => [key, readValue(child, key)]));
  let shown = first;
  return (page) => {
    const own = pages[page] ?? pages[controller.pages[page] ?? ''];
    const next = { ...first, ...own };
    for (const key of keys) if (next[key] !== shown[key]) writeValue(child, key, next[key]);
    shown = next;
    if (!keys.includes('at')) return;
    child._placedByPage = own?.at !== undefined;
    hang();
  };
}
