import { startScreens } from '@test/sampleScreens';
import { expect, test } from 'vitest';
import { UIPackages } from '@/layer/layout/UIPackages';
import '@/ui/widgets/CommonBinder';
import { ViewLoadUI } from '../view/ViewLoadUI';
import { BinderManager, binder } from './BinderManager';

test('the toolkit builds the classes of a package, also at the addresses that callers write out', async () => {
  await startScreens();
  BinderManager.bindAll();
  expect(UIPackages.gInst().createAt('ui://9njo6dpewnll6i5a')).toBeInstanceOf(ViewLoadUI);
  expect(() => binder('NewBinder', [])).toThrow('NewBinder');
});
