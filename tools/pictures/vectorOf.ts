/*
 * Builds one SVG text for a drawing of any kind. `vectorOf` picks the builder by the property that
 * a drawing has, and the builders for stacks, close-ups, wholes and cuttings call it again for
 * their parts, so drawings nest to any depth. `boxOf` gives the sizes by which parts are laid out,
 * `nested` sets a finished part into its parent, and `vector` wraps the result in a root of its
 * own.
 */
import type { CloseUp, Cutting, Drawing, IconDrawing, Stack, Whole } from '@art/drawings';
import { bevelFor } from './bevelFor';
import { boxOf, middleOf } from './boxOf';
import { readIcon } from './readIcon';
import { readSprite, readVector } from './readVector';

type Size = readonly [width: number, height: number];

/** The finished picture as one vector. */
export function vectorOf(drawing: Drawing): string {
  if ('sprite' in drawing) return readSprite(drawing.sprite);
  if ('pieces' in drawing) return closeUpVector(drawing);
  if ('box' in drawing) return wholeVector(drawing);
  if ('cut' in drawing) return cutVector(drawing);
  return 'icon' in drawing ? iconVector(drawing) : stackVector(drawing);
}

/** The bevel is made for twice the size that it is shown in. */
function iconVector(drawing: IconDrawing): string {
  const { icon: name, size, color } = drawing;
  const { filter, margin } = bevelFor(size);
  const [width, height] = boxOf(drawing).size;
  const { body, field } = readIcon(name);
  const art = vector([field, field], `<g color="${color}">${body}</g>`);
  // Drawn at double size in a doubled field, then shown at single size: an icon of 40 fills 80
  // units, so the bevel fits it.
  const icon = nested(art, [0, 0], [size * 2, size * 2]);
  return vector(
    [width, height],
    `${definitions(readVector('bevel.svg'))}
    <g filter="url(#${filter})"><g transform="translate(${margin[0] * 2} ${margin[1] * 2})">
      ${icon}
    </g></g>`,
    [width * 2, height * 2],
  );
}

function stackVector(drawing: Stack): string {
  const box = boxOf(drawing);
  const [x, y] = middleOf(box);
  const layers = drawing.layers.map((layer, index) => {
    const own = boxOf(layer);
    const [ownX, ownY] = middleOf(own);
    // Middles meet: with the stack's middle at 50 and a layer's at 20, the layer starts at 30.
    return nested(vectorOf(layer), [x - ownX, y - ownY], own.size, index);
  });
  return vector(box.size, layers.join(''));
}

function closeUpVector({ side, pieces }: CloseUp): string {
  // Only wanted pieces decide the field, but all are drawn where they reach into it. At least one
  // must be wanted, as the edges of none are infinite.
  const [left, top, right, bottom] = edgesOf(pieces.filter(({ isWanted }) => isWanted));
  const field = Math.max(right - left, bottom - top);
  // The square field lies centred on the wanted pieces: edges 10 to 110 and 20 to 70 give a field
  // of 100 that starts at 10 and -5.
  const [x, y] = [(left + right - field) / 2, (top + bottom - field) / 2];
  const [near, far] = [field / 10, field * 0.9];
  const edge = `M${near} 0H${far}L${field} ${near}V${far}L${far} ${field}H${near}L0 ${far}V${near}Z`;
  const images = placed(pieces, [x, y]);
  const content = `<clipPath id="edge"><path d="${edge}"/></clipPath><g clip-path="url(#edge)">${images}</g>`;
  return vector([side, side], content, [field, field]);
}

function wholeVector({ box, parts }: Whole): string {
  const [left, top, right, bottom] = edgesOf(parts);
  // The tighter side decides. Parts of 50 by 200 in a box of 100 by 100 get scale 0.5 and a field
  // of 200 by 200, centred across and standing on its bottom edge.
  const scale = Math.min(box[0] / (right - left), box[1] / (bottom - top));
  const field = [box[0] / scale, box[1] / scale] as const;
  return vector(box, placed(parts, [(left + right - field[0]) / 2, bottom - field[1]]), field);
}

function cutVector({ cut: [width, height], parts, scale = 1 }: Cutting): string {
  return vector([width, height], placed(parts, [0, 0]), [width / scale, height / scale]);
}

type Parts = Whole['parts'];

function edgesOf(parts: Parts): [left: number, top: number, right: number, bottom: number] {
  const boxes = parts.map(({ drawing, at }) => ({ at, size: boxOf(drawing).size }));
  return [
    Math.min(...boxes.map(({ at }) => at[0])),
    Math.min(...boxes.map(({ at }) => at[1])),
    Math.max(...boxes.map(({ at, size }) => at[0] + size[0])),
    Math.max(...boxes.map(({ at, size }) => at[1] + size[1])),
  ];
}

function placed(parts: Parts, [x, y]: Size): string {
  const images = parts.map(({ drawing, at, within }, index) => {
    const image = nested(vectorOf(drawing), [at[0] - x, at[1] - y], boxOf(drawing).size, index);
    if (!within) return image;
    // `within` is given in the parts' own coordinates, so it needs the same shift as the image.
    const edge = `<path d="${within}" transform="translate(${-x} ${-y})"/>`;
    return `<clipPath id="part${index}">${edge}</clipPath><g clip-path="url(#part${index})">${image}</g>`;
  });
  return images.join('');
}

function vector(
  [width, height]: Size,
  content: string,
  [fieldWidth, fieldHeight]: Size = [width, height],
): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 ${fieldWidth} ${fieldHeight}">${content}</svg>`;
}

/**
 * A picture within the picture. The names inside of it begin with its place there, so that they never meet others. As an
 * image it would be drawn whole, however little of it is seen.
 */
function nested(inner: string, [x, y]: Size, [width, height]: Size, place = 0): string {
  // The root loses its own width and height, since an attribute may not occur twice, but its
  // viewBox stays and scales the content into the new frame.
  const frame = `<svg x="${x}" y="${y}" width="${width}" height="${height}"`;
  return inner
    .replace(/ id="|url\(#|href="#/g, `$&in${place}-`)
    .replace(/^<svg[^>]*/, (root) => root.replace(/ (width|height)="[^"]*"/g, '').replace('<svg', frame));
}

function definitions(file: string): string {
  return /<defs>.*<\/defs>/s.exec(file)?.[0] ?? '';
}
