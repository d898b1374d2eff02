import type { UIObject } from '../tree/UIObject';

/** Fills parts that stand in a layout, as a list fills its rows. Those that are left over hide. */
export function fillParts<Part extends UIObject, Entry>(
  parts: readonly Part[],
  entries: readonly Entry[],
  draw: (part: Part, entry: Entry, index: number) => void,
): void {
  for (const [index, part] of parts.entries()) {
    const entry = entries[index];
    part.visible = entry !== undefined;
    if (entry !== undefined) draw(part, entry, index);
  }
}
