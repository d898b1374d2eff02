/*
 * Turns a layout into a working component. Size, controllers and transitions come first, then the
 * children, which are arranged, grouped and recorded as laid out. Only then do mask and pages
 * apply, and the component's own hook runs last, on a finished tree.
 */
import { PageController } from '../pages/PageController';
import { applyPages } from '../pages/pageEffects';
import { Transition } from '../pages/Transition';
import { applyMask } from '../pictures/masks';
import type { UIComponent } from '../tree/UIComponent';
import { UIGroup } from '../tree/UIGroup';
import type { UIObject } from '../tree/UIObject';
import { arrangeChildren } from './arrange';
import { bindNamed } from './bind';
import type { LayoutSpec, Part } from './layout';
import { makeChild } from './parts';
import { layOnEdges } from './place';

/** Builds a component from its layout: children first, its own construction step last. */
export function construct<T extends UIComponent>(component: T, spec: LayoutSpec): T {
  // Children on an edge are measured against this size as they are made, so it has to be set
  // before them.
  component.setSize(...spec.size);
  if (spec.pivot) component.setPivot(...spec.pivot, spec.anchor);
  component._opaque = spec.opaque ?? component._opaque;
  component._controllers = Object.entries(spec.controllers ?? {}).map(
    ([name, pages]) => new PageController(name, [...pages]),
  );
  component._transitions = Object.entries(spec.transitions ?? {}).map(
    ([name, transition]) => new Transition(name, transition, component),
  );
  const parts = Object.entries(spec.children);
  for (const [name, part] of parts) component.addChild(makeChild(name, part, component));
  arrangeChildren(component, spec.children);
  groupChildren(component, parts);
  // Has to come after arranging and grouping, which may still move children, and before the pages,
  // whose values would otherwise be recorded as the first ones.
  for (const child of component.children) remember(child);
  applyMask(component, spec);
  applyPages(component, spec);
  component._relayout = () => layOnEdges(component, spec);
  component._setUp(spec);
  // The named fields must be there before `onConstruct`, which may read them.
  bindNamed(component, component);
  component.onConstruct();
  return component;
}

/**
 * Needs a pass of its own once all children are added, since a member may stand before its group.
 * Groups are fitted last, when their members are known.
 */
function groupChildren(component: UIComponent, parts: readonly [string, Part][]): void {
  for (const [name, part] of parts) {
    const group = part.group && component.getChild(part.group);
    const member = component.getChild(name);
    if (member && group instanceof UIGroup) member._group = group;
  }
  for (const child of component.children) {
    if (child instanceof UIGroup) {
      child._fit();
      child._updateShown();
    }
  }
}

function remember(child: UIObject): void {
  const { x, y, width, height, scaleX, scaleY, rotation, alpha } = child;
  child.laidOut = { x, y, width, height, scaleX, scaleY, rotation, alpha };
}
