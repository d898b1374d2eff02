import { VIP_EXPERIENCE } from './GoodsList';
import type { Row } from './Tables';

const EXPERIENCE_PER_YUAN = 10;

type Product = Pick<Row<'chongzhi_602'>, 'id' | 'name' | 'price' | 'vip' | 'type'>;

/** The row of an offer that costs money. */
export function product(id: number, price: number, name: string): Product {
  return { id, name, price, vip: [[VIP_EXPERIENCE, 0, price * EXPERIENCE_PER_YUAN]], type: 1 };
}
