import type { UIComponent } from '../tree/UIComponent';

/**
 * Puts a component's named children, then its page controllers, then its transitions into the target's fields
 * of the same names. What the target has already, its own or inherited, stays.
 */
export function bindNamed(component: UIComponent, target: object): void {
  const fields = target as Record<string, unknown>;
  for (const named of [component.children, component._controllers, component._transitions]) {
    for (const one of named) if (one.name && fields[one.name] === undefined) fields[one.name] = one;
  }
}
