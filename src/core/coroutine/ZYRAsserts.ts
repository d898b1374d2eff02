/*
 * Checks that throw an Error with the caller's message at its end, and do nothing when they hold.
 * ZYRAsserts goes by truthiness and also narrows types for the compiler, while the two null checks
 * treat undefined like null, so 0 and '' pass ZYRAssertsNotNull but fail ZYRAsserts.
 */
import { ZYRTypeCheck } from './ZYRTypeCheck';

export function ZYRAsserts(condition: unknown, message = ''): asserts condition {
  if (!condition) throw new Error(`ZYRAsserts ${message}`);
}

export function ZYRAssertsIsObject(value: unknown, message = ''): void {
  if (!ZYRTypeCheck.isObject(value)) throw new Error(`value is not an object!${message}`);
}

export function ZYRAssertsNotNull(value: unknown, message = ''): void {
  if (value === null || value === undefined) throw new Error(`value cannot be null!${message}`);
}

export function ZYRAssertsNull(value: unknown, message = ''): void {
  if (value !== null && value !== undefined) throw new Error(`value is not empty!${message}`);
}
