import { fromTo } from '@/tables/fromTo';
/** The places where equipment is worn: 1 to 12. */
export const SLOTS: readonly number[] = fromTo(1, 12);
