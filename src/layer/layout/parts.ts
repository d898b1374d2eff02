import type { ListOptions } from '../list/UIList';
import { UIList } from '../list/UIList';
import { UIDrawing } from '../pictures/UIDrawing';
import { type ImageOptions, UIImage } from '../pictures/UIImage';
import { type LoaderOptions, loaderClass, type UILoader } from '../pictures/UILoader';
import { type InputOptions, UIInput } from '../text/UIInput';
import { type TextOptions, UIText } from '../text/UIText';
import type { UIComponent } from '../tree/UIComponent';
import { UIGroup } from '../tree/UIGroup';
import type { UIObject } from '../tree/UIObject';
import type { Part, Place } from './layout';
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

/** Lines and areas that code draws. */
export function drawing(options: Place): Part<UIDrawing> {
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

/** Another component, "Package/Component"; `options` may also set its title, icon and the like. */
export function use<T extends UIObject = UIComponent>(
  item: string,
  options: Place & Readonly<Record<string, unknown>> = {},
): Part<T> {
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
  list: (part) => setUp(new UIList(), part),
  component: (part) => setUp(makeUsed((part as Part & { item: string }).item), part),
};

function makeUsed(address: string): UIObject {
  const [pkg = '', item = ''] = address.split('/');
  return UIPackages.gInst().create(pkg, item);
}

function setUp<T extends UIObject>(object: T, part: Part): T {
  object._setUp(part);
  return object;
}
