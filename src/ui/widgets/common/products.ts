import { Config } from '@/tables/Config';

/** What a product costs in yuan. */
export function getPrice(chargeId: number): number {
  return Config.chongzhi_602[chargeId]?.price ?? 0;
}

/** The VIP experience that comes with a product. */
export function getVipExp(chargeId: number): number {
  return Config.chongzhi_602[chargeId]?.vip[0]?.[2] ?? 0;
}
