import type { PassKind } from './PassKind';
import type { Row } from './Tables';

type Pass = Row<'zl_010'>;

/** The pass of a kind that runs on a day; days count from the opening of the server. */
export function passOn(day: number, kind: PassKind, passes: readonly Pass[]): Pass | undefined {
  return passes.find(({ lx, qsts, jsts }) => lx === kind && qsts <= day && day <= jsts);
}
