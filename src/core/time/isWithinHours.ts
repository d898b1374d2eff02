const HOUR = 3600;

/** Whether a moment lies in these hours of the day, both ends included. */
export function isWithin(seconds: number, [from = 0, to = 0]: readonly number[] = []): boolean {
  const moment = new Date(seconds * 1000);
  const passed = HOUR * moment.getHours() + 60 * moment.getMinutes() + moment.getSeconds();
  return passed >= HOUR * from && passed <= HOUR * to;
}
