import type { ListOptions } from '../list/ListOptions';
import { UIList } from '../list/UIList';
import { type DrawingOptions, UIDrawing } from '../pictures/UIDrawing';
import { type ImageOptions, UIImage } from '../pictures/UIImage';
import { type LoaderOptions, loaderClass, type UILoader } from '../pictures/UILoader';
import { type InputOptions, UIInput } from '../text/UIInput';
import { type TextOptions, UIText } from '../text/UIText';
import { UIComponent } from '../tree/UIComponent';
import { UIGroup } from '../tree/UIGroup';
import type { UIObject } from '../tree/UIObject';
import type { BarOptions } from '../widgets/UIBar';
import type { ButtonOptions } from '../widgets/UIButton';
import { bindNamed } from './bind';
import type { Fields, Pair, Part, Place } from './layout';
import { place, stretch } from './place';
import { UIPackages } from './UIPackages';

/** A picture that never changes, by the name of its sprite. */
export function image(sprite: string, options: Place & Omit<ImageOptions, 'sprite'> = {}): Part<UIImage> {
  return { kind: 'image', sprite, ...options } as Part<UIImage>;
}

/** A picture that code chooses. */
export function loader(options: Place & LoaderOptions): Part<UILoader> {
  return { kind: 'loader', ...options };
}

export function text(options: Place & TextOptions): Part<UIText> {
  return { kind: 'text', ...options };
}

export function input(options: Place & InputOptions): Part<UIInput> {
  return { kind: 'input', ...options };
}

/** A plain shape, or lines and areas that code draws. */
export function drawing(options: Place & DrawingOptions): Part<UIDrawing> {
  return { kind: 'drawing', ...options };
}

/** Names a group; its members say `group: 'name'`. */
export function group(options: Place = {}): Part<UIGroup> {
  return { kind: 'group', ...options };
}

/** Rows of one component, "Package/Component"; its class is given as the type. */
export function list<Row extends UIObject = UIComponent>(
  item: string,
  options: Place & Omit<ListOptions, 'item'>,
): Part<UIList<Row>> {
  return { kind: 'list', item, ...options } as Part<UIList<Row>>;
}

/**
 * A list whose rows the layout gives: the sections of a long page, a few tabs, or a name with its badges behind it,
 * which close up as they change or hide. They are its fields.
 */
export function listOf<const P extends Readonly<Record<string, Part>>>(
  options: Place & ListOptions,
  children: P,
): Part<UIList & Fields<{ size: Pair; children: P }, UIList>> {
  return { kind: 'list', children, ...options } as Part<UIList & Fields<{ size: Pair; children: P }, UIList>>;
}

/** Empty at first: code fills it. */
export function container(options: Place = {}): Part<UIComponent> {
  return { kind: 'container', ...options };
}

/** Another component, "Package/Component"; a label, button or bar also takes its title, value and the like. */
export function use<T extends UIObject = UIComponent>(
  item: string,
  options: Place & ButtonOptions & BarOptions = {},
): Part<NoInfer<T>> {
  return { kind: 'component', item, ...options } as Part<T>;
}

export function makePart(part: Part): UIObject {
  const made = makers[part.kind]?.(part);
  if (!made) throw new Error(`There is no kind "${part.kind}" of child`);
  return made;
}

const makers: Record<string, (part: Part) => UIObject> = {
  image: (part) => setUp(new UIImage(), part),
  loader: (part) => setUp(new (loaderClass())(), part),
  text: (part) => setUp(new UIText(), part),
  input: (part) => setUp(new UIInput(), part),
  drawing: (part) => setUp(new UIDrawing(), part),
  group: (part) => setUp(new UIGroup(), part),
  list: makeList,
  container: (part) => setUp(new UIComponent(), part),
  component: (part) => setUp(makeUsed((part as Part & { item: string }).item), part),
};

export function makeChild(name: string, part: Part, parent: UIComponent): UIObject {
  const child = makePart(part);
  child.name = name;
  place(child, part, parent);
  return child;
}

function makeList(part: Part & { children?: Readonly<Record<string, Part>> }): UIObject {
  const made = setUp(new UIList(), part);
  const rows = Object.entries(part.children ?? {});
  for (const [name, row] of rows) made.addChild(makeChild(name, row, made));
  // The list itself places its rows.
  made._relayout = () => {
    for (const [name, row] of rows) {
      const child = made.getChild(name);
      if (child) stretch(child, row, made);
    }
  };
  bindNamed(made, made);
  return made;
}

function makeUsed(address: string): UIObject {
  const [pkg = '', item = ''] = address.split('/');
  return UIPackages.gInst().create(pkg, item);
}

function setUp<T extends UIObject>(object: T, part: Part): T {
  object._setUp(part);
  return object;
}
