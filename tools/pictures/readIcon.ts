import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
  readonly width: number;
}

interface Icon {
  readonly body: string;
  /** Width and height of the field that it is drawn in. */
  readonly field: number;
}

const { resolve } = createRequire(import.meta.url);

let set: IconSet | undefined;

/** Reads the icons when the first one is drawn. */
export function readIcon(name: string): Icon {
  set ??= JSON.parse(readFileSync(resolve('@iconify-json/game-icons/icons.json'), 'utf8')) as IconSet;
  const icon = set.icons[name];
  if (!icon) throw new Error(`There is no icon "${name}"`);
  return { body: icon.body, field: set.width };
}
