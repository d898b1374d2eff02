import type { Drawing } from '@art/drawings';
import { boxOf } from './boxOf';
import { BORDER, type SheetPlan } from './drawSheet';
import { groupOf } from './groupOf';
import { Skyline } from './Skyline';
import type { WantedPicture } from './wantedPictures';

/** A drawing with all pictures that show it. */
interface Piece {
  readonly drawing: Drawing;
  readonly pictures: readonly WantedPicture[];
}

/** A drawing's place on its sheet, in pixels. */
export interface Place extends Piece {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

type Fineness = Pick<SheetPlan, 'scale' | 'quality'>;

/** An image file to be: one large picture, or many small ones. */
export interface Sheet extends Fineness {
  readonly group: string;
  readonly places: readonly Place[];
}

const SIDE = 2048;
/** Some room stays empty between pictures. */
const SLACK = 1.05;

/** Area in design units from which on a picture has a file of its own. */
const LARGE_AREA = 300 * 300;
/** The canvas has up to 1.2 pixels for each unit of the design on most phones. What is small may be shown larger. */
const LARGE: Fineness = { scale: 1.25, quality: 78 };
const SMALL: Fineness = { scale: 1.5, quality: 85 };

export function packSheets(pictures: readonly WantedPicture[]): Sheet[] {
  const groups = groupBy(piecesOf(pictures), (piece) => groupOf(piece.pictures));
  return [...groups].flatMap(([group, pieces]) => {
    const large = pieces.filter(isLarge).map((piece) => [placeOf(piece, LARGE)]);
    const small = packSmall(pieces.filter((piece) => !isLarge(piece)));
    return [
      ...large.map((places) => ({ group, places, ...LARGE })),
      ...small.map((places) => ({ group, places, ...SMALL })),
    ];
  });
}

/** The same drawing is drawn once, however many pictures show it. */
function piecesOf(wanted: readonly WantedPicture[]): Piece[] {
  const alike = groupBy(wanted, ({ drawing }) => JSON.stringify(drawing));
  return [...alike.values()].flatMap((pictures) =>
    pictures.slice(0, 1).map(({ drawing }) => ({ drawing, pictures })),
  );
}

function isLarge({ drawing }: Piece): boolean {
  const [width, height] = boxOf(drawing).size;
  return width * height > LARGE_AREA;
}

/** From the highest drawing to the lowest, on as many sheets as it takes. */
function packSmall(pieces: readonly Piece[]): Place[][] {
  const places = pieces.map((piece) => placeOf(piece, SMALL)).sort((a, b) => b.height - a.height);
  const side = sideFor(places);
  const sheets: Place[][] = [];
  let room: Skyline | null = null;
  for (const place of places) {
    const [width, height] = [place.width + 2 * BORDER, place.height + 2 * BORDER];
    let spot = room?.take(width, height);
    if (!spot) {
      sheets.push([]);
      room = new Skyline(side, SIDE);
      spot = room.take(width, height);
    }
    if (spot) sheets.at(-1)?.push({ ...place, x: spot.x + BORDER, y: spot.y + BORDER });
  }
  return sheets;
}

/** A square leaves the least empty. */
function sideFor(places: readonly Place[]): number {
  const area = places.reduce((sum, { width, height }) => sum + width * height, 0);
  const widest = Math.max(...places.map(({ width }) => width + 2 * BORDER));
  return Math.min(SIDE, Math.max(widest, Math.ceil(Math.sqrt(area) * SLACK)));
}

/** At the sheet's corner. */
function placeOf(piece: Piece, { scale }: Fineness): Place {
  const [width, height] = boxOf(piece.drawing).size;
  // One more would be half empty at the drawing's edge.
  const pixels = { width: Math.floor(width * scale), height: Math.floor(height * scale) };
  return { ...piece, ...pixels, x: BORDER, y: BORDER };
}

function groupBy<T>(items: readonly T[], keyOf: (item: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}
