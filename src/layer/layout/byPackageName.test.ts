/*
 * Checks that modules are grouped by file name, not by folder: two modules named Common.pkg.ts
 * merge into one package, while Bag keeps its own item.
 */
import { expect, test } from 'vitest';
import { layout } from '.';
import { byPackageName } from './byPackageName';

test('a feature adds components to a shared package by a module of its name', () => {
  const [Button, PetCell, Row] = [1, 2, 3].map((size) => layout({ size: [size, size], children: {} }));
  const packages = byPackageName({
    '/src/ui/widgets/Common.pkg.ts': { Button },
    '/src/pets/Pet/Common.pkg.ts': { PetCell },
    '/src/player/Bag/Bag.pkg.ts': { Row },
  } as never);
  expect(packages).toEqual({ Common: { Button, PetCell }, Bag: { Row } });
});
