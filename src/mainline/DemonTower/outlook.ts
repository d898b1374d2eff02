import { Config } from '@/tables/Config';

/** What the first two goods of the daily reward come to. */
type Amounts = readonly number[];

interface Outlook {
  /** Floors still to clear before it grows; 0 from the last tier on. */
  readonly floorsLeft: number;
  readonly now: Amounts;
  /** Nothing at the top. */
  readonly next: Amounts | null;
}

const COUNT = 2;

/** How the daily reward stands once a floor is cleared. */
export function outlookAt(floor: number): Outlook {
  const tiers = Object.values(Config.jcmeiri_213);
  const ahead = tiers.findIndex(({ cengshu }) => cengshu > floor);
  const amountsOf = (index: number) => [0, 1].map((entry) => tiers[index]?.award[entry]?.[COUNT] ?? 0);
  if (ahead < 0) return { floorsLeft: 0, now: amountsOf(tiers.length - 1), next: null };
  return {
    floorsLeft: (tiers[ahead]?.cengshu ?? 0) - floor,
    now: amountsOf(ahead - 1),
    next: amountsOf(ahead),
  };
}
