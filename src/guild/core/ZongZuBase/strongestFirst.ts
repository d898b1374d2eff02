import type { UnionApplyStruct } from './ZongZuBase.messages';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** The guilds of the server, by level and then by power. */
export function strongestFirst(): UnionApplyStruct[] {
  const strength = ({ union }: UnionApplyStruct) => [union?.level ?? 0, union?.fight ?? 0] as const;
  return [...ZongZuBaseCtrl.gInst().listData].sort((a, b) => {
    const [[levelA, fightA], [levelB, fightB]] = [strength(a), strength(b)];
    return levelB - levelA || fightB - fightA;
  });
}
