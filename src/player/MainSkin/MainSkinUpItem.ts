import { component } from '@/layer/layout/component';
import { YiShouSkinLockItem } from '@/pets/YiShouSkin/YiShouSkinLockItem';
import type * as MainSkin from './MainSkin.pkg';

/** A bonus now, and with the next star. */
export class MainSkinUpItem extends component<typeof MainSkin.MainSkinUpItem, YiShouSkinLockItem>(
  'MainSkin',
  'MainSkinUpItem',
  YiShouSkinLockItem,
) {}
