import { isWithinHours } from '@/core/time/isWithinHours';

/** Territories are fought for between these hours of the day. */
const HOURS = [10, 22] as const;

export const isFightTime = (seconds: number) => isWithinHours(seconds, HOURS);
