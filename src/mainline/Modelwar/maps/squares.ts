/** A map is drawn in squares of this side. */
export const SQUARE = 512;

const FOLDER = 'ModelWarTiledMap';

export function squareOf(map: string | number, row: number, column: number): string {
  return `${FOLDER}/${map}/${map}_${row}_${column}`;
}
