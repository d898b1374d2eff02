import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { provideMemoryFiles } from '../../../test/memoryFiles';
import { pass } from '../../../test/pass';
import { Assets } from '../assets/Assets';
import { layout } from '../layout/layout';
import { image, loader, use } from '../layout/parts';
import { providePackages, UIPackages } from '../layout/UIPackages';
import { dropRun } from '../run';
import { SkeletonData } from '../skeleton/SkeletonData';
import { SkeletonDrawing } from '../skeleton/SkeletonDrawing';
import { Bitmaps } from './Bitmaps';
import { Pictures } from './Pictures';
import type { PictureEntry } from './pictureIndex';
import { safeAddress } from './safeAddress';
import { UILoader } from './UILoader';

const picture = (atlas: number, width: number, more: Partial<PictureEntry> = {}): PictureEntry => ({
  atlas,
  size: [width, 50],
  frame: [0, 0, width * 2, 100],
  ...more,
});

const INDEX = {
  atlases: ['ui.webp', 'fox.webp', 'owl.webp'].map((file) => ({ file, scale: 2 })),
  pictures: {
    '': {
      pop: picture(0, 240, { slice: [72, 20, 72, 20], margin: [24, 10, 24, 16] }),
      'Framed/star': picture(2, 30),
    },
    icon: { 'item/fox': picture(1, 60), 'item/owl': picture(2, 80) },
  },
};

/** Ends the download of a file. */
const arrivals = new Map<string, () => void>();
const close = vi.fn();
const bitmap = { width: 512, height: 512, close };

beforeEach(async () => {
  dropRun();
  arrivals.clear();
  close.mockClear();
  const image = (file: string) =>
    new Promise<ImageBitmap>((end) => {
      arrivals.set(file, () => end(bitmap));
    });
  provideMemoryFiles({}, INDEX, image);
  Assets.gInst().loadBundle('icon', () => {});
  await pass();
});

async function arrive(file: string): Promise<void> {
  await pass();
  arrivals.get(file)?.();
  await pass();
}

function shownIn(object: UILoader): unknown {
  return object.node.container.children.some((child) => child.visible);
}

test('pictures that were lost on the way are asked for again, those of figures too', async () => {
  let isLost = true;
  provideMemoryFiles({}, INDEX, async () => {
    if (isLost) throw new Error('The line is dead');
    return bitmap;
  });
  const fox = new UILoader();
  fox.setWithBundle('item/fox', 'icon');
  const body = new Container();
  const star = { name: 'star', at: [0, 0] as const, picture: { sprite: 'Framed/star' } };
  const figure = new SkeletonDrawing(new SkeletonData({ bones: [star], animations: [] }), body);
  const isFigureShown = () => {
    figure.draw([]);
    return body.children[0]?.visible;
  };
  expect(isFigureShown()).toBe(false);
  await pass(1000);
  expect([shownIn(fox), isFigureShown()]).toEqual([false, false]);
  isLost = false;
  await pass(9000);
  expect([shownIn(fox), isFigureShown()]).toEqual([true, true]);
});

test('an image that the device has emptied comes again into all that shows it, however often it is lost on the way', async () => {
  const fox = Pictures.gInst().find('item/fox', 'icon');
  fox?.load(() => {});
  await arrive('pictures/fox.webp');
  const texture = fox?.texture;
  const whole = { ...bitmap };
  let isLost = true;
  provideMemoryFiles({}, INDEX, async () => {
    if (isLost) throw new Error('The line is dead');
    return whole;
  });
  Bitmaps.gInst().renew(() => {});
  await pass(5000);
  expect(texture?.source.resource).toBe(bitmap);
  isLost = false;
  await pass(8000);
  expect([fox?.texture === texture, texture?.source.resource === whole]).toEqual([true, true]);
});

test('a picture has its size before it is loaded, its shadow apart', () => {
  const pop = Pictures.gInst().find('pop');
  expect([pop?.width, pop?.height, pop?.texture]).toEqual([192, 24, null]);
  expect(Pictures.gInst().find('constructor', 'icon')).toBeNull();
});

test('a part of a picture shows that part alone', async () => {
  const part = Pictures.gInst().find('item/fox', 'icon')?.part({ x: 10, y: 5, width: 30, height: 20 });
  part?.load(() => {});
  await arrive('pictures/fox.webp');
  expect([part?.width, part?.height]).toEqual([30, 20]);
  expect(part?.texture?.frame).toMatchObject({ x: 10, y: 5, width: 30, height: 20 });
});

