import { component } from '@/layer/layout/component';
import { YiShouSkinItem } from '@/pets/YiShouSkin/YiShouSkinItem';
import type * as MainSkin from './MainSkin.pkg';

/** A skin of the player as a card. */
export class MainSkinItem extends component<typeof MainSkin.MainSkinItem, YiShouSkinItem>(
  'MainSkin',
  'MainSkinItem',
  YiShouSkinItem,
) {}
