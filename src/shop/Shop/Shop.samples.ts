/*
 * Opens the shop screen twice, with refreshing and with plain goods, and the dialog for automatic
 * purchases. The dialog is opened by hand because it takes the row of its shop as data.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

const { shop, shop_honghuang, shop_auto_buy } = UIConstEnum;

export default {
  ShopMain: { id: shop, data: shop_honghuang, seconds: 1 },
  'ShopMain.plain': { id: shop, seconds: 1 },
  ShopBuyTips: { prepare: () => void ViewMgr.open(shop_auto_buy, Config.fslx_214[shop_honghuang]) },
} satisfies Samples;
