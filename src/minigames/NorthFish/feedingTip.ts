const NORMAL = 100;
const CRITICAL = [110, 120, 150];

/** What feedings have brought, for the player to read; a single one says nothing of the usual growth. */
export function feedingTip(food: string, rates: readonly number[], growthOfOne: number): string {
  const growth = Math.round((rates.reduce((sum, rate) => sum + rate, 0) * growthOfOne) / NORMAL);
  const [first = NORMAL] = rates;
  if (rates.length > 1) return `进行${rates.length}次${food}投喂,${criticalOnes(rates)}获得${growth}成长值`;
  return first > NORMAL ? `进行${food}投喂，触发${first / NORMAL}倍暴击，获得${growth}成长值` : '';
}

function criticalOnes(rates: readonly number[]): string {
  return CRITICAL.map((rate) => {
    const times = rates.filter((one) => one === rate).length;
    return times ? `触发${times}次${rate / NORMAL}倍暴击,` : '';
  }).join('');
}
