import type { PageController } from '../pages/PageController';
import type { Transition, TransitionSpec } from '../pages/Transition';
import type { UIObject } from '../tree/UIObject';
import type { Kind } from '../widgets/kinds';
import type { BarOptions } from '../widgets/UIBar';
import type { ButtonOptions } from '../widgets/UIButton';
import type { Arrangement } from './arrange';

export type Pair = readonly [number, number];

/** The pages, by number or name, of the controllers named. */
export type Pages = Readonly<Record<string, number | string | readonly (number | string)[]>>;

/** Where a child lies and how it starts. Edges hold when the parent changes its size. */
export interface Place {
  /** Top left corner; with `anchor`, the place of the pivot. */
  at?: Pair;
  size?: Pair;
  /** Distances from the parent's edges; two facing ones stretch the child. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distance from the middle of the parent, mostly 0. */
  centerX?: number;
  centerY?: number;
  /** Distance from all four edges; in a full screen it reaches the top of the phone, behind the camera. */
  fill?: number;
  /** How much of its parent's growth in height it goes down: see `foot` and `middle`. */
  sinks?: number;
  pivot?: Pair;
  anchor?: true;
  /** About the pivot. Edges count from the unscaled box: a smaller `size` often serves better. */
  scale?: number | Pair;
  rotation?: number;
  alpha?: number;
  hidden?: true;
  untouchable?: true;
  greyed?: true;
  sortingOrder?: number;
  /** Belongs to the group of this name. */
  group?: string;
  /** Shown on these pages only. */
  show?: Pages;
  /** What changes on a page: by controller, then by page. */
  when?: Readonly<Record<string, Readonly<Record<number | string, PageValues>>>>;
}

/** What a page can set on a child; on all other pages the child has its first values. */
export interface PageValues {
  at?: Pair;
  size?: Pair;
  scale?: number | Pair;
  rotation?: number;
  alpha?: number;
  greyed?: boolean;
  /** Of texts. */
  text?: string;
  /** Of texts and pictures. */
  color?: string;
  /** Of pictures, by the name of the sprite. */
  sprite?: string;
  /** Of loaders. */
  url?: string;
  /** Of labels and buttons. */
  title?: string;
  icon?: string;
}

/** One child of a layout. `made` only carries the type of what is made of it. */
export interface Part<T extends UIObject = UIObject> extends Place {
  readonly kind: string;
  readonly made?: T;
  readonly arranged?: Arrangement;
}

/** A component. What belongs to its kind, a button's title for one, stands beside the rest. */
export interface LayoutSpec extends Readonly<ButtonOptions & BarOptions> {
  /** What the component is; a plain one when it isn't said. */
  readonly kind?: Kind;
  readonly size: Pair;
  readonly pivot?: Pair;
  readonly anchor?: true;
  /** Is hit anywhere in its box, as screens and buttons are unless they say `false`. */
  readonly opaque?: boolean;
  /** Draws nothing outside its box. */
  readonly clip?: true;
  /** The child whose shape shows the rest; "!name" shows all but its shape. */
  readonly mask?: string;
  /** Page controllers: their pages, in order. The first is selected. */
  readonly controllers?: Readonly<Record<string, readonly string[]>>;
  /** In the order of drawing. */
  readonly children: Readonly<Record<string, Part>>;
  readonly transitions?: Readonly<Record<string, TransitionSpec>>;
}

/** A component as data: its named children become the fields of its class. */
export function layout<const L extends LayoutSpec>(spec: L): L {
  return spec;
}

type PartsOf<L extends LayoutSpec> = {
  [K in keyof L['children']]: L['children'][K] extends Part<infer T> ? T : never;
};

type Named<R, T> = R extends object ? { [K in keyof R]: T } : unknown;

/** The fields that a layout gives to a component of the class `Base`, whose own members come first. */
export type Fields<L extends LayoutSpec, Base> = Omit<
  PartsOf<L> & Named<L['controllers'], PageController> & Named<L['transitions'], Transition>,
  keyof Base
>;
