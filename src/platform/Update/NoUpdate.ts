import type { HotUpdateCode } from './HotUpdateCode';

/** Why nothing is installed: mostly because there is nothing new. */
export class NoUpdate extends Error {
  constructor(
    readonly code: HotUpdateCode,
    message: string,
  ) {
    super(message);
  }
}
