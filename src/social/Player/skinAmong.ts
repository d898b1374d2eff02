import { Config } from '@/tables/Config';

/** Of the skins that a player's pets wear, the one for pets of a kind; 0 without one. */
export function skinAmong(skins: readonly number[], kind: number): number {
  return skins.find((skin) => Config.yspf_209[skin]?.dyys === kind) ?? 0;
}
