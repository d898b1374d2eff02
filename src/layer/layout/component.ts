import { UIComponent } from '../tree/UIComponent';
import type { KindOf } from '../widgets/kinds';
import { addressOf } from './address';
import type { Fields, LayoutSpec } from './layout';
import { UIPackages } from './UIPackages';

export interface ComponentClass<T> {
  new (): T;
  /** The package that has to be loaded before the first instance is made. */
  readonly pkg: string;
  readonly item: string;
  readonly URL: string;
  createInstance<C>(this: new () => C): C;
}

/**
 * The base of a component's class: its fields are the named children, page controllers and transitions of its
 * layout, which loads with the package and is imported as a type only.
 *
 *     export class GridCom extends component<typeof Common.GridCom>('Common', 'GridCom') {}
 *
 * A layout with a kind, or a class with more to it, gives the base as well:
 *
 *     export class ComBtn extends component<typeof Common.ComBtn>('Common', 'ComBtn', UIButton) {}
 */
export function component<L extends LayoutSpec & { kind?: undefined }>(
  pkg: string,
  item: string,
): ComponentClass<UIComponent & Fields<L, UIComponent>>;
export function component<L extends LayoutSpec, B extends KindOf<L> = KindOf<L>>(
  pkg: string,
  item: string,
  Base: new () => B,
): ComponentClass<B & Fields<L, B>>;
export function component(pkg: string, item: string, Base: new () => UIComponent = UIComponent): unknown {
  return class extends Base {
    static readonly pkg = pkg;
    static readonly item = item;

    static get URL(): string {
      return addressOf(pkg, item);
    }

    static createInstance<C>(this: new () => C): C {
      return UIPackages.gInst().create(pkg, item, this as unknown as new () => UIComponent) as C;
    }
  };
}
