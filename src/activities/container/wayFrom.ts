const WAYS = ['right', 'bottom', 'left', 'bottom'] as const;

/** Where a ladder goes on from a step, the first being 1: every second line of two runs back. */
export function wayFrom(step: number, isLast: boolean): 'none' | (typeof WAYS)[number] {
  return isLast ? 'none' : (WAYS[(step - 1) % WAYS.length] ?? 'none');
}
