const MODULES = 21;
const EYE = 7;

/** A made-up code to scan, as the text of a picture. */
export function contactCode(): string {
  const cells = Array.from({ length: MODULES * MODULES }, (_, index) => {
    const [x, y] = [index % MODULES, Math.floor(index / MODULES)];
    return isDark(x, y) ? `M${x} ${y}h1v1h-1z` : '';
  });
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="420" height="420" viewBox="-2 -2 25 25">` +
    `<path fill="#fff" d="M-2-2h25v25h-25z"/><path fill="#1b3a31" d="${cells.join('')}"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/** Three eyes in the corners, and a pattern between them. */
function isDark(x: number, y: number): boolean {
  const [left, top] = [x > MODULES / 2 ? MODULES - 1 - x : x, y > MODULES / 2 ? MODULES - 1 - y : y];
  const isFreeCorner = x > MODULES / 2 && y > MODULES / 2;
  if (isFreeCorner || left > EYE || top > EYE) return (x * x + 3 * y + x * y) % 5 < 2;
  const ring = Math.max(Math.abs(left - 3), Math.abs(top - 3));
  return ring === 3 || ring < 2;
}
