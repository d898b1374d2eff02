import { fixAddresses } from '@/layer/layout/address';
import type { ComponentClass } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ADDRESSES } from './addresses';
import { BINDER_ORDER } from './binderOrder';

export interface Binder {
  /** Lets the toolkit build the package's classes wherever their components occur. */
  bindAll(): void;
}

fixAddresses(ADDRESSES);

const binders = new Map<string, Binder>();

/** The binder of a package: `export const BagBinder = binder('BagBinder', [BagView, BagGrid])`. */
export function binder(name: string, classes: readonly ComponentClass<UIComponent>[]): Binder {
  if (!BINDER_ORDER.includes(name)) throw new Error(`${name} has no place in the list of binders`);
  const made = {
    bindAll: () => {
      for (const Class of classes) UIPackages.gInst().attach(Class.URL, Class);
    },
  };
  binders.set(name, made);
  return made;
}

export const BinderManager = {
  bindAll(): void {
    for (const name of BINDER_ORDER) binders.get(name)?.bindAll();
  },
};
