import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** What a draw costs: vouchers, which it gives back many times over, and one of these. */
export const VOUCHER = AttrNameConst.daijinquan2;
export const CHARM = 626_001;

/** The balls and what they multiply, in ten-thousandths. */
export const BALLS = [
  [1, 12_000],
  [2, 15_000],
  [3, 20_000],
  [4, 30_000],
  [5, 50_000],
  [8, 100_000],
] as const;

export const PACKS = [
  { price: 6, name: '小福券' },
  { price: 30, name: '如意券' },
  { price: 68, name: '吉祥券' },
  { price: 128, name: '富贵券' },
  { price: 328, name: '锦绣券' },
  { price: 648, name: '乾坤券' },
] as const;

/** Vouchers don't pay for vouchers of their own kind. */
export const productOf = (pack: number) => 58_001 + pack;
