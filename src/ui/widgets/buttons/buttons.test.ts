/*
 * Checks two buttons against a one-row item table: the cost button takes its icon and number from
 * a single entry of its list, while the other button's notice and glow are set through separate
 * members.
 */
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test } from 'vitest';
import { ComBtn2 } from './ComBtn2';
import { ComCostBtn1 } from './ComCostBtn1';

beforeEach(() => startWidgets({ daoju_201: [{ id: 4, icon: 'jade' }] }));

test('a cost button shows the first cost', () => {
  const button = ComCostBtn1.createInstance();
  // Both entries share their type, so only the counts 30 and 99 tell which one is shown.
  button.setCost([
    [4, 0, 30],
    [4, 0, 99],
  ]);
  expect([button.itemIcon.url, button.title]).toEqual(['item/jade', '30']);
});

test('a red dot and a glow are switched on and off', () => {
  const button = ComBtn2.createInstance();
  expect(button.checkNotice).toBe(false);
  button.checkNotice = true;
  button.playEff();
  expect([button.redImg.visible, button.spineComp.pathUrl]).toEqual([true, 'UI/214']);
  button.clearEff();
  expect(button.spineComp.pathUrl).toBe('');
});
