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
