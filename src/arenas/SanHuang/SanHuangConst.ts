/** The rooms bear the signs of the eight trigrams. */
export const SanHuangConst = { nameArr: ['乾', '兑', '离', '震', '巽', '坎', '艮', '坤'] } as const;
