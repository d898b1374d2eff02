/** The numbers from 1 to `count` as a level orders them; null when it leaves that to chance, or is wrong. */
export function startingOrder(initialOrder: string, count: number): number[] | null {
  if (!initialOrder) return null;
  console.log('[Board] Using initial order from config: ', initialOrder);
  const order = initialOrder.split(',').map(Number);
  if (order.length !== count) {
    console.warn(
      `[Board] Debug sort order length (${order.length}) does not match total pieces (${count}). Ignoring.`,
    );
    return null;
  }
  const wrong = order.find(
    (number, index) => !(number >= 1 && number <= count) || order.indexOf(number) !== index,
  );
  if (wrong === undefined) return order;
  console.warn(`[Board] Invalid or duplicate number in debug sort order: ${wrong}`);
  return null;
}
