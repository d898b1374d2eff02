/*
 * Sends a draw only if it is free or its price can be paid; otherwise send is not called.
 */
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { WishDrawVo } from './WishDrawVo';

/**
 * Ten has the value 2, so it names a kind of draw and must not be used as a number of draws.
 */
export enum DrawCount {
  One = 1,
  Ten,
}

/** Ten draws are never free. */
export function requestDraw(draw: WishDrawVo, count: DrawCount, send: (count: DrawCount) => void): void {
  const isFree = count === DrawCount.One && draw.freeNum > 0;
  const price = count === DrawCount.One ? draw.priceOfOne : draw.priceOfTen;
  if (isFree || CommonUtils.canPay(price, true)) send(count);
}
