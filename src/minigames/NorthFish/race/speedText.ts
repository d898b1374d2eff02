/**
 * Writes a speed with two decimals and its unit: 3 becomes 3.00米/秒.
 */
export const speedText = (speed: number) => `${speed.toFixed(2)}米/秒`;
