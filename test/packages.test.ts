/*
 * Checks that package modules are put together by their file names, whatever folder they lie in.
 */
import { expect, test } from 'vitest';
import { layout } from '@/layer/layout';
import type { PackageModule } from '@/layer/layout/UIPackages';
import { byPackageName, join } from '@/packages';

test('a feature adds components to a shared package by a module of its name', () => {
  // Three different sizes keep the layouts apart: equal ones would pass the comparison even if
  // they were mixed up.
  const [Button, PetCell, Row] = [1, 2, 3].map((size) => layout({ size: [size, size], children: {} }));
  const { Common = [], Bag = [] } = byPackageName<PackageModule>({
    '/src/ui/widgets/Common.pkg.ts': { Button },
    '/src/pets/Pet/Common.pkg.ts': { PetCell },
    '/src/player/Bag/Bag.pkg.ts': { Row },
  });
  expect([join(Common), join(Bag)]).toEqual([{ Button, PetCell }, { Row }]);
});
