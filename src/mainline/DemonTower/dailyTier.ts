import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** What the daily reward begins with on every floor: experience for pets, and dew. */
export const PET_EXPERIENCE = AttrNameConst.yi_shou_exp;
export const DEW = 3_100_010;

interface Tier {
  readonly cengshu: number;
}

/** What today's reward is: by the floor held when the day began, and the last tier for whoever stands at the top. */
export function dailyTierOf<T extends Tier>(
  tiers: readonly T[],
  floor: number,
  isAtTop: boolean,
): T | undefined {
  const isWithin = ({ cengshu }: T, index: number) => {
    const next = tiers[index + 1];
    return next !== undefined && cengshu <= floor && floor < next.cengshu;
  };
  return tiers.find(isWithin) ?? (isAtTop ? tiers.at(-1) : undefined);
}
