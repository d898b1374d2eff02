/** Visits a list, which may grow and shrink on the way, and takes out what gives false. */
export function sift<T>(list: T[], stays: (item: T) => boolean): void {
  for (let index = 0; index < list.length; ) {
    const item = list[index] as T;
    if (!stays(item)) remove(list, item);
    if (list[index] === item) index++;
  }
}

export function remove<T>(list: T[], item: T | undefined): void {
  const index = list.indexOf(item as T);
  if (index >= 0) list.splice(index, 1);
}
