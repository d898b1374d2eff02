/**
 * Fills "%s", "%d" and "%.2f" in turn; "%%" is a percent sign. What finds no value stays as it stands. One list
 * may stand for all arguments.
 */
export function printf(...args: readonly unknown[]): string {
  const [format, ...values] = Array.isArray(args[0]) ? args[0] : args;
  let next = 0;
  return String(format ?? '').replace(/%(?:%|[sd]|\.(\d)f)/g, (placeholder, decimals?: string) => {
    if (placeholder === '%%') return '%';
    const value = values[next++] ?? null;
    if (value === null) return placeholder;
    return decimals === undefined ? String(value) : floored(Number(value), Number(decimals));
  });
}

/** Makes up for what binary fractions lose: 2.3 is 2.30, not 2.29. */
const ROUNDING = 1e-6;

function floored(value: number, decimals: number): string {
  const scale = 10 ** decimals;
  return (Math.floor(value * scale + ROUNDING) / scale).toFixed(decimals);
}
