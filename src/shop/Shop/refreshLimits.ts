import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** The constants that say how often a shop can be refreshed in a day, for free and then paid. */
export function refreshLimits(shopId: number): { readonly free: number; readonly paid: number } {
  return shopId === UIConstEnum.shop_honghuang
    ? { free: 102001, paid: 102003 }
    : { free: 102004, paid: 102005 };
}
