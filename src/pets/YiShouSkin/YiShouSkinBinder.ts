/*
 * Gathers the classes of the skin screens and their parts in one binder. They are imported as
 * values, so loading this module also runs their decorators, such as the one that registers
 * YiShouSkinAttrView under its id.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { YiShouSkinAttr } from './YiShouSkinAttr';
import { YiShouSkinAttrItem } from './YiShouSkinAttrItem';
import { YiShouSkinAttrView } from './YiShouSkinAttrView';
import { YiShouSkinFashionView } from './YiShouSkinFashionView';
import { YiShouSkinItem } from './YiShouSkinItem';
import { YiShouSkinLockItem } from './YiShouSkinLockItem';
import { YiShouSkinLockView } from './YiShouSkinLockView';
import { YiShouSkinView } from './YiShouSkinView';

export const YiShouSkinBinder = binder('YiShouSkinBinder', [
  YiShouSkinView,
  YiShouSkinAttr,
  YiShouSkinItem,
  YiShouSkinFashionView,
  YiShouSkinLockView,
  YiShouSkinLockItem,
  YiShouSkinAttrView,
  YiShouSkinAttrItem,
]);
