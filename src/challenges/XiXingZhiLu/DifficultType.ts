/** The names of the difficulties. */
export const DifficultType: Readonly<Record<number, string>> = { 1: '普通', 2: '困难', 3: '噩梦' };
