/*
 * Checks that, once the widgets have started, a component created by its written-out address is of
 * its bound class.
 */
import { startWidgets } from '@test/startWidgets';
import { expect, test } from 'vitest';
import { UIPackages } from '@/layer/layout/UIPackages';
import { ViewLoadUI } from '../view/ViewLoadUI';

test('the toolkit builds the classes of a package, also at the addresses that callers write out', async () => {
  await startWidgets();
  expect(UIPackages.gInst().createAt('ui://9njo6dpewnll6i5a')).toBeInstanceOf(ViewLoadUI);
});
