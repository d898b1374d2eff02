import type { Row } from './Tables';

const VIP_EXPERIENCE = 13;
const EXPERIENCE_PER_YUAN = 10;

type Product = Pick<Row<'chongzhi_602'>, 'id' | 'name' | 'price' | 'vip' | 'type'>;

/** The row of an offer that costs money. */
export function product(id: number, price: number, name: string): Product {
  return { id, name, price, vip: [[VIP_EXPERIENCE, 0, price * EXPERIENCE_PER_YUAN]], type: 1 };
}
