import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { spritesIn } from '@/layer/pictures/layoutPictures';
import type { BonePicture } from '@/layer/skeleton/SkeletonData';
import { packages } from '@/packages';
import { figureAt, figurePaths } from '@/ui/figures/figureTables';
import '@/ui/figures/beasts/beastFigure';
import { hasSprite } from './readVector';

/** A picture that the game can ask for. Who shows it decides in which file it lies. */
export interface WantedPicture {
  readonly bundle: string;
  readonly path: string;
  readonly drawing: Drawing;
  /** A package, a feature, or a figure. */
  readonly user: string;
  /** By code, and so not needed before its screen stands. */
  readonly asked?: boolean;
}

const GIVEN = import.meta.glob<PictureTable>('/src/**/*.pictures.ts', { eager: true, import: 'default' });
import.meta.glob('/src/**/*.figures.ts', { eager: true });

/** What the features give, and the sprites that layouts and figures show. */
export function wantedPictures(): WantedPicture[] {
  const given = Object.entries(GIVEN).flatMap(([file, table]) =>
    picturesOf(table, file.replace(/^.*\/|\.pictures\.ts$/g, '')),
  );
  const names = new Map(given.flatMap(({ bundle, path, drawing }) => (bundle ? [] : [[path, drawing]])));
  const shown = [...shownByLayouts(), ...shownByFigures()].flatMap(([path, user]) => {
    const drawing = names.get(path) ?? (hasSprite(path) && sprite(path));
    return drawing ? [{ bundle: '', path, drawing, user }] : [];
  });
  return [...given, ...shown];
}

function picturesOf(table: PictureTable, user: string): WantedPicture[] {
  return Object.entries(table).flatMap(([bundle, pictures]) =>
    Object.entries(pictures).map(([path, drawing]) => ({ bundle, path, drawing, user, asked: true })),
  );
}

function shownByLayouts(): [sprite: string, user: string][] {
  return Object.entries(packages).flatMap(([name, items]) =>
    spritesIn(items).map((sprite): [string, string] => [sprite, name]),
  );
}

function shownByFigures(): [sprite: string, user: string][] {
  return figurePaths().flatMap((path) => {
    const { bones = [], skins = {} } = figureAt(path) ?? {};
    const pictures = [
      ...bones.map(({ picture }) => picture),
      ...Object.values(skins).flatMap(Object.values<BonePicture>),
    ];
    return pictures.flatMap((picture) =>
      picture ? [[picture.sprite, figureOf(picture.sprite, path)] as [string, string]] : [],
    );
  });
}

/** "beasts/kun/tail", "beings/hair-yueyao-back", "effects/fire-burst", "ui/rays", "artefacts/lamp-aura" */
const OWNERS =
  /^beasts\/([^/]+)|^beings\/(?:robe|hair|face|sash|aura|weapon)-([a-z]+)|^effects\/([a-z]+)|^(ui|artefacts|eggs)\//;
/** What people and beasts have in common. */
const OF_ALL = /^beings\/(shadow|cloud|slash)$/;

/** A figure's parts come together, the small ones for battles apart from the large ones. */
function figureOf(part: string, path: string): string {
  if (OF_ALL.test(part)) return 'figures';
  const owner = OWNERS.exec(part)?.slice(1).find(Boolean) ?? path.replace('/', '-');
  return part.endsWith('-s') ? `${owner}-s` : owner;
}
