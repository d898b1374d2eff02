/*
 * Checks the layouts of all packages for mistakes that types don't catch, such as names that lead
 * nowhere. Each test gathers the offenders into a list and expects it to be empty, so one failure
 * names them all.
 */
import { expect, test } from 'vitest';
import type { LayoutSpec, Part } from '@/layer/layout/layout';
import { componentsIn, spritesIn } from '@/layer/pictures/layoutPictures';
import { Pictures } from '@/layer/pictures/Pictures';
import type { ButtonOptions } from '@/layer/widgets/UIButton';
import { packages } from '@/packages';
import { startWidgets } from './startWidgets';

type Parts = LayoutSpec['children'];

test('every sprite, component, group, page controller and page that a layout names exists', async () => {
  await startWidgets();
  const missing = Object.entries(packages).flatMap(([pkg, items]) =>
    Object.entries(items).flatMap(([item, spec]) =>
      [
        ...spritesIn(spec).filter((sprite) => !Pictures.gInst().find(sprite)),
        ...componentsIn(spec).filter((address) => !isComponent(address)),
        ...missingIn(spec, spec.children),
      ].map((name) => `${pkg}/${item}: ${name}`),
    ),
  );
  expect(missing).toEqual([]);
});

test('no frame fills its screen: its title would stand behind the camera of tall phones', () => {
  const frames = /^Common\/(FrameCom|PlaceFrame)/;
  // Only the direct children of a layout are looked at, and any fill at all counts.
  const filled = Object.values(packages).flatMap((items) =>
    Object.entries(items).flatMap(([item, { children }]) =>
      Object.values<Part & { item?: string }>(children).some(
        (part) => frames.test(part.item ?? '') && part.fill !== undefined,
      )
        ? item
        : [],
    ),
  );
  expect(filled).toEqual([]);
});

function isComponent(address: string): boolean {
  const [pkg = '', item = ''] = address.split('/');
  return packages[pkg]?.[item] !== undefined;
}

/**
 * Walks down nested parts. A group is looked up among the part's own siblings, while controllers
 * belong to the whole layout, so spec is passed on unchanged. A missing page is reported as
 * "controller,page".
 */
function missingIn(spec: LayoutSpec, parts: Parts): string[] {
  return Object.values(parts).flatMap((part) => [
    ...(part.group && parts[part.group]?.kind !== 'group' ? [part.group] : []),
    ...pagesOf(part)
      .filter(([controller, page]) => !hasPage(spec, controller, page))
      .map(String),
    ...missingIn(spec, (part as { children?: Parts }).children ?? {}),
  ]);
}

/**
 * Brings three notations to one list of pairs: show and opens give a page or several for each
 * controller, while when has its pages as keys.
 */
function pagesOf({ show, when, opens }: Part & ButtonOptions): [controller: string, page: string | number][] {
  const values = Object.entries(when ?? {}).map(([name, pages]) => [name, Object.keys(pages)] as const);
  return [...Object.entries({ ...show }), ...Object.entries({ ...opens }), ...values].flatMap(
    ([name, pages]) =>
      [pages].flat().map((page): [string, string | number] => [name, page as string | number]),
  );
}

function hasPage({ controllers = {} }: LayoutSpec, controller: string, page: string | number): boolean {
  const pages = controllers[controller] ?? [];
  // A page may be given by name or by index. With two pages, 1 passes and 2 fails; an unknown word
  // becomes NaN, which is less than nothing and fails too.
  return pages.includes(String(page)) || Number(page) < pages.length;
}
