/*
 * Runs choosePets on five made-up pets and compares the ids in the order chosen, the leader first.
 */
import { expect, test } from 'vitest';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { choosePets } from './choosePets';

const pet = (id: number, realm: number, star: number) => ({ id, realm, star }) as YiShouVo;
const PETS = [pet(1, 1, 6), pet(2, 1, 3), pet(3, 2, 5), pet(4, 2, 1), pet(5, 3, 9)];

// In the second case 6 stars make pet 1 the leader; pet 2 fills the other camp 1, and pet 4,
// weaker than 3, camp 2.
test.each([
  ['one pet with the stars, the weakest of the others', [1, 2], 5, [3, 2]],
  ['two of a camp are two pets', [1, 1, 2], 6, [1, 2, 4]],
  ['nobody goes twice', [3, 3], 1, []],
  ['nobody is strong enough', [2], 6, []],
  ['a strong one of another camp does not help', [1, 2], 9, []],
])('%s', (_, camps, star, ids) => {
  expect(choosePets(PETS, camps, star).map(({ id }) => id)).toEqual(ids);
});
