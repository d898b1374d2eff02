import sharp from 'sharp';
import { writeWhole } from '../assets/writeWhole.ts';

/** Around each picture its outermost pixels are repeated, so that no neighbour shines in. */
export const BORDER = 1;

const CHANNELS = 4;

// Sheets are drawn side by side. Within a picture each further thread would draw its vector anew.
sharp.concurrency(1);

/** A sheet as it is drawn. It can wait in a file until somebody asks for the picture. */
export interface SheetPlan {
  /** Pixels for each unit of the design. */
  readonly scale: number;
  /** Of the compression, up to 100. */
  readonly quality: number;
  readonly places: readonly VectorPlace[];
}

interface VectorPlace {
  readonly vector: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Draws all pictures of a sheet into one image file, which appears when it is whole. */
export async function drawSheet({ places, scale, quality }: SheetPlan, file: string): Promise<void> {
  const width = Math.max(...places.map((place) => place.x + place.width)) + BORDER;
  const height = Math.max(...places.map((place) => place.y + place.height)) + BORDER;
  const sheet = Buffer.alloc(width * height * CHANNELS);
  await Promise.all(places.map(async (place) => copyInto(sheet, width, place, await pixelsOf(place, scale))));
  const image = await sharp(sheet, { raw: { width, height, channels: CHANNELS } })
    .webp({ quality, alphaQuality: 80, smartSubsample: true, effort: 5 })
    .toBuffer();
  await writeWhole(file, image);
}

/** Taller vectors take many times as long in one piece. */
const TALL = 1000;
const PIECE = 400;
/** Around a piece, so that glows and shadows go on over its edges. */
const MARGIN = 100;

async function pixelsOf(place: VectorPlace, scale: number): Promise<Buffer> {
  const { width, height } = place;
  const rows = height > TALL ? PIECE : height;
  const tops = Array.from({ length: Math.ceil(height / rows) }, (_, piece) => piece * rows);
  const pieces = await Promise.all(
    tops.map((top) => pieceOf(place, scale, top, Math.min(rows, height - top))),
  );
  return sharp(Buffer.concat(pieces), { raw: { width, height, channels: CHANNELS } })
    .extend({ top: BORDER, bottom: BORDER, left: BORDER, right: BORDER, extendWith: 'copy' })
    .toBuffer();
}

function pieceOf(
  { vector, width, height }: VectorPlace,
  scale: number,
  top: number,
  rows: number,
): Promise<Buffer> {
  const first = Math.max(0, top - MARGIN);
  const last = Math.min(height, top + rows + MARGIN);
  const shown = rows < height ? cutOut(vector, width / scale, first / scale, last / scale) : vector;
  return sharp(Buffer.from(shown), { density: 72 * scale, unlimited: true })
    .resize(width, last - first, { fit: 'fill' })
    .extract({ left: 0, top: top - first, width, height: rows })
    .ensureAlpha()
    .raw()
    .toBuffer();
}

function cutOut(vector: string, width: number, top: number, bottom: number): string {
  const height = bottom - top;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 ${top} ${width} ${height}">${vector}</svg>`;
}

function copyInto(
  sheet: Buffer,
  sheetWidth: number,
  { x, y, width, height }: VectorPlace,
  pixels: Buffer,
): void {
  const line = (width + 2 * BORDER) * CHANNELS;
  for (let row = 0; row < height + 2 * BORDER; row++) {
    const start = ((y - BORDER + row) * sheetWidth + x - BORDER) * CHANNELS;
    pixels.copy(sheet, start, row * line, (row + 1) * line);
  }
}
