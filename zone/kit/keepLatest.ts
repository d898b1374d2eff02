const MOST = 30;

/** Puts something first in a list that forgets its oldest ones. */
export function keepLatest<T>(list: T[], latest: T, most = MOST): void {
  list.unshift(latest);
  list.splice(most);
}
