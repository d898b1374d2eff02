import { registeredClasses } from '@/layer/classes';
import type { ComponentClass } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import type { UIComponent } from '@/layer/tree/UIComponent';

type BoundClass = ComponentClass<UIComponent>;

/** By the addresses of their components. */
const classes = new Map<string, BoundClass>();
const bound = new Set<unknown>();

/** Takes the component classes among all that modules export. Those that are registered are known without it. */
export function provideClasses(modules: Readonly<Record<string, object>>): void {
  bind(Object.values(modules).flatMap(Object.values));
}

function bind(values: Iterable<unknown>): void {
  for (const Class of values) {
    if (bound.has(Class) || !isComponent(Class)) continue;
    bound.add(Class);
    // Of several for one component the toolkit builds the one that bears its name.
    if (Class.name === Class.item || !classes.has(Class.URL)) classes.set(Class.URL, Class);
  }
}

function isComponent(value: unknown): value is BoundClass {
  return typeof value === 'function' && 'pkg' in value;
}

export const BinderManager = {
  /** Lets the toolkit build the classes wherever their components occur. */
  bindAll(): void {
    bind(registeredClasses());
    for (const [address, Class] of classes) UIPackages.gInst().attach(address, Class);
  },
};
