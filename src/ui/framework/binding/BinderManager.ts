import { registeredClasses } from '@/layer/classes';
import { fixAddresses } from '@/layer/layout/address';
import type { ComponentClass } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ADDRESSES } from './addresses';
import { BINDER_ORDER } from './binderOrder';

type BoundClass = ComponentClass<UIComponent>;

fixAddresses(ADDRESSES);

/** By the name of their package's binder, and by their address. */
const binders = new Map<string, Map<string, BoundClass>>();

/** Takes the component classes among all that modules export. Those that are registered are known without it. */
export function provideClasses(modules: Readonly<Record<string, object>>): void {
  bind(Object.values(modules).flatMap(Object.values));
}

function bind(values: Iterable<unknown>): void {
  for (const Class of values) {
    if (!isComponent(Class)) continue;
    const name = `${Class.pkg}Binder`;
    const classes = binders.get(name) ?? new Map<string, BoundClass>();
    binders.set(name, classes);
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
    for (const name of BINDER_ORDER)
      for (const [address, Class] of binders.get(name) ?? []) UIPackages.gInst().attach(address, Class);
  },
};
