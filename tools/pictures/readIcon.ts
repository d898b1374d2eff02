import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { IconDrawing } from '@art/drawings';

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

const sets = new Map<string, IconSet>();

/** Reads a set of icons when its first one is drawn: one of them is a hundred megabytes. */
export function readIcon({ set: name, icon }: IconDrawing): Icon {
  const file = resolve(`@iconify-json/${name}/icons.json`);
  const set: IconSet = sets.get(name) ?? JSON.parse(readFileSync(file, 'utf8'));
  sets.set(name, set);
  const found = set.icons[icon];
  if (!found) throw new Error(`${name} has no icon "${icon}"`);
  return { body: found.body, field: set.width };
}
