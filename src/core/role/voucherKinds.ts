import { AttrNameConst } from '@/core/enums/AttrNameConst';

const { daijinquan, daijinquan1, daijinquan2 } = AttrNameConst;
/** These products don't take the third kind. */
const FIRST_WITHOUT_THIRD = 58001;
const LAST_WITHOUT_THIRD = 58007;

/** The vouchers that a product takes instead of money. */
export function voucherKinds(chargeId: number): number[] {
  const takesThird = chargeId < FIRST_WITHOUT_THIRD || chargeId > LAST_WITHOUT_THIRD;
  return takesThird ? [daijinquan, daijinquan1, daijinquan2] : [daijinquan, daijinquan1];
}
