import { binder } from '@/ui/framework/binding/BinderManager';
import { SkinShopItem } from './SkinShopItem';
import { SkinShopRewardView } from './SkinShopRewardView';
import { SkinShopView } from './SkinShopView';

export const SkinShopBinder = binder('SkinShopBinder', [SkinShopView, SkinShopItem, SkinShopRewardView]);
