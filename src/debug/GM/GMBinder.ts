/*
 * Gathers the classes of the panel, its rows and the test windows under the name "GMBinder". Every
 * layout of GM.pkg.ts has its class in this list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildActivityGm } from './ChildActivityGm';
import { ChildGm } from './ChildGm';
import { ChildGmTip } from './ChildGmTip';
import { GMCameraView } from './GMCameraView';
import { GmBar } from './GmBar';
import { GmskillTest } from './GmskillTest';
import { GmTestView } from './GmTestView';
import { ViewGmPanel } from './ViewGmPanel';
import { ViewGmTip } from './ViewGmTip';

export const GMBinder = binder('GMBinder', [
  ViewGmPanel,
  ChildGm,
  ChildActivityGm,
  GmBar,
  ViewGmTip,
  ChildGmTip,
  GmTestView,
  GmskillTest,
  GMCameraView,
]);
