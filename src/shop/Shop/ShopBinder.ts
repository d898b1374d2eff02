/*
 * Hands the five component classes of the shop screens to the binder as one group under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ShopBuyTips } from './ShopBuyTips';
import { ShopBuyTipsItem } from './ShopBuyTipsItem';
import { ShopItem } from './ShopItem';
import { ShopMain } from './ShopMain';
import { ShopTab } from './ShopTab';

export const ShopBinder = binder('ShopBinder', [ShopTab, ShopItem, ShopMain, ShopBuyTips, ShopBuyTipsItem]);