test('the last request wins, whatever arrives when', async () => {
  const icon = new UILoader();
  icon.setSize(100, 100);
  icon.setWithBundle('item/fox', 'icon');
  icon.setWithBundle('item/owl', 'icon');
  await arrive('pictures/owl.webp');
  expect([icon.picture?.width, shownIn(icon)]).toEqual([80, true]);
  await arrive('pictures/fox.webp');
  expect(icon.picture?.width).toBe(80);
  icon.setWithBundle('item/fox', 'icon');
  expect(icon.picture?.width).toBe(60);
  icon.url = '';
  expect([icon.picture, shownIn(icon)]).toEqual([null, false]);
});

test('endless scenery goes on above and below its box', async () => {
  const scenery = new UILoader();
  scenery._setUp({ endless: true, fit: 'stretch' });
  scenery.setSize(720, 1280);
  scenery.setWithBundle('item/fox', 'icon');
  await arrive('pictures/fox.webp');
  const { minX, maxX, minY, maxY } = scenery.node.container.getLocalBounds();
  expect([minX, maxX]).toEqual([0, 720]);
  expect([minY < -400, maxY > 1680]).toEqual([true, true]);
  scenery.url = '';
  expect(shownIn(scenery)).toBe(false);
});

test('a loader holds each picture once until it is disposed, and another one finds it soon after', async () => {
  const fox = Pictures.gInst().find('item/fox', 'icon');
  const icon = new UILoader();
  icon.autoSize = true;
  icon.setWithBundle('item/fox', 'icon');
  await arrive('pictures/fox.webp');
  icon.url = '';
  icon.setWithBundle('item/fox', 'icon');
  expect([fox?.refCount, icon.width, icon.height]).toEqual([1, 60, 50]);
  icon.dispose();
  await pass(20_000);
  const next = new UILoader();
  next.setWithBundle('item/fox', 'icon');
  expect([fox?.refCount, next.picture]).toEqual([1, fox]);
  await pass(20_000);
  expect([fox?.valid, close.mock.calls]).toEqual([true, []]);
  next.dispose();
  await pass(60_000);
  expect([fox?.refCount, fox?.valid, close.mock.calls]).toEqual([0, false, [[]]]);
});

test('a picture that is asked for again stays until the others of its screen have come', async () => {
  const icon = new UILoader();
  icon.setWithBundle('item/fox', 'icon');
  await arrive('pictures/fox.webp');
  icon.dispose();
  await pass(29_000);
  const screen = ['item/fox', 'item/owl'].flatMap((path) => Pictures.gInst().find(path, 'icon') ?? []);
  for (const picture of screen) picture.load(() => {});
  await pass(9000);
  await arrive('pictures/owl.webp');
  expect(screen.map(({ valid }) => valid)).toEqual([true, true]);
});

test('a picture that comes after its loader is gone changes nothing', async () => {
  const icon = new UILoader();
  icon.setWithBundle('item/fox', 'icon');
  icon.dispose();
  await arrive('pictures/fox.webp');
  expect([icon.picture, Pictures.gInst().find('item/fox', 'icon')?.refCount]).toEqual([null, 0]);
});

test('the pictures of a component come with those of all components in it', async () => {
  const Panel = layout({
    size: [400, 300],
    children: { frame: image('pop'), icon: loader({ size: [80, 80] }) },
  });
  const Screen = layout({
    size: [720, 1280],
    children: { panel: use('Framed/Panel'), star: loader({ url: 'ui://Framed/star' }) },
  });
  providePackages({ Framed: async () => ({ Panel, Screen }) });
  UIPackages.gInst().load('Framed', () => {});
  await pass();
  const done = vi.fn();
  UIPackages.gInst().loadPictures('ui://Framed/Screen', done);
  await pass();
  await arrive('pictures/ui.webp');
  expect(done).not.toHaveBeenCalled();
  await arrive('pictures/owl.webp');
  expect(done).toHaveBeenCalledOnce();
  const addresses = ['star', 'moon'].map((name) => UIPackages.gInst().addressOf('Framed', name));
  expect(addresses).toEqual(['ui://Framed/star', null]);
  const panel = UIPackages.gInst().create('Framed', 'Panel');
  expect(panel.getChild('frame')).toMatchObject({ width: 192, height: 24 });
  const icon = panel.getChild('icon') as UILoader;
  icon.url = 'ui://Framed/star';
  expect(icon.picture?.width).toBe(30);
  panel.greyed = true;
  expect(icon.greyed).toBe(true);
});

test.each([
  ['https://pictures.example/a.png', 'https://pictures.example/a.png'],
  ['http://127.0.0.1:81/a.png', 'http://127.0.0.1:81/a.png'],
  ['/a.png', 'https://localhost/a.png'],
  ['http://pictures.example/a.png', 'https://pictures.example/a.png'],
  ['file:///a.png', null],
])('a remote picture at %s comes from %s', (url, address) => {
  expect(safeAddress(url)).toBe(address);
});
