/** So many items a part, for lists of lines and long messages; the last one may be shorter. */
export function inParts<T>(list: Iterable<T>, length: number): T[][] {
  const all = [...list];
  return Array.from({ length: Math.ceil(all.length / length) }, (_, part) =>
    all.slice(part * length, (part + 1) * length),
  );
}
