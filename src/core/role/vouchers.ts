import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

const VOUCHERS = [AttrNameConst.daijinquan, AttrNameConst.daijinquan1];
/** These products don't take the third kind. */
const FIRST_WITHOUT_THIRD = 58001;
const LAST_WITHOUT_THIRD = 58007;

/** Whether the vouchers of one kind are enough; kinds are never added together. */
export function coversPrice(chargeId: number, price: number): boolean {
  const takesThird = chargeId < FIRST_WITHOUT_THIRD || chargeId > LAST_WITHOUT_THIRD;
  const kinds = takesThird ? [...VOUCHERS, AttrNameConst.daijinquan2] : VOUCHERS;
  return kinds.some((kind) => CommonUtils.getItemCount(kind) >= price);
}
