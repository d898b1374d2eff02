import sharp from 'sharp';
import { writeWhole } from '../assets/writeWhole.ts';

/** Around each picture its outermost pixels are repeated, so that no neighbour shines in. */
export const BORDER = 1;

const CHANNELS = 4;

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

function pixelsOf({ vector, width, height }: VectorPlace, scale: number): Promise<Buffer> {
  return sharp(Buffer.from(vector), { density: 72 * scale, unlimited: true })
    .resize(width, height, { fit: 'fill' })
    .extend({ top: BORDER, bottom: BORDER, left: BORDER, right: BORDER, extendWith: 'copy' })
    .ensureAlpha()
    .raw()
    .toBuffer();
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
