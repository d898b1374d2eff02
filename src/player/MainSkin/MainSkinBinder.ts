/*
 * Lists the window and item classes of the player's skins for binding; importing them also runs
 * the windows' registering decorators.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { MainSkinItem } from './MainSkinItem';
import { MainSkinUpItem } from './MainSkinUpItem';
import { MainSkinUpView } from './MainSkinUpView';
import { MainSkinView } from './MainSkinView';

export const MainSkinBinder = binder('MainSkinBinder', [
  MainSkinView,
  MainSkinUpView,
  MainSkinItem,
  MainSkinUpItem,
]);
